/*
 * Builds the town from a journey, new or brought back from the forest. Slips enter quests into
 * m_journey as they are taken, while the name is read from its box only on leaving; then the whole
 * journey goes on to the forest.
 */
#include "platform/host/sample/TownView.h"

#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"
#include "platform/host/sample/ForestView.h"
#include "platform/host/sample/QuestRow.h"

using namespace engine;

TownView* TownView::create(const Journey& journey) {
    auto* view = read<TownView>("town");
    if (!view) return nullptr;
    view->m_journey = journey;
    view->pinQuests();
    view->addNameBox();
    return view;
}

TownView::TownView() {
    onPress("leavePressed", [this] {
        m_journey.traveller = m_nameBox->text();
        fadeTo(ForestView::create(m_journey));
    });
}

// Defined here, where EditBox is a complete type; the header only declares it.
TownView::~TownView() = default;

void TownView::pinQuests() {
    auto* board = member<ScrollView>("quests");
    float height = 0;
    // Heights add up from y = 0, so the last quest lies at the bottom and the first on top.
    // Testing before decrementing lets the unsigned index run from 7 to 0 without wrapping inside
    // the loop.
    for (size_t i = kQuests.size(); i-- > 0;) {  // from the bottom up
        QuestRow* row = QuestRow::create(kQuests[i], [this, i] { m_journey.quests.insert(i); });
        if (!row) return;
        // Quests taken on an earlier visit show as taken from the start.
        if (m_journey.quests.contains(i)) row->showTaken();
        row->setPosition(0, height);
        board->addChild(row);
        height += row->contentSize().height;
    }
    board->setContentSize({board->viewSize().width, height});
    board->setContentOffset(board->minOffset());
}

void TownView::addNameBox() {
    auto* place = member<Layer>("nameBox");
    const Size size = place->contentSize();
    m_nameBox = EditBox::create(size, nullptr);
    m_nameBox->setPosition(size.width / 2, size.height / 2);
    m_nameBox->setFont(kGameFont, 20);
    m_nameBox->setFontColor({84, 48, 22});
    m_nameBox->setPlaceholder("你的名字");
    m_nameBox->setPlaceholderFont(kGameFont, 20);
    m_nameBox->setPlaceholderColor({176, 138, 92});
    m_nameBox->setMaxLength(7);
    m_nameBox->setText(m_journey.traveller);
    place->addChild(m_nameBox);
}
