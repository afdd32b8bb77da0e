/*
 * Sets up the test helper, the resources, the sample items and an offline network when the scene
 * is made. The base class constructor, TestMenu's, has already run by then.
 */
#include "devtools/navigator/TestScene.h"

#include "devtools/TestHelper.h"
#include "devtools/screen/SampleItems.h"
#include "game/TAVSetup.h"
#include "game/net/TAVNetwork.h"
#include "platform/engine/base/Log.h"

using engine::log;

TestScene* TestScene::create() {
    return engine::createWithInit<TestScene>();
}

TestScene::TestScene() {
    log("Setting up the test data");
    log("Setup TestHelper");
    TestHelper::instance();
    log("Setup ResReader");
    TAVSetup::setupResReader();
    log("Setting up the test data - END!! ");
    TAVSetup::setupResource();
    SampleItems::define();
    TAVNetwork::instance()->goOffline();
}
