/*
 * Loads a test file of strings and logs the text for "TIPS", or a note when no loader came back.
 */
#include <UnitTest++/UnitTest++.h>

#include "game/data/tables/TAVTextLoader.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(XML) {
    TEST(LoadXML) {
        const TAVTextLoader* loader = TAVTextLoader::loadWithFile("test/strings.xml");
        if (!loader) return log("TAVTextLoader is null");
        log("value = %s", loader->getCString("TIPS"));
    }
}
