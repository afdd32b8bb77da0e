/*
 * Makes a sprite view for each place in a table, and draws a green cross at the same places on
 * each visit.
 */
#include "devtools/scene/SpriteImageViewTestLayer.h"

#include "devtools/scene/SampleLook.h"
#include "engine/graphics/QVCamera.h"
#include "engine/util/QVDrawUtil.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Draw.h"

namespace {

// The index is the type: the third place, {100, 430}, shows type 2. A new place therefore needs a
// matching value in QVSpriteImageView::Type.
constexpr engine::Point kPlaces[] = {{100, 600}, {340, 600}, {100, 430}, {340, 430}, {100, 260}};  // by type

}  // namespace

SpriteImageViewTestLayer::SpriteImageViewTestLayer() {
    const QVIcon look = SampleLook::create();
    engine::log("SpriteImageView test begin");
    int32_t type = 0;
    for (const engine::Point& place : kPlaces) {
        QVSpriteImageView* view = QVSpriteImageView::create();
        view->setSpriteType(static_cast<QVSpriteImageView::Type>(type++));
        view->setWithIcon(look);
        view->setPosition(place);
        addChild(view);
    }
}

void SpriteImageViewTestLayer::visit() {
    constexpr float kHalfSize = 64;
    // Draws the children first, so that the crosses lie over them.
    Layer::visit();
    engine::Draw::setColor(engine::Color4(0, 255, 0));
    // Taken by value, as GLToWorld converts the coordinates in place and the table is constant.
    for (engine::Point place : kPlaces) {
        QVCamera::instance()->GLToWorld(place.x, place.y);
        QVDrawUtil::drawCross(place.x, place.y, kHalfSize);
    }
}
