/*
 * Lets the player enter a keyword and choose one button per group, then sends the choices as a
 * search. The highlight of the buttons is where a choice is kept: a press moves it within its
 * group, and the search reads it back through the tags, which hold the group in the tens and the
 * choice in the units. searchPressed collects the choices, gives them to TradeMgr, sends the
 * request and closes the popup.
 */
#include "game/view/trade/PanelItemSearch.h"

#include <tuple>
#include <utility>

#include "game/net/requests/TradeRequests.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/Texts.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"

using engine::Button;

const LayoutBindings<PanelItemSearch> PanelItemSearch::s_bindings = {
    members("type%d", 0, &PanelItemSearch::m_types),
    members("level%d", 0, &PanelItemSearch::m_levels),
    members("grade%d", 0, &PanelItemSearch::m_grades),
    handlers("type%dPressed", 0, 3, &PanelItemSearch::buttonPressed),
    handlers("level%dPressed", 0, 3, &PanelItemSearch::buttonPressed),
    handlers("grade%dPressed", 0, 6, &PanelItemSearch::buttonPressed),
    handler("searchPressed", &PanelItemSearch::searchPressed),
};

namespace {

// The layout gives the buttons their tags: 21 is the second choice of group 2.
int groupOf(const Button& button) {
    return button.tag() / 10;
}
int indexOf(const Button& button) {
    // Counts from 0, so tag 21 gives 1, the second choice.
    return button.tag() % 10;
}

}  // namespace

void PanelItemSearch::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    constexpr float kOutline = 0.8f, kFontSize = 18;
    m_keywordBox = Texts::createNewEditBox("关键字", TAVTextSize::Normal, {350, 40});
    m_keywordBox->setAnchor({0, 1});
    m_keywordBox->setPosition(20, 560);
    m_keywordBox->setFontSize(kFontSize);
    addChild(m_keywordBox);
    Texts::setAllChilerenLabelStroke(this, kWhite, kBlack, kOutline);
    setDefaultSearchData();
}

std::vector<Button*> PanelItemSearch::allButtons() const {
    std::vector<Button*> buttons(m_types.begin(), m_types.end());
    buttons.insert(buttons.end(), m_levels.begin(), m_levels.end());
    buttons.insert(buttons.end(), m_grades.begin(), m_grades.end());
    // A button that the layout doesn't supply is null here. Dropping it lets the callers use each
    // pointer unchecked.
    std::erase(buttons, nullptr);
    return buttons;
}

void PanelItemSearch::setDefaultSearchData() {
    // Tags 10, 20 and 30 have index 0, so one button per group lights up and the others go dark.
    for (Button* button : allButtons()) button->setHighlighted(indexOf(*button) == 0);
}

void PanelItemSearch::buttonPressed(engine::Object* sender) {
    const auto* pressed = dynamic_cast<Button*>(sender);
    if (!pressed) return;
    // Pressing 21 darkens 20, 22 and 23 but leaves types and grades alone.
    for (Button* button : allButtons())
        if (groupOf(*button) == groupOf(*pressed)) button->setHighlighted(button == pressed);
}

void PanelItemSearch::updateSearchData() {
    m_searchData->m_keyWord = m_keywordBox->text();
    // A group without a highlighted button keeps the value from before.
    for (const Button* button : allButtons())
        if (button->isHighlighted()) updateSearchData(groupOf(*button), indexOf(*button));
}

void PanelItemSearch::updateSearchData(int group, int index) {
    // The buttons don't follow the order of the type numbers: tag 12 has index 2 and gives type 4.
    constexpr int32_t kTypes[] = {0, 2, 4, 3};
    // Lowest and highest level. Tag 22 has index 2 and gives 21 to 40.
    constexpr std::pair<int32_t, int32_t> kLevels[] = {{0, 0}, {1, 20}, {21, 40}, {41, 200}};
    constexpr int kGrades = 7;
    // Keeps a stray tag from reading past a table: 14 would have index 4, and kTypes ends at 3.
    const auto isWithin = [index](auto count) { return index >= 0 && index < static_cast<int>(count); };
    if (group == Type && isWithin(std::size(kTypes))) m_searchData->m_type = kTypes[index];
    if (group == Level && isWithin(std::size(kLevels)))
        std::tie(m_searchData->m_fromSearchLevel, m_searchData->m_toSearchLevel) = kLevels[index];
    if (group == Grade && isWithin(kGrades)) m_searchData->m_searchGrade = index;
}

void PanelItemSearch::searchPressed() {
    constexpr int kFirstGoods = 12;
    TradeMgr* trade = TradeMgr::instance();
    trade->clearBuyGood();
    // Must come before the search data is handed over and sent, since presses change only the
    // highlights.
    updateSearchData();
    trade->setSearchData(m_searchData);
    trade->setNewSearch(true);
    TradeRequests::sendBrowseGood(0, static_cast<int8_t>(m_searchData->m_type), m_searchData->m_keyWord,
                                  m_searchData->m_fromSearchLevel, m_searchData->m_toSearchLevel,
                                  m_searchData->m_searchGrade, 0, kFirstGoods);
    TAVBasePopupView::removeAround(this);
}
