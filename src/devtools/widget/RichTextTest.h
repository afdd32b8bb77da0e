/*
 * Declares the test listed as "GUI.RichText". It is the menu's test and the listener for links at
 * once, and overrides subTestSelected() to clear the old output first.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/gui/richtext/QVRichTextLabelListener.h"

namespace engine {
class GradientLayer;
}
class QVRichTextLabelTTF;

class RichTextTest : public BaseTest, public QVRichTextLabelListener {
public:
    static const char* getName() { return "GUI.RichText"; }
    static RichTextTest* create() { return new RichTextTest; }

    RichTextTest();

    void subTestSelected(const std::string& tag) override;
    void onLinkPressed(const std::string& link) override;

private:
    void testCreateNode();
    void testCreateNodeByFile();
    void testEditBox();
    void testFormatHelper();
    /// A text over a layer that shows how much room it has.
    QVRichTextLabelTTF* addLabel(const engine::Point& position, const engine::Size& size,
                                 const engine::Color4& background);

    // Holds the output of the subtests, apart from the menu, so that it can be removed in one
    // call.
    engine::GradientLayer* m_content;
};
