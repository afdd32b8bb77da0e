/*
 * Reads the version number of the installed resources from a text file.
 */
#include "game/update/TAVResLoader.h"

#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

int TAVResLoader::getResVersion() {
    // The name is appended as it is, so RES_FULLPATH must bring its own separator.
    const std::string text = QVFileUtil::getContentFromSD(TAVConfig::RES_FULLPATH + ".version");
    const int version = QVStringUtil::intValue(text.c_str());
    engine::log("getResVersion: version=%d", version);
    return version;
}
