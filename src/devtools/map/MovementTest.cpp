/*
 * Only adds a MoveTestLayer, which does the work.
 */
#include "devtools/map/MovementTest.h"

#include "devtools/map/MoveTestLayer.h"

MovementTest::MovementTest() {
    addChild(engine::autoreleased(new MoveTestLayer));
}
