/*
 * Builds the one style object that the game shares: the constructor takes the font name from the
 * engine and assembles the picture paths as plain strings. No file is opened here, so a misspelt
 * name isn't noticed at this point. The colours are constants of the class and need no object.
 */
#include "game/data/style/CStyle.h"

#include "platform/engine/text/Label.h"

using engine::Color4;

const Color4 CStyle::BLACK{0, 0, 0, 255};
const Color4 CStyle::WHITE{255, 255, 255, 255};
const Color4 CStyle::GRAY{128, 128, 128, 255};
const Color4 CStyle::BLUE{0, 0, 255, 255};
const Color4 CStyle::GREEN{0, 255, 0, 255};
const Color4 CStyle::RED{255, 0, 0, 255};
const Color4 CStyle::YELLOW{255, 255, 0, 255};
const Color4 CStyle::MAGENTA{255, 0, 255, 255};
const Color4 CStyle::COLOR_TRANSPARENT{0, 0, 0, 0};

// The object is made at the first call and lives in static storage, so callers must not delete it.
CStyle* CStyle::instance() {
    static CStyle style;
    return &style;
}

CStyle::CStyle() : fontName(engine::kGameFont) {
    setupButtonPath();
    setupIconPath();
    inputBackground = "game/gui/panelResources/login/input.png";
}

void CStyle::setupButtonPath() {
    // Files count from 1, the array from 0: "but_1_" gives but_1_1.png at index 0 and but_1_2.png
    // at index 1. Nothing is put between name and number, so a name brings its own underscore if
    // the file has one.
    const auto setPair = [](ButtonPictures& button, const std::string& name) {
        for (int i = 0; i < 2; ++i) {
            button[i] = "game/gui/panelResources/button/" + name + std::to_string(i + 1) + ".png";
        }
    };
    setPair(closeFullButton, "but_close_full");
    setPair(button1, "but_1_");
    setPair(button2, "but_2_");
    setPair(button4, "but_4_");
    setPair(conversationButton, "but_conversations");
    setPair(conversationInvalidButton, "but_conversations_invalid");
    setPair(list6Button, "but_list6_a_");
}

void CStyle::setupIconPath() {
    const std::string folder = "game/gui/panelResources/icon/";
    battleIcon = folder + "icon_battle.png";
    shopIcon = folder + "icon_shop.png";
    chatIcon = folder + "icon_chat.png";
    questSign2Icon = folder + "icon_quest_sign2.png";
    questSign0Icon = folder + "icon_quest_sign0.png";
    questSign4Icon = folder + "icon_quest_sign4.png";
    questSign5Icon = folder + "icon_quest_sign5.png";
}
