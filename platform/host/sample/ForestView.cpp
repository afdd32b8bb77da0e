/*
 * Fills the forest layout from the journey that the town hands over: a greeting, the sum of the
 * promised rewards and a picture for each quest. The way back passes the same journey to a new
 * TownView, so that name and quests survive the change of scene.
 */
#include "platform/host/sample/ForestView.h"

#include <algorithm>

#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/host/sample/TownView.h"

using namespace engine;

ForestView* ForestView::create(const Journey& journey) {
    auto* view = read<ForestView>("forest");
    if (!view) return nullptr;
    view->m_journey = journey;
    const std::string name = journey.traveller.empty() ? "旅人" : journey.traveller;
    view->member<Label>("greeting")->setString(name + "，一路顺风！");
    view->showQuests();
    return view;
}

ForestView::ForestView() {
    // The constructor runs before create() stores the journey, but the handler reads m_journey
    // only when the button is pressed.
    onPress("returnPressed", [this] { fadeTo(TownView::create(m_journey)); });
}

void ForestView::showQuests() {
    auto* promise = member<Label>("promise");
    auto* reward = member<Label>("reward");
    if (m_journey.quests.empty()) {
        promise->setString("口袋空空，心情轻松。");
        reward->setString("森林里的风会告诉你该往哪走。");
        return;
    }
    promise->setString("你答应过的事：");
    int coins = 0;
    // Quests 0 and 2 add up to 12 + 30 = 42 coins.
    for (const size_t quest : m_journey.quests) coins += kQuests[quest].reward;
    reward->setString(formatted("办完一共 %d 枚金币。", coins));
    layOutThings();
}

/// Centred, in one or two rows.
void ForestView::layOutThings() {
    constexpr size_t perRow = 4;
    constexpr float step = 76;
    auto* things = member<Node>("things");
    const size_t count = m_journey.quests.size();
    const float top = count > perRow ? step / 2 : 0;
    size_t i = 0;
    for (const size_t quest : m_journey.quests) {
        // With 6 quests, the first row holds 4 and starts at x = -114, the second holds 2 and
        // starts at -38; the rows lie at y = 38 and -38.
        const size_t row = i / perRow, column = i % perRow, inRow = std::min(perRow, count - row * perRow);
        if (Sprite* thing = Sprite::create(pathOf(kQuests[quest].picture))) {
            const float left = -step * static_cast<float>(inRow - 1) / 2;
            thing->setPosition(left + step * static_cast<float>(column),
                               top - step * static_cast<float>(row));
            things->addChild(thing);
        }
        // Counts even when a picture is missing, which leaves a gap instead of shifting the
        // others.
        ++i;
    }
}
