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
/// A scene has a static `getName()`, its place in the tree, and a static `create()`; it lists its sub-tests
/// in its constructor, and TestMenu names it:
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

    // Unlike a scene of the game, this one carries out no actions that others post. Who needs that schedules
    // the update, as fights do for their toasts. What is left over when it leaves is dropped.
    void onEnter() override;
    void onExit() override;
    bool closeWindow() override;  ///< A level up in the tree: there is no world behind a window here.

    virtual void subTestSelected(const std::string& tag);  ///< Whatever its case.

    // Things to look at
    static engine::Label* createMenuLabel(const std::string& text);
    static engine::Sprite* createBackground(float width, float height);
    static engine::Layer* createCameraControlLayer();  ///< A finger moves the camera.
    /// One line below the other; a longer one goes on in the next. Lengths are in bytes.
    static engine::ScrollView* createScrollStringList(const std::vector<std::string>& lines, float fontSize,
                                                      size_t maxChars);

protected:
    void createTestMenu(const std::vector<SubTest>& tests);
    /// For tests that handle their tags themselves.
    void createTestMenu(const std::vector<std::string>& entries);
    void setMenuPosition(float x, float y);
    void setMenuHeight(float height);  ///< The rows that have no place there scroll.

    engine::ColorLayer* createDisplayLayer();  ///< Once; then it is the same one.
    engine::ColorLayer* getDisplayLayer() const { return m_displayLayer; }
    void clearDisplayLayer();
    void addChildToDisplay(engine::Node* node);  ///< Nothing happens without the layer.

private:
    void menuIsClicked(engine::Object* sender);

    std::vector<SubTest> m_subTests;
    engine::Ref<engine::ScrollView> m_menu;
    engine::Ref<engine::ColorLayer> m_displayLayer;
};
