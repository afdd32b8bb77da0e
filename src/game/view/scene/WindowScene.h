#pragma once

#include "game/view/scene/TAVBaseScene.h"

/// The base of the scenes for large windows. Each of them holds one view:
///
///     class TAVTradeScene : public WindowScene<TAVTradeView> {
///     public:
///         TAVTradeScene() : WindowScene(SYNCS_STEPS) { makeView(); }
///     };
///
/// A scene that gets its data before it runs creates the view in its constructor, as in this example. Other
/// scenes create the view when they are entered. The requests of the view's buttons are listed in a table
/// (ActionRequest.h). The server's answers find the view with `openViews` (OpenViews.h).
template <class View>
class WindowScene : public TAVBaseScene {
public:
    static constexpr bool SYNCS_STEPS = true;  ///< The scene still sends the player's last steps on the map.

    View* getView() const { return m_view; }  ///< Null before it is made, and when its layout is missing.

    void onEnter() override {
        TAVBaseScene::onEnter();
        if (!m_view) makeView();
    }

protected:
    explicit WindowScene(bool syncsSteps) { m_syncEnabled = syncsSteps; }

    void makeView() {
        m_view = View::createView();
        if (m_view) addChild(m_view);
    }

private:
    engine::Weak<View> m_view;
};
