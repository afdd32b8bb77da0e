/*
 * Sends pet requests to the servers as the client does, and checks the answer on the screen, the
 * client's pets and bag, and often the same facts after coming back. Each test enters with a
 * player made for it, whose first pet is the sheep that the helpers look at by default. Refused
 * requests are mixed with accepted ones, so the counts at the end also show that a refusal costs
 * nothing.
 */
#include <gmock/gmock.h>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/BagRequests.h"
#include "game/net/requests/PetRequests.h"
#include "game/net/requests/SkillRequests.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/world/pet/PetWikiMgr.h"
#include "services/Player.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"

using services::Player;
using testing::Contains;
using testing::ElementsAre;

namespace {

constexpr int32_t kFirstSlot = 20;
constexpr int32_t kSheep = 40210001, kRam = 40210002, kFawn = 1, kHedgehog = 2;

/// What the client knows of its pets when it has asked the servers for something.
class PetRequestsTest : public InTheGame {
protected:
    // Asks the player for the list anew on each call, so a position can mean another pet once some
    // have left. A number past the end throws from at.
    static TAVPet& pet(size_t number = 0) {
        std::vector<engine::Ref<TAVPet>> pets;
        player().getPetList(pets);
        return *pets.at(number);
    }
    static int32_t count(int32_t item) { return player().getBag()->getItemCountFromBag(item); }
    // Reads the four places in order. An empty place gives 0 and still counts, so the gaps show in
    // the result.
    static std::vector<int32_t> automaticSkills() {
        std::vector<int32_t> skills;
        for (int32_t i = 0; i < 4; i++) skills.push_back(pet().getAutoSkill(i));
        return skills;
    }
};

}  // namespace

TEST_F(PetRequestsTest, RaiseSkillsWithBooks) {
    constexpr int32_t kBite = 1601, kLick = 1604, kBook = 310020;
    enter([](Player& player) {  // the youngest sheep that there is
        player.pets.front().skills = {{.id = kBite}};
        player.items = {{.slot = kFirstSlot, .id = kBook, .count = 3}};
    });
    const auto learn = [](int32_t skill) { SkillRequests::sendPetLearnSkill(pet().m_id, skill); };
    // Going from level 1 to 2 takes one book, which leaves 2 of the 3.
    learn(kBite);
    Screen::waitFor("花环羊的“咬一口”升到了2级，用掉了1本宠物的图画书。");
    EXPECT_EQ(pet().getSkill(kBite)->level, 2);
    EXPECT_EQ(count(kBook), 2);

    // Now the pet itself is too young, and the other skill was never learnt. Neither request may
    // touch the books, so the count is still 2 after coming back.
    learn(kBite);
    Screen::waitFor("花环羊到了3级才能学。");
    learn(kLick);
    Screen::waitFor("花环羊还没有学会这个技能。");
    comeBack();
    EXPECT_EQ(pet().getSkill(kBite)->level, 2);
    EXPECT_EQ(count(kBook), 2);

    // At level 120 the pet's age is no longer in the way, so the refusals come from other limits:
    // level 3 of the first skill needs 3 books and there are 2, and the second skill is already
    // full.
    enter([](Player& player) {
        player.pets.front().level = 120;
        player.pets.front().skills = {{.id = kBite, .level = 2}, {.id = kLick, .level = 5}};
        player.items = {{.slot = kFirstSlot, .id = kBook, .count = 2}};
    });
    learn(kBite);
    Screen::waitFor("要有3本“宠物的图画书”才行。");
    learn(kLick);
    Screen::waitFor("这个技能已经满级了。");
    EXPECT_EQ(count(kBook), 2);
}

