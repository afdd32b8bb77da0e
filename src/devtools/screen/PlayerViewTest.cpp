/*
 * Shows windows and effects around the player, on top of the mock world. The entries either open a
 * view with a helper that fills it, or run a function that starts an effect or places several
 * icons. The sample skills and items are made on the spot and don't come from the game tables.
 */
#include "devtools/screen/PlayerViewTest.h"

#include <vector>

#include "devtools/mock/TAVMock.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/tables/TableRows.h"
#include "game/view/item/PanelItemIcon.h"
#include "game/view/item/PanelSkillIcon.h"
#include "game/view/player/PanelCellItemIconTable.h"
#include "game/view/player/PanelNewPlayerSkill.h"
#include "game/view/player/PanelPlayerBag.h"
#include "game/view/player/PanelPlayerStatNew.h"
#include "game/view/player/TAVPlayerSettingPopupView.h"
#include "game/view/player/TAVUseItemCountPopupView.h"
#include "game/view/widget/Effects.h"
#include "game/view/widget/PanelMoneyBar.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/OpenMenuAction.h"

namespace {

// Starts both effects in one go, the player's without the long delay and the pet's with it.
void showLevelups() {
    constexpr bool kPet = true, kLongDelay = true;
    Effects::showLevelup(!kPet, !kLongDelay);
    Effects::showLevelup(kPet, kLongDelay);
}

void showEmptySlots(PanelCellItemIconTable* table) {
    constexpr size_t kSlots = 70;
    // The vector holds plain pointers and owns nothing. The items are autoreleased, so this
    // function doesn't have to release them.
    std::vector<TAVPlayerItem*> items;
    while (items.size() < kSlots) items.push_back(engine::autoreleased(new TAVPlayerItem));
    table->updateCellItemIconList(items);
}

// Captures by value, so the place is copied and the closure can run after the caller's temporary
// point is gone.
auto showItem(int id, int count, bool showCount, const engine::Point& place) {
    return [=](PanelItemIcon* icon) {
        constexpr int kSlot = 0;
        icon->setPosition(place);
        icon->setIconView(id, kSlot, count, showCount);
    };
}

/// Active and passive ones take turns.
void showSampleSkills(PanelNewPlayerSkill* view) {
    constexpr int8_t kUse = 3;
    constexpr int8_t kRanges[] = {23, 3, 22, 2, 19, 15, 6, 24};
    TableRows<TAVSkill> skills;
    for (const int8_t range : kRanges) {
        // The number comes from the size before the push, so it starts at 1. The fifth skill, for
        // example, is active, has level 50 and range 19, and carries the number 3 in its name.
        const int number = static_cast<int>(skills.size()) + 1;
        const bool isActive = number % 2 == 1;
        const engine::Ref<TAVSkill> skill = engine::adopt(new TAVSkill);
        skill->id = number;
        skill->icon = static_cast<int16_t>(number);
        // The level must fit into an int8_t. Eight skills reach 80; a thirteenth would need 130,
        // which is more than the 127 it can hold.
        skill->level = static_cast<int8_t>(10 * number);
        skill->cdRound = number;
        skill->range = range;
        skill->useType = kUse;
        skill->type = isActive ? TAVSkill::Active : TAVSkill::Passive;
        // Halving with the 1 added gives each active skill and the passive one after it the same
        // number: 1 and 2 become 1, 7 and 8 become 4.
        skill->name = engine::formatted(isActive ? "主动技能%d" : "被动技能%d", (number + 1) / 2);
        skill->info = "这里是技能描述文字测试！这里是技能描述文字测试！这里是技能描述文字测试！";
        skills.push_back(skill);
    }
    // These changes follow the loop because it gives every skill the use type 3. Indexes are one
    // below the skill numbers, so skills 1, 2 and 4 are changed here and the others keep 3. The
    // view gets the list only after that.
    skills[0]->buff1 = 1;
    skills[0]->useType = 1;
    skills[1]->buff2 = 2;
    skills[1]->useType = 2;
    skills[3]->useType = 1;
    view->setSkillModelList(skills);
}

// Sets just the icon of the skill and leaves its other fields as the constructor made them.
void showSkillIcon(PanelSkillIcon* icon) {
    const engine::Ref<TAVSkill> skill = engine::adopt(new TAVSkill);
    skill->icon = 5;
    icon->setPosition(100, 200);
    icon->setSkillIconView(skill);
}

}  // namespace

PlayerViewTest::PlayerViewTest() {
    TAVMock::setupWorld();
    createTestMenu({
        {"testLevelUp", showLevelups},
        {"testOpenMenuAni", [this] { showOpenMenuAni(); }},
        opensOnScene<PanelMoneyBar>("testMoneyBar"),
        opensListOnScene<PanelCellItemIconTable>("cellItemIconTable", showEmptySlots),
        {"itemIcon", [this] { openItemIcons(); }},
        opens<PanelPlayerBag>("playerBagView", &PanelPlayerBag::setMyBagView),
        opens<PanelPlayerStatNew>("playerStatView"),
        doesNothing("itemInfoPopupView"),
        opens<TAVUseItemCountPopupView>("useItemCountPopup"),
        opens<TAVPlayerSettingPopupView>("playerSetting"),
        opens<PanelNewPlayerSkill>("newPlayerSkillView", showSampleSkills),
        doesNothing("playSkillInfo"),
        opensOnScene<PanelSkillIcon>("skillIcon", showSkillIcon),
    });
}

void PlayerViewTest::showOpenMenuAni() {
    constexpr int kMenu = 0;
    // The toast is in a callback handed to the animation, so it is up to showOpenMenuAni when the
    // text appears.
    OpenMenuAction::showOpenMenuAni(this, "宠物开放", kMenu, [] { Toasts::showToastText("成功开放"); });
}

// Covers three cases, one below the other: the id -1, an item with its count hidden, and an item
// that shows a count of 10.
void PlayerViewTest::openItemIcons() {
    constexpr bool kShowCount = true;
    open<PanelItemIcon>(showItem(-1, 0, !kShowCount, {100, 100}));
    open<PanelItemIcon>(showItem(1005, 0, !kShowCount, {100, 200}));
    open<PanelItemIcon>(showItem(10005, 10, kShowCount, {100, 300}));
}
