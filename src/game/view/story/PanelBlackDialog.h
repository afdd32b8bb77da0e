#pragma once

#include <string>

#include "game/view/LayoutView.h"
#include "platform/engine/base/NodeCall.h"

/// Shows a text of the story on a dark screen. A tap goes on with the story.
class PanelBlackDialog : public LayoutView<PanelBlackDialog> {
public:
    static constexpr const char* LAYOUT = "blackDialog";
    static const LayoutBindings<PanelBlackDialog> s_bindings;

    void setMessage(const std::string& text);
    /// Called after the tap when no story runs.
    void setOnTouchAction(const engine::NodeCall& action) { m_onTouch = action; }

    void onLoadCompleted() override;
    void onEnter() override;
    bool onTouchBegan(engine::Touch*) override { return true; }
    void onTouchEnded(engine::Touch* touch) override;

private:
    engine::NodeCall m_onTouch;
    engine::Weak<engine::Label> m_labelMessage;
    engine::Weak<engine::Layer> m_layerContinue;
    engine::Weak<engine::Sprite> m_imgArrow;
};