TEST_F(PetRequestsTest, KeepTheOrderOfSkills) {
    constexpr int32_t kBite = 1601, kRoll = 1602, kFur = 1605, kUnknown = 1603;
    enter([](Player& player) { player.pets.front().skills = {{.id = kBite}, {.id = kFur}, {.id = kRoll}}; });
    // The fur skill was learnt second but doesn't appear, and the third one moves up into its
    // place.
    EXPECT_THAT(automaticSkills(), ElementsAre(kBite, kRoll, 0, 0)) << "as they were learnt";
    // Asks also for a skill the pet never learnt and for the fur skill. Both places turn to 0, and
    // the bite keeps the fourth place instead of moving up.
    SkillRequests::sendSetPetAutoSkill(pet().m_id, {kRoll, kUnknown, kFur, kBite});
    Screen::waitUntil([] { return pet().getAutoSkill(0) == kRoll; }, "the new order");
    EXPECT_THAT(automaticSkills(), ElementsAre(kRoll, 0, 0, kBite));
    comeBack();
    EXPECT_THAT(automaticSkills(), ElementsAre(kRoll, 0, 0, kBite));
}

TEST_F(PetRequestsTest, FeedPetsUntilTheyAreFull) {
    constexpr int32_t kSpeedFruit = 64640201, kPill = 64740003, kSyrup = 50020, kBread = 50013, kNet = 50598;
    // An eighth of 28 is 3 whole points. The first fruit gives 2, the second just the 1 that is
    // left, and the third is refused, so 7 of the 9 fruits remain.
    enter([](Player& player) {
        player.pets.front().level =
            8;  // the speed of a sheep is 28 then, and an eighth of it comes from fruits
        // One pill brings this to 4800, which is already the limit, so the second pill is refused
        // and 8 of the 9 remain.
        player.pets.front().talent = 4700;
        player.items = {{.slot = kFirstSlot, .id = kSpeedFruit, .count = 9},
                        {.slot = kFirstSlot + 1, .id = kPill, .count = 9},
                        {.slot = kFirstSlot + 2, .id = kSyrup, .count = 2},
                        {.slot = kFirstSlot + 3, .id = kBread, .count = 2},
                        {.slot = kFirstSlot + 4, .id = kNet, .count = 2}};
    });
    TAVSceneManager::gotoPet();
    waitForScene<TAVPetScene>("the pets");
    // Waits for each answer before the next request goes out. The slot counts from kFirstSlot and
    // is passed apart from the item, so the two can disagree.
    const auto feed = [](int32_t item, int slot, const std::string& answer) {
        BagRequests::sendUsePetItem(pet().m_id, item, static_cast<int16_t>(kFirstSlot + slot));
        Screen::waitFor(answer);
    };
    const int32_t speed = pet().get(TAVAttrID::Speed);
    feed(kSpeedFruit, 0, "花环羊的速度提高2点。");
    feed(kSpeedFruit, 0, "花环羊的速度提高1点。");
    feed(kSpeedFruit, 0, "花环羊这种果子吃够了，等它再长大一些吧。");
    EXPECT_EQ(pet().get(TAVAttrID::Speed), speed + 3);
    feed(kPill, 1, "花环羊的资质提高100点。");
    feed(kPill, 1, "花环羊的资质已经满了。");
    feed(kBread, 3, "花环羊没有受伤。");
    feed(kNet, 4, "宠物不吃这个。");
    // Names the pill but points at the slot of the fruits. The servers refuse it, and neither
    // count goes down.
    feed(kPill, 0, "背包里已经没有这个了。");
    // Sent without waiting for its own answer. The next line uses the second syrup, and together
    // they lift the pet from level 8 to 9 and leave none.
    BagRequests::sendUsePetItem(pet().m_id, kSyrup, kFirstSlot + 2);
    feed(kSyrup, 2, "花环羊得到了2000点经验。");
    Screen::waitUntil([] { return pet().get(TAVAttrID::Level) == 9; }, "the next level");

    comeBack();
    EXPECT_EQ(pet().get(TAVAttrID::FruitSpeed), 3);
    EXPECT_EQ(pet().getTalent(), 4800);
    EXPECT_EQ(count(kSpeedFruit), 7);
    EXPECT_EQ(count(kPill), 8);
    EXPECT_EQ(count(kBread), 2);
    EXPECT_EQ(count(kSyrup), 0);
}

