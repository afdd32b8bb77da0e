/*
 * Fills the pet model table with six rows and checks which of them PetWikiMgr lists by race, and
 * how many count as opened, with 0 standing for all races.
 */
#include "game/world/pet/PetWikiMgr.h"

#include <gmock/gmock.h>

#include "game/data/pet/TAVPetModel.h"
#include "tests/support/GameTables.h"

using testing::ElementsAre;

namespace {

std::vector<int32_t> idsOf(const TableRows<TAVPetModel>& models) {
    std::vector<int32_t> ids;
    for (const TAVPetModel* model : models) ids.push_back(model->id);
    return ids;
}

}  // namespace

TEST(PetWikiMgr, ListsOneModelOfEachGroupInTheOrderOfTheBook) {
    const GameTables tables(
        "DELETE FROM tbl_pet_model;"
        "INSERT INTO tbl_pet_model(id, groupId, race, serialID) VALUES"
        "(1, 1, 3, 2), (2, 1, 3, 5), (3, 3, 3, 1), (4, 4, 10, 3), (5, 5, 3, 0), (6, 0, 3, 4);");
    PetWikiMgr* wiki = PetWikiMgr::instance();
    wiki->clear();
    constexpr int kPond = 3, kDragons = 10, kAll = 0;
    // Ordered by serialID: 3 has 1, 1 has 2, 4 has 3. Model 2 shares a group with model 1, model 5
    // has the serialID 0 and model 6 the groupId 0, so these three are left out.
    EXPECT_THAT(idsOf(wiki->getPetModelByRace(kAll)), ElementsAre(3, 1, 4));
    EXPECT_THAT(idsOf(wiki->getPetModelByRace(kPond)), ElementsAre(3, 1));
    EXPECT_EQ(wiki->getMaxPetWikiCountByRace(kDragons), 1);

    wiki->openedIDList = {1, 2, 4};
    EXPECT_EQ(wiki->getCurPetWikiCountByRace(kAll), 3) << "all that are known, even without an entry";
    // Only model 1 counts: 2 is opened but not in the list, and 4 is of another race.
    EXPECT_EQ(wiki->getCurPetWikiCountByRace(kPond), 1);
    wiki->clear();
}
