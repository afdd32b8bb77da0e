/*
 * Keeps a list of tabs, each with a name, a page and a button, and shows one page by putting it
 * into a clip layer. Changes to the tabs only set a flag; the next draw lays out the buttons once
 * and shows the first page if none is on show. Pages may add, remove or switch tabs while they
 * enter or leave, so indexes are looked up again after such steps. The tab area should be set
 * before pages are added, because buttons already made aren't moved to it.
 */
#include "game/view/widget/TAVTabViewContainer.h"

#include <algorithm>
#include <utility>

#include "engine/util/QVConfigManager.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/TAVButtonImageData.h"
#include "game/view/widget/TAVTabViewListener.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"

using engine::Button;
using engine::ControlState;
using engine::Layer;
using engine::Node;
using engine::Ref;

namespace {

// The disabled picture is the same as the selected one, because the button of the visible page is
// disabled and has to look chosen.
const TAVButtonImageData kTabPictures{
    .normal = "game/gui/panelResources/frame/but_switch2.png",
    .highlighted = "game/gui/panelResources/frame/but_switch1.png",
    .disabled = "game/gui/panelResources/frame/but_switch1.png",
    .selected = "game/gui/panelResources/frame/but_switch1.png",
};

}  // namespace

TAVTabViewContainer* TAVTabViewContainer::create() {
    return engine::createWithInit<TAVTabViewContainer>();
}

bool TAVTabViewContainer::init() {
    constexpr engine::Size kFirstSize{303, 300};
    m_clipLayer = QVClipLayer::create();
    m_clipLayer->setContentSize(kFirstSize);
    setContentSize(kFirstSize);
    return Layer::init();
}

void TAVTabViewContainer::setTabArea(Layer* area) {
    m_tabArea = area;
    if (area) area->addChild(this);
}

Layer* TAVTabViewContainer::tabArea() {
    // The area is held weakly. When it is gone, the container itself takes its place.
    return m_tabArea ? m_tabArea.get() : this;
}

// The clip layer moves together with the page in it. It copies the layer's size once, so a later
// change of that size needs another call. Null leaves the clip layer without a parent, and no page
// can be seen.
void TAVTabViewContainer::setContentLayer(Layer* layer) {
    m_clipLayer->removeFromParent(false);
    if (!layer) return;
    m_clipLayer->setContentSize(layer->contentSize());
    layer->addChild(m_clipLayer);
}

void TAVTabViewContainer::setTabListener(TAVTabViewListener* listener) {
    m_listener = listener;
}

void TAVTabViewContainer::setContentSize(const engine::Size& size) {
    Layer::setContentSize(size);
    m_needUpdateTabButtonPosition = true;
}

// ---- Pages and their tabs

void TAVTabViewContainer::addTabPage(const std::string& name, Node* page) {
    if (!page || hasTabPage(name)) return;
    // New tabs go to the right end, so the indexes of the other tabs and the current one stay
    // valid.
    m_tabs.push_back({name, page, createTabButton(name)});
    m_needUpdateTabButtonPosition = true;
}

// The button is already in the tab area when it is returned. It reacts to the start of a touch,
// not to its end.
Ref<Button> TAVTabViewContainer::createTabButton(const std::string& name) {
    constexpr float kFontSize = 21;
    constexpr engine::Color3 kWhite{255, 255, 255};
    constexpr float kOutline = 1.5f;
    const std::pair<ControlState, const std::string&> backgrounds[] = {
        {ControlState::Normal, kTabPictures.normal},
        {ControlState::Highlighted, kTabPictures.highlighted},
        {ControlState::Disabled, kTabPictures.disabled},
        {ControlState::Selected, kTabPictures.selected},
    };
    Button* button = Button::create(name, QVConfigManager::instance()->getFontName(), kFontSize);
    for (const auto& [state, picture] : backgrounds) {
        button->setBackground(engine::NineSliceSprite::create(picture), state);
    }
    Texts::setButtonLabelStroke(button, kWhite, CStyle::INK, kOutline);
    button->setZoomOnTouch(false);
    button->setAnchor({});
    button->setPreferredSize(m_tabButtonSize);
    button->addHandler(
        this, [this](engine::Object* sender, engine::ControlEvent) { onTabButtonPressed(sender); },
        engine::ControlEvent::TouchDown);
    tabArea()->addChild(button);
    return button;
}

void TAVTabViewContainer::removeTabPage(const std::string& name) {
    const Tab* tab = findTab(name);
    if (!tab) return;
    // `tab` points into the vector, so the index and the button are used before the erase makes
    // the pointer invalid.
    const int index = static_cast<int>(tab - m_tabs.data());
    tab->button->removeFromParent();
    m_tabs.erase(m_tabs.begin() + index);
    // The list of marks may be shorter than the list of tabs. Erasing the entry moves later marks
    // down together with their tabs.
    if (index < static_cast<int>(m_tips.size())) {
        addButtonTips(index, nullptr);
        m_tips.erase(m_tips.begin() + index);
    }
    m_needUpdateTabButtonPosition = true;
    // With page 2 on show, removing tab 0 makes it page 1. If the visible page itself is removed,
    // the index becomes -1 and the next draw shows the first page that is left.
    if (index < m_currentIndex) {
        --m_currentIndex;
    } else if (index == m_currentIndex) {
        takePageOff();  // last: the page may change the tabs as it leaves
    }
}

