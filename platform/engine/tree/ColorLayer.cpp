/*
 * Fills a rectangle with one colour, which setFill splits into the node's colour and opacity and
 * draw puts together again, so later changes to either show in the next drawing.
 */
#include "platform/engine/tree/ColorLayer.h"

#include "platform/engine/draw/Draw.h"
#include "platform/engine/tree/Director.h"

namespace engine {

ColorLayer* ColorLayer::create(const Color4& color, float width, float height) {
    ColorLayer* layer = createWithInit<ColorLayer>();
    layer->setFill(color);
    layer->setContentSize({width, height});
    return layer;
}

ColorLayer* ColorLayer::create(const Color4& color) {
    // Read once, at creation; while the director has no window this is 480 by 800.
    const Size window = Director::instance()->windowSize();
    return create(color, window.width, window.height);
}

ColorLayer::ColorLayer() {
    setFill({0, 0, 0, 0});
}

void ColorLayer::setFill(const Color4& color) {
    setColor({color.r, color.g, color.b});
    setOpacity(color.a);
}

void ColorLayer::draw() {
    const Size size = contentSize();
    Draw::solidRect({}, {size.width, size.height}, Color4F(Color4(color(), opacity())));
}

}  // namespace engine
