/*
 * Shows item and skill icons in their different states, a tip opened by a tap, and two small
 * widgets. Board places the icons in rows of four and hands each one back, so a page can put an
 * icon and set it up in one expression.
 */
#include "game/data/battle/TAVSkill.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/item/PanelItemIconNew.h"
#include "game/view/item/PanelSkillIcon.h"
#include "game/view/widget/PanelMoneyBar.h"
#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/gallery/Gallery.h"

namespace {

constexpr bool kShowCount = true;

/// Icons side by side on a board, from the upper left.
class Board {
public:
    explicit Board(engine::Scene* stage) : m_stage(stage) {
        auto* board = engine::NineSliceSprite::create("game/gui/panelResources/frame/board.png");
        board->setPreferredSize({440, 420});
        board->setPosition(240, 400);
        stage->addChild(board);
    }
    // A template, so the caller gets its own icon type back and can call that type's methods on
    // it.
    template <class Icon>
    Icon* put(Icon* icon) {
        // The sixth icon has m_count 5, so column 1 and row 1: x = 158, y = 400. The integer
        // division makes the rows.
        icon->setPosition(static_cast<float>(58 + m_count % 4 * 100),
                          static_cast<float>(505 - m_count / 4 * 105));
        m_stage->addChild(icon);
        ++m_count;
        return icon;
    }

private:
    engine::Scene* m_stage;
    int m_count = 0;
};

const GalleryPages kPages = {
    {"icon-items",
     [](engine::Scene* stage) {
         Board board(stage);
         for (const int id : {100011, 100052, 50030, 4001, 300005}) {
             board.put(ItemIcon::createView())->setIconView(id, 99, kShowCount);
         }
         ItemIcon* selected = board.put(ItemIcon::createView());
         selected->setIconView(50599, 1, !kShowCount);
         selected->setSelectVisible(true);
         ItemIcon* gray = board.put(ItemIcon::createView());
         gray->setIconView(4001, 1, !kShowCount);
         gray->setIconGray(true);

         PanelItemIconNew* named = board.put(PanelItemIconNew::createView());
         named->setIconView(4001, 3, kShowCount);
         named->setIconName("烤苹果");
         named->showName();
         PanelItemIconNew* bright = board.put(PanelItemIconNew::createView());
         bright->setIconView(4001, 1, !kShowCount);
         bright->addBright();
     }},
    {"icon-skills",
     [](engine::Scene* stage) {
         Board board(stage);
         // The icons are given its address and stay in the scene after this function returns, so
         // it can't be an ordinary local.
         static TAVSkill skill;
         skill.icon = 1;
         board.put(PanelSkillIcon::createView())->setSkillIconView(nullptr);
         board.put(PanelSkillIcon::createView())->setSkillIconView(&skill);
         // The plus turns each lambda into a plain function pointer; without it their types would
         // differ and couldn't share a list.
         for (const auto change : {+[](PanelSkillIcon* icon) { icon->setUpgradestate(); },
                                   +[](PanelSkillIcon* icon) { icon->setLockedState(25); },
                                   +[](PanelSkillIcon* icon) { icon->setSkillSelectedState(true); },
                                   +[](PanelSkillIcon* icon) { icon->setIconGray(true); }}) {
             PanelSkillIcon* icon = board.put(PanelSkillIcon::createView());
             icon->setSkillIconView(&skill);
             change(icon);
         }
     }},
    {"item-tip",
     [](engine::Scene* stage) {
         PanelItemIconNew* icon = PanelItemIconNew::createView();
         icon->setIconView(4001, 1, !kShowCount);
         icon->setPosition(200, 100);
         stage->addChild(icon);
         // A frame passes after the icon is added, so that it is in place when the tap comes.
         engine::TestDriver::frame();
         // 32 to the right of the icon's position and 32 above it, which is meant to hit the icon
         // itself.
         engine::TestDriver::tap(232, 132);
     }},
    {"money-bar", [](engine::Scene* stage) { stage->addChild(PanelMoneyBar::createView()); }},
    {"net-loading", [](engine::Scene* stage) { stage->addChild(PanelnetLoading::createView()); }},
};

}  // namespace
