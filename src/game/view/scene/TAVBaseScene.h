#pragma once

#include "game/data/TAVActionListener.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Scene.h"

class PanelSpeaker;

/// The base of all scenes of the game. Once a frame it carries out what other threads have posted, and then
/// tells the server where the player is.
class TAVBaseScene : public engine::Scene, public TAVActionListener {
public:
    static TAVBaseScene* getCurrentBaseScene();  ///< Null while a transition runs.

    void onEnter() override;
    void onExit() override;
    void onChangeAsked() override;
    void onTransitionEnd() override;
    void update(float seconds) override;

    void executeActions();   ///< Those that have been posted: `update` does it, once a frame.
    void showSpeakerView();  ///< Starts the banner of the world horn, which shows the texts that wait.
    virtual void backToPreviousScene();  ///< To the one that it covers; without one the game ends.
    /// A large window closes itself. False: the world is behind it.
    virtual bool closeWindow() { return false; }

    // Scenes override the second one for the actions that they handle. The first one does what all scenes do.
    void actionWillExecute(TAVAction* action) override;
    void actionDidExecute(TAVAction*) override {}

protected:
    bool m_syncEnabled = false;  ///< The player's steps are sent while this scene runs.

private:
    engine::Weak<PanelSpeaker> m_speakerView;
};
