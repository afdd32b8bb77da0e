#pragma once

#include <functional>
#include <string>
#include <vector>

#include "game/view/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class ColorLayer;
class Label;
class Layer;
class ScrollView;
class Sprite;
}  // namespace engine

/// The base of all test scenes: a menu of sub-tests, and a grey layer for what they show.
///
/// Each scene has a static `getName()`, which is its place in the tree, and a static `create()`. Its
/// constructor lists its sub-tests. TestMenu has a list of all scenes:
///
///     BarTest::BarTest() {
///         createDisplayLayer();
///         createTestMenu({{"Half full~half", [this] { show(0.5F); }}, {"Empty", [this] { show(0); }}});
///     }
class BaseTest : public TAVBaseScene {
public:
    struct SubTest {
        std::string entry;          ///< "label~tag"; without "~" the label is the tag, too.
        std::function<void()> run;  ///< Called on an empty display layer. Without it nothing changes.
    };

    BaseTest();
    ~BaseTest() override;

    // Unlike a scene of the game, a test scene doesn't carry out posted actions. A test that needs them
    // schedules the update, as the tests of fights do for their toasts. When the scene leaves, the remaining
    // actions are dropped.
    void onEnter() override;
    void onExit() override;
    /// Goes one level up in the tree, as there is no world behind a window here.
    bool closeWindow() override;

    virtual void subTestSelected(const std::string& tag);  ///< Upper and lower case don't matter.

    // Things to look at
    static engine::Label* createMenuLabel(const std::string& text);
    static engine::Sprite* createBackground(float width, float height);
    static engine::Layer* createCameraControlLayer();  ///< A finger moves the camera.
    /// Shows the lines one below the other. A line with more than `maxChars` bytes is wrapped.
    static engine::ScrollView* createScrollStringList(const std::vector<std::string>& lines, float fontSize,
                                                      size_t maxChars);

protected:
    void createTestMenu(const std::vector<SubTest>& tests);
    /// For tests that handle their tags themselves.
    void createTestMenu(const std::vector<std::string>& entries);
    void setMenuPosition(float x, float y);
    void setMenuHeight(float height);  ///< The menu scrolls when its rows need more room.

    engine::ColorLayer* createDisplayLayer();  ///< Later calls return the same layer.
    engine::ColorLayer* getDisplayLayer() const { return m_displayLayer; }
    void clearDisplayLayer();
    void addChildToDisplay(engine::Node* node);  ///< Does nothing without the display layer.

private:
    void menuIsClicked(engine::Object* sender);

    std::vector<SubTest> m_subTests;
    engine::Ref<engine::ScrollView> m_menu;
    engine::Ref<engine::ColorLayer> m_displayLayer;
};
