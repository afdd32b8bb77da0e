#pragma once

#include <string>

#include "platform/engine/base/Color.h"

/// The fonts, colours and fixed pictures that all views share.
class CStyle {
public:
    static CStyle* instance();

    static const engine::Color4 BLACK;
    static const engine::Color4 WHITE;
    static const engine::Color4 GRAY;
    static const engine::Color4 BLUE;
    static const engine::Color4 GREEN;
    static const engine::Color4 RED;
    static const engine::Color4 YELLOW;
    static const engine::Color4 MAGENTA;
    static const engine::Color4 COLOR_TRANSPARENT;

    // The colour of dark texts, and of the outlines around light texts
    static constexpr engine::Color3 INK{48, 18, 5};
    static constexpr float OUTLINE_WIDTH = 2;

    /// A button's pictures: at rest and while it is pressed.
    using ButtonPictures = std::string[2];

    float fontSizes[4] = {13, 16, 25, 30};
    std::string fontName;
    ButtonPictures closeFullButton;
    ButtonPictures button1;
    ButtonPictures button2;
    ButtonPictures button4;
    ButtonPictures conversationButton;
    ButtonPictures conversationInvalidButton;
    ButtonPictures list6Button;
    std::string inputBackground;
    std::string battleIcon;
    std::string shopIcon;
    std::string chatIcon;
    std::string questSign2Icon;
    std::string questSign0Icon;
    std::string questSign4Icon;
    std::string questSign5Icon;

private:
    CStyle();
    void setupButtonPath();
    void setupIconPath();
};
