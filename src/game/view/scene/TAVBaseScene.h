#pragma once

#include "game/data/TAVActionListener.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Scene.h"

class PanelSpeaker;

/// The base of all scenes of the game. Once a frame it runs the actions that have been posted, and then sends
/// the player's steps to the server.
class TAVBaseScene : public engine::Scene, public TAVActionListener {
public:
    static TAVBaseScene* getCurrentBaseScene();  ///< Null while a transition runs.

    void onEnter() override;
    void onExit() override;
    void onChangeAsked() override;
    void onTransitionEnd() override;
    void update(float seconds) override;

    void executeActions();   ///< Runs the posted actions. `update` calls it once a frame.
    void showSpeakerView();  ///< Starts the banner of the world horn with the waiting texts.
    /// Goes back to the scene below this one. Without one, the game ends.
    virtual void backToPreviousScene();
    /// Called before the world scene replaces this scene. True when this scene has closed its window in its
    /// own way: then the world scene doesn't come.
    virtual bool closeWindow() { return false; }

    // `actionWillExecute` does what all scenes have in common. Scenes override `actionDidExecute` for their
    // own actions.
    void actionWillExecute(TAVAction* action) override;
    void actionDidExecute(TAVAction*) override {}

protected:
    bool m_syncEnabled = false;  ///< The player's steps are sent while this scene runs.

private:
    engine::Weak<PanelSpeaker> m_speakerView;
};
