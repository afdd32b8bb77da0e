/*
 * Offers a vertical menu built from a table, in which each row pairs a label with the function
 * that its item runs.
 */
#include "devtools/data/AudioTest.h"

#include "engine/sound/QVAudioHelper.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemLabel.h"
#include "platform/engine/text/Label.h"

namespace {

void playMusic(bool loop) {
    QVAudioHelper::playBackgroundMusic("test/music.mp3", loop);
}

// The lambdas capture nothing, so they convert to plain function pointers and the table can be a
// constant.
constexpr struct {
    const char* label;
    void (*run)();
} kItems[] = {
    {"Music (Loop)", [] { playMusic(true); }},
    {"Music (Not loop)", [] { playMusic(false); }},
    {"Stop Music", [] { QVAudioHelper::stopBackgroundMusic(); }},
    {"Sound Effect", [] { QVAudioHelper::playSoundEffect("test/soundEffect.wav"); }},
};

}  // namespace

AudioTest::AudioTest() {
    constexpr float kGap = 30;
    engine::Menu* menu = engine::Menu::create();
    // The callbacks keep a reference to their row. That works because the table lives as long as
    // the program; a local table would be gone at the first press.
    for (const auto& item : kItems)
        menu->addChild(engine::MenuItemLabel::create(createMenuLabel(item.label), this,
                                                     [&item](engine::Object*) { item.run(); }));
    menu->alignVertically(kGap);
    engine::Layer* layer = engine::Layer::create();
    layer->setTouchEnabled(true);
    layer->addChild(menu);
    addChild(layer);
}