// The pointer is valid only until the list of tabs changes.
const TAVTabViewContainer::Tab* TAVTabViewContainer::findTab(const std::string& name) const {
    const auto found = std::ranges::find(m_tabs, name, &Tab::name);
    return found == m_tabs.end() ? nullptr : &*found;
}

const TAVTabViewContainer::Tab* TAVTabViewContainer::tabAt(int index) const {
    return index >= 0 && index < static_cast<int>(m_tabs.size()) ? &m_tabs[static_cast<size_t>(index)]
                                                                 : nullptr;
}

Node* TAVTabViewContainer::getTabPage(const std::string& name) const {
    const Tab* tab = findTab(name);
    return tab ? tab->page.get() : nullptr;
}

Node* TAVTabViewContainer::getTabPageByIndex(int index) const {
    const Tab* tab = tabAt(index);
    return tab ? tab->page.get() : nullptr;
}

Button* TAVTabViewContainer::getTabButton(const std::string& name) const {
    const Tab* tab = findTab(name);
    return tab ? tab->button.get() : nullptr;
}

Button* TAVTabViewContainer::getTabButtonByIndex(int index) const {
    const Tab* tab = tabAt(index);
    return tab ? tab->button.get() : nullptr;
}

// A null tip just removes the old mark. The index may be ahead of the tabs: the list grows with
// nulls, and the mark gets its position once a tab with that index exists.
void TAVTabViewContainer::addButtonTips(int index, Node* tip) {
    constexpr int kAboveTheTabs = 1;
    if (index < 0) return;
    const auto place = static_cast<size_t>(index);
    if (place >= m_tips.size()) m_tips.resize(place + 1);
    if (m_tips[place]) m_tips[place]->removeFromParent();
    m_tips[place] = tip;
    if (tip) tabArea()->addChild(tip, kAboveTheTabs);
    m_needUpdateTabButtonPosition = true;
}

// Three tabs in an area 303 wide are 101 each and start at 0, 101 and 202. The mark of the first
// one stands at x = 101 - 20 = 81.
void TAVTabViewContainer::updateTabButtonPosition() {
    constexpr float kTipFromTheRight = 20;
    if (m_tabs.empty()) return;
    m_tabButtonSize.width = tabArea()->contentSize().width / static_cast<float>(m_tabs.size());
    float x = 0;
    for (size_t i = 0; i < m_tabs.size(); ++i) {
        m_tabs[i].button->setPreferredSize(m_tabButtonSize);
        m_tabs[i].button->setPosition(x, 0);
        x += m_tabButtonSize.width;
        if (i < m_tips.size() && m_tips[i]) {
            m_tips[i]->setPosition(x - kTipFromTheRight, m_tabButtonSize.height / 2);
        }
    }
}

// ---- The page on show

void TAVTabViewContainer::showTabByIndex(int index) {
    const Ref<Button> button = getTabButtonByIndex(index);  // remembers the tab, as tabs may share a page
    if (!button) return;
    takePageOff();  // may change the tabs, or show another one
    // The tab may have moved to another index or been removed while the old page left. If it is
    // gone, or if the leaving page has shown another one, that result stands.
    const auto shown = std::ranges::find(m_tabs, button, &Tab::button);
    if (shown == m_tabs.end() || m_currentIndex >= 0) return;
    const Ref<Node> page = shown->page;
    // The index and the buttons are set before the page enters, so a page that asks for the
    // current tab as it enters gets its own.
    m_currentIndex = static_cast<int>(shown - m_tabs.begin());
    for (const Tab& tab : m_tabs) tab.button->setEnabled(&tab != &*shown);
    m_clipLayer->addChild(page);  // last: the page may change the tabs as it enters
}

void TAVTabViewContainer::takePageOff() {
    constexpr bool kForGood = true;
    // Reset before the page leaves: if its leaving shows another tab, the new index must not be
    // overwritten.
    m_currentIndex = -1;
    m_clipLayer->removeAllChildren(!kForGood);
}

void TAVTabViewContainer::onTabButtonPressed(engine::Object* sender) {
    const auto indexOfPressed = [&] {
        return static_cast<int>(std::ranges::find(m_tabs, sender, &Tab::button) - m_tabs.begin());
    };
    showTabByIndex(indexOfPressed());
    // When the pressed tab has been removed meanwhile, the search ends at the size of the list,
    // `tabAt` gives null and the listener isn't called.
    const int index = indexOfPressed();  // pages may change the tabs
    if (m_listener && tabAt(index)) m_listener->onTabPressed(index);
}

void TAVTabViewContainer::draw() {
    // The flag is cleared as it is read, so many changes between two frames cost one layout.
    if (std::exchange(m_needUpdateTabButtonPosition, false)) updateTabButtonPosition();
    if (m_currentIndex < 0) showTabByIndex(0);
}
