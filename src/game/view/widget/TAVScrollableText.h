#pragma once

#include <string>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"

/// A text of any length that can be scrolled. The text is as wide as its window, and begins at the top.
class TAVScrollableText : public engine::ScrollView {
public:
    static TAVScrollableText* create();
    bool init() override;

    void setString(const char* text);
    void setFontSize(float size);
    void setFontColor(const engine::Color3& color);
    void setHorizontalAlignment(engine::HAlign alignment);

    void setContentSize(const engine::Size& size) override;  ///< The window's size.
    void updateTextPosition();                               ///< Back to the top of the text.

private:
    engine::Ref<engine::Label> m_label;
};
