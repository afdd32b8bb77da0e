#pragma once

#include <map>
#include <string>

#include "game/world/event/QVEventSystemListener.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class QVBattleEvent;
class QVMultiChoiceEvent;

namespace engine {
class Button;
class Node;
}  // namespace engine

/// Shows each event of a story as a plain popup.
///
/// When the first popup of a run is closed, the next event starts. Nothing happens when a later popup is
/// closed, or when something is chosen in it.
class TestGUIEventSystemListener : public engine::Object, public QVEventSystemListener {
public:
    explicit TestGUIEventSystemListener(engine::Node* stage);  ///< Where the popups open.
    ~TestGUIEventSystemListener() override;

    void eventStarted(QVEventSystem* system, QVGameEvent* event) override;
    void eventEnded(QVEventSystem* system) override;

private:
    using Options = std::map<int, std::string>;

    void showEvent();
    template <class Event>
    Event& eventAs() const;
    void showChoice(QVMultiChoiceEvent& event);
    void showBattle(const QVBattleEvent& event);
    void showDialog(const std::string& text);
    void showSelection(const std::string& title, const Options& options);
    void onCloseButtonClicked() { completeEvent(); }
    void completeEvent();

    engine::Weak<engine::Node> m_stage;
    engine::Weak<QVEventSystem> m_eventSystem;
    engine::Ref<QVGameEvent> m_event;           // being shown
    engine::Ref<engine::Button> m_closeButton;  // of the first popup; kept until the end of the run
};