TEST_F(PetRequestsTest, EvolveAPetWithTheHelpOfOthers) {
    constexpr int32_t kPrice = 500, kLevel = 4, kBite = 1601;
    // A second visitor, who is asked later what others can see of the player.
    Visitor neighbour(servers(), "栗子");
    const auto enterWith = [](int32_t silver) {
        enter([silver](Player& player) {
            player.silver = silver;
            player.pets.front().level = kLevel;
            player.pets.front().talent = 2500;
            player.pets.front().skills = {{.id = kBite, .level = 3}};
            // Gives five pets: the sheep at 0, fawns at 1 and 3, hedgehogs at 2 and 4. They share
            // level, talent and skills, as each is a copy of the first with another model.
            for (const int32_t kind : {kFawn, kHedgehog, kFawn, kHedgehog}) {
                player.pets.push_back(player.pets.front());
                player.pets.back().model = kind;
            }
        });
    };
    const auto evolve = [](std::vector<int32_t> materials) {
        // The request takes four places for materials; those not filled hold 0.
        materials.resize(4);
        PetRequests::sendImprove(pet().m_id, kRam, materials);
    };
    // One coin short, with materials that would do.
    enterWith(kPrice - 1);
    evolve({pet(1).m_id, pet(2).m_id});
    Screen::waitFor("银币不够。");

    // Entering again gives exactly the price. The refusals that follow must leave it whole, or the
    // real attempt further down could not be paid.
    enterWith(kPrice);
    evolve({pet(1).m_id});
    Screen::waitFor("还缺一只栗子刺猬。");
    evolve({pet(1).m_id, pet(1).m_id});
    Screen::waitFor("一只宠物不能当两只用。");
    // A pet that is set for battle can't be used up, so this one later stays behind as the
    // bystander.
    PetRequests::sendSetBattlePet(0, pet(2).m_id);
    evolve({pet(1).m_id, pet(2).m_id});
    Screen::waitForPart("正在上阵，先让它休息吧。");
    EXPECT_EQ(player().getMoney3(), kPrice);
    neighbour.ask("13:0");

    // Ids are kept because positions shift: pets 1 and 4 are used up, three of the five remain,
    // and the bystander moves from 2 to 1.
    const int32_t id = pet().m_id, bystander = pet(2).m_id;
    evolve({pet(1).m_id, pet(4).m_id});
    Screen::waitUntil([] { return pet().m_modelId == kRam; }, "the ram");
    EXPECT_EQ(player().getMoney3(), 0);
    // Run at once and again after coming back, so that both the client's own change and what the
    // servers have stored are checked.
    const auto expectTheRam = [&] {
        EXPECT_EQ(pet().m_id, id);
        EXPECT_EQ(pet().m_name, "花冠大角羊");
        EXPECT_EQ(pet().get(TAVAttrID::Level), kLevel);
        EXPECT_EQ(pet().getTalent(), 2500);
        EXPECT_EQ(pet().getSkill(kBite)->level, 3);
        EXPECT_TRUE(pet().getSkill(1608)) << "its level has opened it";
        EXPECT_EQ(player().getMainBattlePetID(), id);
        EXPECT_EQ(pet(1).m_id, bystander);
        EXPECT_EQ(player().getPetCount(), 3);
    };
    expectTheRam();
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), Contains("123")) << "another one walks along";
    comeBack();
    expectTheRam();

    PetRequests::sendBrowseWiki();
    Screen::waitUntil([] { return !PetWikiMgr::instance()->openedIDList.empty(); }, "the encyclopaedia");
    // The sheep stays in the list although the player's only sheep has become the ram.
    EXPECT_THAT(PetWikiMgr::instance()->openedIDList, ElementsAre(kFawn, kHedgehog, kSheep, kRam));
    // Goes past the helper, with no target and no materials: the answer depends on the pet having
    // no further form.
    PetRequests::sendImprove(id, 0, {});
    Screen::waitFor("花冠大角羊已经是最后的样子了。");
}
