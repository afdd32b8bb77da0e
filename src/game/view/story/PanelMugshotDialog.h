#pragma once

#include <cstdint>
#include <string>

#include "game/view/LayoutView.h"
#include "platform/engine/base/NodeCall.h"

namespace engine {
class ColorLayer;
}
class QVSpriteImageView;

/// Shows what somebody says, with his portrait or his small figure. A tap goes on with the story.
class PanelMugshotDialog : public LayoutView<PanelMugshotDialog> {
public:
    static constexpr const char* LAYOUT = "mugshotDialog";
    static const LayoutBindings<PanelMugshotDialog> s_bindings;

    enum Mode { SpriteMode = 1, MugshotMode = 2 };
    enum Side { Left = 0, Right = 1 };

    static PanelMugshotDialog* createView();  ///< Null when its layout is missing.
    void setSprite(const std::string& name, const std::string& message, int32_t spriteIconID);
    void setMugshot(const std::string& name, const std::string& message, int32_t portraitID, Side side);

    // Each function sets one part. Set the mode before the message, as each mode has its own text label.
    void setMode(Mode mode);
    void setName(const std::string& text);
    void setMessage(const std::string& text);
    void setSpriteIcon(int32_t iconID);
    void setMugshot(int32_t portraitID, Side side);  ///< An unknown portrait shows nobody.

    /// Called after the tap when no story runs.
    void setOnTouchAction(const engine::NodeCall& action) { m_onTouch = action; }

    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    bool onTouchBegan(engine::Touch*) override { return true; }
    void onTouchEnded(engine::Touch* touch) override;

private:
    void setupSpriteImageView();

    Mode m_mode{};
    engine::NodeCall m_onTouch;
    engine::Weak<QVSpriteImageView> m_spriteImageView;

    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Sprite> m_nameBg;
    engine::Weak<engine::Sprite> m_spriteDownArrow;
    engine::Weak<engine::Layer> m_layerMugshotMode;
    engine::Weak<engine::Sprite> m_spriteMugshotLeft;
    engine::Weak<engine::Sprite> m_spriteMugshotRight;
    engine::Weak<engine::Label> m_labelMsgMugshot;
    engine::Weak<engine::Layer> m_layerSpriteMode;
    engine::Weak<engine::ColorLayer> m_layerSprite;
    engine::Weak<engine::Label> m_labelMsgSprite;
};
