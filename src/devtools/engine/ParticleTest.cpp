/*
 * Shows particle emitters chosen from a scrolling menu. Snow is set up in code, the others are
 * read from layout files by readEmitter(). Single emitters go through place(), which swaps the one
 * in m_emitter for the new one. The moving fires are the exception: they are added directly and
 * remove themselves.
 */
#include "devtools/engine/ParticleTest.h"

#include "game/view/Layouts.h"
#include "game/view/widget/Menus.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemLabel.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/particle/ParticleNode.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"

using engine::Label;
using engine::log;

namespace {

// The menu is added with the default order, so emitters with this one are drawn over it.
constexpr int kInFrontOfTheMenu = 10;

// Returns null, after logging the full path, if the layout can't be read. Callers have to check.
// For "ParticleFire" the path is test/gui/Published-iOS/ParticleFire.paneli.
engine::Node* readEmitter(const std::string& layout) {
    const std::string file = "test/gui/Published-iOS/" + layout + ".paneli";
    engine::Node* emitter = Layouts::getSimplePanelNode(file);
    if (!emitter) log("emitter not found [%s]", file.c_str());
    return emitter;
}

}  // namespace

ParticleTest::ParticleTest() {
    Label* title = Label::create("ParticleTest", "Arial", 24);
    title->setPosition(240, 750);
    addChild(title);
    showMenu({
        {"Snow", [this] { showSnow(); }},
        {"Star",
         [this] {
             log("Doing Star Emitter");
             showLayout("ParticleFlower", 240, 800);
         }},
        {"Fire", [this] { showLayout("ParticleFire", 240, 100); }},
        {"MovingFire", [this] { showMovingFire(); }},
        {"Radius", [this] { showLayout("ParticleRadTest", 240, 400); }},
        {"Firework", [this] { showLayout("ParticleFirework", 240, 650); }},
    });
}

// Builds its own menu of text labels instead of using createTestMenu(), and puts it into a scroll
// view of 480 by 800.
void ParticleTest::showMenu(const std::vector<SubTest>& emitters) {
    engine::Menu* menu = engine::Menu::create();
    for (const SubTest& emitter : emitters) {
        log("Adding Test %s", emitter.entry.c_str());
        menu->addChild(engine::MenuItemLabel::create(Label::create(emitter.entry, "Arial", 20), this,
                                                     [emitter](engine::Object*) {
                                                         log("testName=%s", emitter.entry.c_str());
                                                         emitter.run();
                                                     }));
    }
    // Has to follow the loop, as it arranges the labels that are in the menu by then.
    menu->alignVertically();
    engine::ScrollView* view = Menus::createScrollView({480, 800});
    view->setPosition(0, 0);
    view->addChild(menu);
    addChild(view);
}

// Changes the engine's ready-made snow: flakes live 5 seconds, give or take 1, and start at the
// middle of the window's upper edge.
void ParticleTest::showSnow() {
    constexpr float kLife = 5;
    const engine::Size window = engine::Director::instance()->windowSize();
    auto* snow = engine::ParticleNode::createSnow();
    snow->setLife(kLife, 1);
    snow->setGravity({0, -10});
    snow->setSpeed(130, 30);
    snow->setStartColor({0.9F, 0.9F, 0.9F, 0.9F}, {0, 0, 0, 0.1F});
    // Emits as many flakes a second as keep the total in the air. With a total of 500, say, 500 /
    // 5 = 100 a second would replace those that die.
    snow->setEmissionRate(static_cast<float>(snow->totalCount()) / kLife);
    snow->setTexture(engine::TextureCache::instance()->load("test/particle/snow.png"));
    place(snow, {window.width / 2, window.height});
}

/// Four balls of fire, which fly from one point to different points on the left edge.
void ParticleTest::showMovingFire() {
    constexpr engine::Point kStart{430, 500};
    // Only the height of the target differs. The first ball flies level from (430, 500) to (30,
    // 500), the last one drops to (30, 200).
    for (const float end : {500, 400, 300, 200}) {
        engine::Node* fire = readEmitter("ParticleTest");
        // The same layout is read for each ball, so the first failure ends the whole test.
        if (!fire) return;
        fire->setPosition(kStart);
        addChild(fire, kInFrontOfTheMenu);
        // The balls are not kept in m_emitter, so place() never clears them away. RemoveSelf does
        // it after the flight of one second. An emitter shown earlier stays on the screen
        // meanwhile.
        fire->runAction(
            engine::Sequence::create({engine::MoveTo::create(1, {30, end}), engine::RemoveSelf::create()}));
    }
}

// If the layout is missing, place() isn't called and the previous emitter stays.
void ParticleTest::showLayout(const char* layout, float x, float y) {
    if (engine::Node* emitter = readEmitter(layout)) place(emitter, {x, y});
}

void ParticleTest::place(engine::Node* emitter, const engine::Point& position) {
    // The old emitter must go before m_emitter is overwritten, as nothing else here remembers it.
    if (m_emitter) m_emitter->removeFromParent();
    m_emitter = emitter;
    emitter->setPosition(position);
    addChild(emitter, kInFrontOfTheMenu);
}
