#pragma once

#include "devtools/navigator/BaseTest.h"

namespace engine {
class EditBox;
}

/// Plays the animations of a series, ani/PREFIX501.ani to ani/PREFIX503.ani for example, one above the other.
class AnimViewerTest : public BaseTest {
public:
    static const char* getName() { return "AnimViewer"; }
    static AnimViewerTest* create() { return new AnimViewerTest; }

    AnimViewerTest();
    ~AnimViewerTest() override;
    void onEnter() override;
    void onExit() override;
    void subTestSelected(const std::string& /*tag*/) override {}

private:
    engine::EditBox* addBox(const std::string& name, float x, float width, const char* text);
    void addButton(const std::string& title, float x, const std::function<void()>& press);
    void showAnimation();
    void shift(int step);  ///< Moves both ends of the series.

    engine::Ref<engine::EditBox> m_prefix;
    engine::Ref<engine::EditBox> m_from;
    engine::Ref<engine::EditBox> m_to;
};
