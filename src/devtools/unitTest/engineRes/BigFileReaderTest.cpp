#include <UnitTest++/UnitTest++.h>

#include "engine/resource/QVMultiBigFileReader.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(BigFileReader) {
    TEST(Hello) {
        log("Hello BigFileReader");
    }

    TEST(BigFileRead) {
        log("Hello BigFileRead");
        QVMultiBigFileReader reader;
        reader.setBaseDirectory(TAVConfig::RES_FULLPATH);
        for (const char* file : {"game.cfg", "map/png/200.png", "fra/310001.fra", "ani/woman_fist_f.ani",
                                 "png/300.png", "woman_fist_f.ani", "fra/woman_fist_f.ani"}) {
            size_t size = 0;
            if (reader.read(file, size))
                log("file=%s size=%ld", file, size);
            else
                log("file=%s not found", file);
        }
    }

    TEST(getBigDataFilename) {
        log("Hello getBigDataFilename");
        const std::string data = TAVConfig::RES_FULLPATH + "map/png/png";
        const QVBigFileReader reader(data, data + ".idx");
        log("readerInfo:\n%s\n", reader.info().c_str());
        const char* file = "map/png/200.png";
        log("file=%s bigData=%s", file, reader.getBigDataFilename(file).c_str());
    }
}
