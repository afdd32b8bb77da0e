/*
 * Turns the events of a story into popups. eventStarted() keeps the system and the event, and
 * showEvent() picks a popup by the event's type or passes straight on. The close button of the
 * first popup leads back to completeEvent(), which tells the system that the kept event is done;
 * the system may then call eventStarted() with the next one. All steps work on the one kept event.
 */
#include "devtools/event/TestGUIEventSystemListener.h"

#include "game/data/style/CStyle.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/world/event/QVEventSystem.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/event/node/QVMissionEvent.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "game/world/event/node/QVShopEvent.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemLabel.h"

using engine::formatted;
using engine::log;

namespace {

std::string textOf(const QVJumpMapEvent& jump) {
    return formatted("JUMP Map to %d pos=%d, %d", jump.getMapID(), jump.getGX(), jump.getGY());
}

std::string textOf(const QVShopEvent& shop) {
    return formatted("Shop %d id=%d icon=%d", shop.getShopType(), shop.getShopID(), shop.getIcon());
}

}  // namespace

TestGUIEventSystemListener::TestGUIEventSystemListener(engine::Node* stage) : m_stage(stage) {}

TestGUIEventSystemListener::~TestGUIEventSystemListener() = default;

void TestGUIEventSystemListener::eventStarted(QVEventSystem* system, QVGameEvent* event) {
    log("%s", event->infoSimple().c_str());
    // showEvent() can complete the event before it returns, so both members must be set by then.
    m_eventSystem = system;
    m_event = event;
    showEvent();
}

void TestGUIEventSystemListener::eventEnded(QVEventSystem* /*system*/) {
    log("All Event End!");
}

void TestGUIEventSystemListener::showEvent() {
    switch (m_event->getType()) {
        // These two have nothing to show, so the story moves on without a popup.
        case QVGameEvent::Root:
        case QVGameEvent::Switch:
            return completeEvent();
        case QVGameEvent::Dialog:
            return showDialog(eventAs<QVDialogEvent>().getMessage());
        case QVGameEvent::MultiChoice:
            return showChoice(eventAs<QVMultiChoiceEvent>());
        case QVGameEvent::Battle:
            return showBattle(eventAs<QVBattleEvent>());
        case QVGameEvent::JumpMap:
            return showDialog(textOf(eventAs<QVJumpMapEvent>()));
        case QVGameEvent::Shop:
            return showDialog(textOf(eventAs<QVShopEvent>()));
        // Completed at once, so the popup is only a note and the story doesn't wait for it to
        // close.
        case QVGameEvent::Mission:
            showDialog(formatted("missionID=%d", eventAs<QVMissionEvent>().getMissionID()));
            return completeEvent();
        default:
            return;
    }
}

/// The type says which class it is.
template <class Event>
Event& TestGUIEventSystemListener::eventAs() const {
    // Nothing is checked at run time, so call this only after getType() has told the class.
    return static_cast<Event&>(*m_event);
}

void TestGUIEventSystemListener::showChoice(QVMultiChoiceEvent& event) {
    const Options options = event.getOptions();
    if (options.empty())
        showDialog(event.getNoOptionText());
    else
        showSelection(event.getPrompt(), options);
}

void TestGUIEventSystemListener::showBattle(const QVBattleEvent& event) {
    // A kept result offers a choice: group 12 gives the title "Battle group=12 cont=1" and two
    // options. Otherwise the same text with cont=0 is a plain dialog.
    const std::string text =
        formatted("Battle group=%d cont=%d", event.getMonsterGroup(), event.isResultKept() ? 1 : 0);
    if (event.isResultKept())
        showSelection(text, {{0, "Battle Success"}, {1, "Battle Fail"}});
    else
        showDialog(text);
}

void TestGUIEventSystemListener::showDialog(const std::string& text) {
    if (!m_stage) return;
    TAVBasePopupView* popup = Popups::showPopupAlert(PopupType::Small, "", text, Popups::kHasCloseButton);
    m_stage->addChild(popup);
    engine::Button* closeButton = popup->getFrame()->getCloseButton();
    // Once a button is kept, later popups are shown but not connected.
    if (m_closeButton || !closeButton) return;
    m_closeButton = closeButton;
    // The handler reads m_event when pressed, so it completes the event that is current then.
    m_closeButton->addHandler(
        this, [this](engine::Object*, engine::ControlEvent) { onCloseButtonClicked(); },
        engine::ControlEvent::TouchUpInside);
}

void TestGUIEventSystemListener::showSelection(const std::string& title, const Options& options) {
    constexpr float kFontSize = 24, kGap = 30;
    if (!m_stage) return;
    TAVBasePopupView* popup = Popups::showPopupAlert(PopupType::Large, title, "", Popups::kHasCloseButton);
    engine::Menu* menu = engine::Menu::create();
    // The map is sorted, so the options are added in the order of their keys.
    for (const auto& [key, text] : options) {
        engine::Label* label = engine::Label::create(text, "Arial", kFontSize);
        label->setColor(CStyle::INK);
        engine::MenuItem* item = engine::MenuItemLabel::create(label, this, [](engine::Object* sender) {
            log("Value %i selected", static_cast<engine::Node*>(sender)->tag());
        });
        // The handler captures nothing and finds the key here: "Battle Fail" logs "Value 1
        // selected".
        item->setTag(key);
        menu->addChild(item);
    }
    menu->alignVertically(kGap);
    popup->addChild(menu);
    m_stage->addChild(popup);
}

void TestGUIEventSystemListener::completeEvent() {
    if (m_eventSystem) m_eventSystem->completeEvent(m_event);
}
