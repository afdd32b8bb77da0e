/*
 * Logs where TestHelper finds the test data and whether single resources can be read from the big
 * file.
 */
#include "devtools/TestHelper.h"

#include <UnitTest++/UnitTest++.h>

#include "engine/resource/QVResourceReader.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TestHelper) {
    TEST(Hello) {
        log("Hello TestHelper");
        log("INFO\n%s\n", TestHelper::instance()->info().c_str());
    }

    TEST(FileLocation) {
        std::string data, index;
        // Both paths come back through the two string arguments.
        TestHelper::instance()->getBigFilePath(data, index);
        log("dataFile=%s", data.c_str());
        log("indexFile=%s", index.c_str());
        log("dbFile=%s", TestHelper::instance()->getDbFile().c_str());
    }

    TEST(getResFromBigFile) {
        // Has to come before the reads, which look the paths up in the big file.
        TestHelper::setupBigFile();
        for (const char* path : {"ani/man_axe_f.ani", "fra/9999.fra", "map/png/70.png", "map/map/6000.m"}) {
            // Starts at 0 for each path, so a failed read can't show the size of the one before.
            size_t size = 0;
            const bool isThere = QVResourceReader::instance()->read(path, size);
            log("path=%s buffer=%s size=%ld", path, isThere ? "ok" : "null", size);
        }
    }
}
