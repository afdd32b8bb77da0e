#pragma once

#include <string>

#include "game/view/LayoutView.h"

/// Shows a step of a tutorial: a finger points at the only place that can be pressed, beside a short text.
/// The rest of the screen is dark. TutorialMgr opens this view, and is told about each press.
class PanelTutorials : public LayoutView<PanelTutorials> {
public:
    static constexpr const char* LAYOUT = "tutorialsView";
    static const LayoutBindings<PanelTutorials> s_bindings;

    PanelTutorials() { setTouchEnabled(true); }

    void setCanClickPoint(const engine::Point& point);
    void setText(const std::string& text);

    void onLoadCompleted() override;
    void onExit() override;
    bool onTouchBegan(engine::Touch* touch) override;

private:
    engine::Weak<engine::Layer> m_fingerLayer;
    engine::Weak<engine::Layer> m_finger;
    engine::Weak<engine::Layer> m_textLayer;
    engine::Weak<engine::Label> m_tutorialsText;
};
