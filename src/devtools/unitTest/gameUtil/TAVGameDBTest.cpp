/*
 * Reads items, skills, pets, mounts and dungeons through the shared TAVGameDB and logs each row as
 * text, for a person to look over. The cases either pass a query and get a list of rows, or look
 * up single rows by id, some of them by id and level. Nothing is compared with expected values, so
 * other table contents change the log but not the result.
 */
#include "game/data/tables/TAVGameDB.h"

#include <UnitTest++/UnitTest++.h>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVMountModel.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVDungeonLevel.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

SUITE(TAVGameDB) {
    // Returns the instance so that a query can follow in the same statement. Several cases call
    // it, so open runs more than once on the same object.
    TAVGameDB* openDB() {
        TAVGameDB::instance()->open();
        return TAVGameDB::instance();
    }

    void greet(const char* greeting) {
        log("%s", greeting);
        log("~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~");
    }

    // The number in front is the position in the result, counted from 0, and not the id of the
    // row.
    template <class Row>
    void logAll(const TableRows<Row>& rows) {
        int index = 0;
        for (const Ref<Row>& row : rows) log("%d: %s", index++, row->toString().c_str());
    }

    /// Logs the rows with the ids from 1 to 20, without missing ones.
    template <class Row>
    void logFirst(const char* label, Ref<Row> (TAVGameDB::*getRow)(int id)) {
        for (int id = 1; id <= 20; id++) {
            // The lookup comes in as a member pointer, so one loop serves pets, mounts and
            // dungeons. It has to take a single id; skills and dungeon levels also need a level
            // and have loops of their own.
            const Ref<Row> row = (TAVGameDB::instance()->*getRow)(id);
            if (row) log("%s=%d: %s", label, id, row->toString().c_str());
        }
    }

    // Both ends are included: 100000 to 100020 gives 21 lines. A missing item gets a line, too.
    void logItems(int first, int last) {
        for (int id = first; id <= last; id++) {
            const Ref<TAVItem> item = TAVGameDB::instance()->getItem(id);
            // The text from toString is a temporary that lives until the end of this statement, so
            // its c_str is valid during the call.
            log("id=%d : %s", id, item ? item->toString().c_str() : "null");
        }
    }

    TEST(Hello) {
        log("Hello TAVGameDB");
    }

    TEST(setItem) {}

    TEST(queryItem) {
        log("Hello queryItem");
        TableRows<TAVItem> items;
        // ORDER BY makes the ten rows the same ones on each run over the same table.
        openDB()->queryItem("SELECT * FROM tbl_item ORDER BY id LIMIT 10", items);
        logAll(items);
    }

    TEST(getItem) {
        greet("Hello GetItem");
        openDB();
        logItems(100000, 100020);
    }

    TEST(querySkill) {
        log("Hello querySkill");
        TableRows<TAVSkill> skills;
        openDB()->querySkill("SELECT * FROM tbl_skill ORDER BY id LIMIT 10", skills);
        logAll(skills);
    }

    TEST(getSkill) {
        greet("Hello getSkill");
        // Five ids with three levels each make 15 lookups, and each one leaves a line, found or
        // not.
        for (int id = 11; id <= 15; id++) {
            for (int level = 1; level <= 3; level++) {
                if (const Ref<TAVSkill> skill = TAVGameDB::instance()->getSkill(id, level))
                    log("skill=%d lv=%d: %s", id, level, skill->toString().c_str());
                else
                    log("Skill=%d lv=%d is NULL", id, level);
            }
        }
    }

    TEST(getPetModel) {
        greet("Hello getPetModel");
        logFirst("pet", &TAVGameDB::getPetModel);
    }

    TEST(getMountModel) {
        greet("Hello getMountModel");
        logFirst("mount", &TAVGameDB::getMountModel);
    }

    TEST(getDungeon) {
        greet("Hello getDungeon");
        logFirst("dungeon", &TAVGameDB::getDungeon);
    }

    TEST(getDungeonLevel) {
        greet("Hello getDungeonLevel");
        // Up to 15 rows; a pair of id and level without a row leaves no line, unlike in getSkill.
        for (int id = 1; id <= 5; id++) {
            for (int level = 1; level <= 3; level++) {
                if (const Ref<TAVDungeonLevel> row = TAVGameDB::instance()->getDungeonLevel(id, level))
                    log("id=%d lv=%d: %s", id, level, row->toString().c_str());
            }
        }
    }

    // Not registered: `getItem` shows these, too.

    void _donTestGetItem() {
        logItems(100000, 100001);
    }
}
