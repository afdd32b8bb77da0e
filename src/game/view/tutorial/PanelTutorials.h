#pragma once

#include <string>

#include "game/view/LayoutView.h"

/// A tutorial on the screen: a finger shows the one thing that can be pressed, with a few words, and all else
/// is dark. TutorialMgr opens it, and hears of each press.
class PanelTutorials : public LayoutView<PanelTutorials> {
public:
    static constexpr const char* LAYOUT = "tutorialsView";
    static const LayoutBindings<PanelTutorials> s_bindings;

    PanelTutorials() { setTouchEnabled(true); }

    void setCanClickPoint(const engine::Point& point);
    void setText(const std::string& text);

    void onLoadCompleted() override;
    void onExit() override;
    bool onTouchBegan(engine::Touch* touch, engine::Event* event) override;

private:
    engine::Weak<engine::Layer> m_fingerLayer;
    engine::Weak<engine::Layer> m_finger;
    engine::Weak<engine::Layer> m_textLayer;
    engine::Weak<engine::Label> m_tutorialsText;
};
