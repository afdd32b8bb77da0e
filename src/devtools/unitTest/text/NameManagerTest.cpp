/*
 * Logs one random name for each of four labels, two asked for as male and two as female, to be
 * judged by eye.
 */
#include "game/data/tables/NameManager.h"

#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

SUITE(NameManager) {
    TEST(NameTest) {
        constexpr std::pair<const char*, bool> kNames[] = {
            {"male1", true}, {"male2", true}, {"female1", false}, {"femal2", false}};
        for (const auto& [label, isMale] : kNames)
            engine::log("%s: %s", label, NameManager::instance()->getRandomName(isMale).c_str());
    }
}
