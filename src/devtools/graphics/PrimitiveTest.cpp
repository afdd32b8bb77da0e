/*
 * Draws a few shapes by hand in each frame. The line width, point size and colour stay set until
 * they are changed, so a shape without a colour of its own takes the last one set before it.
 */
#include "devtools/graphics/PrimitiveTest.h"

#include <GLES2/gl2.h>

#include "engine/util/QVDrawUtil.h"
#include "engine/util/VisibleRect.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Draw.h"

using engine::Draw;

namespace {

void logGlError(int line) {
    if (const GLenum error = glGetError())
        engine::log("OpenGL error 0x%04X in %s %s %d\n", error, "src/test/graphicsTest/PrimitiveTest", "draw",
                    line);
}

}  // namespace

void PrimitiveTest::draw() {
    // glGetError() tells of earlier calls, so an error logged here was there before this frame's
    // shapes are drawn.
    logGlError(__LINE__);

    Draw::setLineWidth(2);
    Draw::setColor(CStyle::GREEN);
    Draw::circle(VisibleRect::center(), 50, 16);
    Draw::setColor(CStyle::YELLOW);
    Draw::rect({200, 50}, {300, 360});
    Draw::solidRect({0, 50}, {100, 100}, {0.5F, 0.5F, 1, 0.5F});
    Draw::setPointSize(5);
    Draw::setColor(CStyle::RED);
    Draw::point(VisibleRect::center());
    QVDrawUtil::drawSolidCircle(100, 100, 100, 30, {1, 1, 1, 1});
}
