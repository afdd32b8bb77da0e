/*
 * Fills one slip from a quest and reports to its owner through a callback when the quest is taken.
 */
#include "platform/host/sample/QuestRow.h"

#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/host/sample/Quest.h"

using namespace engine;

QuestRow* QuestRow::create(const Quest& quest, std::function<void()> onTaken) {
    auto* row = read<QuestRow>("quest");
    if (!row) return nullptr;
    row->member<Sprite>("icon")->setPicture(pathOf(quest.picture));
    row->member<Label>("name")->setString(quest.name);
    row->member<Label>("task")->setString(quest.task);
    row->member<Label>("reward")->setString(std::to_string(quest.reward));
    row->m_onTaken = std::move(onTaken);
    return row;
}

QuestRow::QuestRow() {
    onPress("takePressed", [this] {
        // The slip is marked before the owner hears of it. create() has stored m_onTaken by then,
        // as the handler runs only on a press.
        showTaken();
        m_onTaken();
    });
}

void QuestRow::showTaken() {
    auto* button = member<Button>("take");
    button->setTitle("已接");
    // A disabled button keeps the same slip from being taken twice.
    button->setEnabled(false);
}
