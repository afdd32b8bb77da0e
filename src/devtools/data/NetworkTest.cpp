/*
 * Leaves all the work to a single layer, which it adds as a child.
 */
#include "devtools/data/NetworkTest.h"

#include "devtools/data/NetworTestkLayer.h"

NetworkTest::NetworkTest() {
    addChild(engine::autoreleased(new NetworTestkLayer));
}
