#pragma once

#include "game/view/scene/TAVBaseScene.h"

/// The base of the large windows, each in a scene of its own, which holds one view:
///
///     class TAVTradeScene : public WindowScene<TAVTradeView> {
///     public:
///         TAVTradeScene() : WindowScene(SYNCS_STEPS) { makeView(); }
///     };
///
/// A scene that is filled before it is shown makes its view in the constructor, as here. For all others the
/// view comes on entry. What its buttons ask the server for is a table, see ActionRequest.h; the answers find
/// the view by themselves, see OpenViews.h.
template <class View>
class WindowScene : public TAVBaseScene {
public:
    static constexpr bool SYNCS_STEPS = true;  ///< The last steps on the map are told from here.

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
