/*
 * Draws the battle layout: the touch areas, the field around them, a mark at each render position
 * and the area last touched. The layer reads the places from TAVBattleLayout on each draw and
 * keeps only the selected position, which a touch or a moving finger changes.
 */
#include "devtools/battle/BattleLayoutTest.h"

#include "engine/util/QVConfigManager.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "platform/engine/draw/Draw.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/text/Label.h"

using engine::Draw;

namespace {

const engine::Color4 kWhite{255, 255, 255, 255}, kYellow{255, 255, 0, 255}, kRed{255, 0, 0, 255},
    kOrange{255, 150, 0, 255};
constexpr float kThin = 2, kThick = 5;

// Draw::rect takes two opposite corners, not a size. An area at (10, 20) of 30 by 40 is passed as
// (10, 20) and (40, 60).
void outline(const engine::Rect& area) {
    Draw::rect(area.origin, {area.maxX(), area.maxY()});
}

/// From the lowest position on the left to the uppermost one on the right.
void outlineField() {
    constexpr int kLowerLeft = 8, kUpperRight = 11;
    const TAVBattleLayout* layout = TAVBattleLayout::instance();
    const engine::Rect& last = *layout->getTouchArea(kUpperRight);
    Draw::rect(layout->getTouchArea(kLowerLeft)->origin, {last.maxX(), last.maxY()});
}

}  // namespace

BattleLayoutTest::BattleLayoutTest() {
    // The setting is chosen before the layer is made, because init reads the render positions once
    // and does not move its labels later.
    TAVBattleLayout::instance()->resetSetting(TAVBattleLayoutSetting::Scale100);
    addChild(BattleLayoutTestLayer::create());
}

bool BattleLayoutTestLayer::init() {
    constexpr float kAboveTheFeet = 20;
    if (!Layer::init()) return false;
    setTouchEnabled(true);
    const QVConfigManager* config = QVConfigManager::instance();
    for (int pos = 0; pos < TAVBattle::POSITIONS; pos++) {
        auto* number = engine::Label::create(std::to_string(pos), config->getFontName(),
                                             static_cast<float>(config->getFontSize()));
        number->setPosition(*TAVBattleLayout::instance()->getRenderPosition(pos) +
                            engine::Point(0, kAboveTheFeet));
        addChild(number);
    }
    return true;
}

// Width and colour hold for the calls that follow, so each group sets its own first. The selected
// area comes last, to lie over its white outline.
void BattleLayoutTestLayer::draw() {
    const TAVBattleLayout* layout = TAVBattleLayout::instance();
    Draw::setLineWidth(kThin);
    Draw::setColor(kWhite);
    for (int pos = 0; pos < TAVBattle::POSITIONS; pos++) outline(*layout->getTouchArea(pos));
    Draw::setColor(kYellow);
    outlineField();
    // A box of 1 by 1 drawn with the thick line shows as a dot at the render position.
    Draw::setLineWidth(kThick);
    Draw::setColor(kRed);
    for (int pos = 0; pos < TAVBattle::POSITIONS; pos++)
        outline({*layout->getRenderPosition(pos), engine::Size(1, 1)});
    // A negative value, such as the initial -1, means that there is no area to highlight.
    if (m_selected < 0) return;
    Draw::setLineWidth(kThin);
    Draw::setColor(kOrange);
    outline(*layout->getTouchArea(m_selected));
}

bool BattleLayoutTestLayer::onTouchBegan(engine::Touch* touch) {
    select(touch->location());
    return true;
}

void BattleLayoutTestLayer::onTouchMoved(engine::Touch* touch) {
    select(touch->location());
}

void BattleLayoutTestLayer::select(const engine::Point& point) {
    m_selected = TAVBattleLayout::instance()->getBattlePositionByScreenPosition(point.x, point.y);
}
