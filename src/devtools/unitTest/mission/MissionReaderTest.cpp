/*
 * Reads lists of missions with TAVMissionReader and logs each mission. The registered cases let
 * the reader fetch the data itself, once from a resource and once from the big file. The other
 * functions fetch the bytes first and hand the reader a data block, which makes the size and the
 * time of each step visible.
 */
#include "game/world/mission/TAVMissionReader.h"

#include <UnitTest++/UnitTest++.h>

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/world/mission/TAVMission.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(MissionReader) {
    // Takes the list by reference, so the temporary lists that the readers return live until the
    // logging is done.
    void logMissions(const TAVMissionReader::MissionList& missions) {
        int index = 0;
        for (const TAVMission* mission : missions) log("%d: %s", index++, mission->toString().c_str());
    }

    TEST(Hello) {
        log("Hello MissionReader");
    }

    TEST(readFromRes) {
        logMissions(TAVMissionReader::readFromRes("test/data/mission.dat"));
    }

    TEST(readFromBigFile) {
        logMissions(TAVMissionReader::readFromBigfile("map/event/mission.dat"));
    }

    // ---- Not registered: for a closer look at the file, and at the time it takes

    void _donTestReadFile() {
        const std::string bytes = QVFileUtil::getContentFromRes("test/data/mission.dat");
        log("file loaded: size=%ld", static_cast<long>(bytes.size()));
        // The block gets a pointer into the string, which is const and lives until the end of the
        // function, so the pointer stays valid during the parse.
        QVDataBlock in(reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<uint32_t>(bytes.size()));
        logMissions(TAVMissionReader(in).readMissionList());
    }

    void _donTestReadTime() {
        const int64_t start = QVTimeUtil::steadyMillis();
        const auto in = QVResourceReader::instance()->readBlock("map/event/mission.dat");
        // Taken before the null check and the logging, so neither counts as reading time.
        const int64_t whenRead = QVTimeUtil::steadyMillis();
        if (!in) return;
        log("file loaded: size=%d", in->available());
        log("time used: %lld", static_cast<long long>(whenRead - start));
        const auto missions = TAVMissionReader(*in).readMissionList();
        // Counts from whenRead: with a start at 100, whenRead at 130 and now 150, the log shows 30
        // and then 20. The missions are logged afterwards, so printing them isn't included.
        log("time used (parse): %lld", static_cast<long long>(QVTimeUtil::steadyMillis() - whenRead));
        logMissions(missions);
    }
}
