/*
 * Lists the levels of one dungeon and lets the player leave it. setDungeon only stores the
 * dungeon, so refreshView has to follow to write the title and build the list. Leaving asks first,
 * and confrimOkPressed acts on the answer.
 */
#include "game/view/dungeon/PanelDungeonProgress.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/DungeonViewHelper.h"
#include "game/view/dungeon/PanelCellDungeonProgressMenu.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelDungeonProgress> PanelDungeonProgress::s_bindings = {
    member("titleLabel", &PanelDungeonProgress::m_titleLabel),
    member("tableLayer", &PanelDungeonProgress::m_tableLayer),
    handler("onLevelDungeonPressed", &PanelDungeonProgress::onLevelDungeonPressed),
    handler("onClosePressed", &PanelDungeonProgress::onClosePressed),
};

PanelDungeonProgress::PanelDungeonProgress() = default;
PanelDungeonProgress::~PanelDungeonProgress() = default;

void PanelDungeonProgress::setDungeon(TAVDungeon* dungeon) {
    m_dungeon = dungeon;
}

void PanelDungeonProgress::refreshView() {
    if (!m_dungeon) return;
    setText(m_titleLabel, DungeonViewHelper::getDungeonNameText(m_dungeon));
    TableRows<TAVDungeonLevel> levels;
    TAVGameDB::instance()->getDungeonAllLevel(m_dungeon->id, levels);
    // Without levels the title is still new, but the list layer is left as it was.
    if (!m_tableLayer || levels.empty()) return;

    // Takes away the list of an earlier refresh, which would otherwise stay under the new one.
    m_tableLayer->removeAllChildren();
    addListTo<PanelCellDungeonProgressMenuTable>(m_tableLayer)->updateCellDungeonProgressMenuList(levels);
}

void PanelDungeonProgress::onClosePressed() {
    TAVBasePopupView::removeAround(this);
}

void PanelDungeonProgress::onLevelDungeonPressed() {
    // This view asks just one question, so confrimOkPressed doesn't look at the tag.
    constexpr int kQuestion = 0;
    engine::log("onLevelDungeonPressed");
    Popups::showConfirm(kQuestion, "已扣除的活力与次数不会恢复,确认要退出吗？", this);
}

void PanelDungeonProgress::confrimOkPressed(PanelConfirm* /*dialog*/) {
    TAVActionManager::instance()->addAction(TAVActionType::LeaveDungeon);
    // Stays last, because closing the popup may delete this view.
    TAVBasePopupView::removeAround(this);
}
