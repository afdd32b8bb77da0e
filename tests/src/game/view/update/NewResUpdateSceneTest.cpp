/*
 * Runs the update of a new player from the first check to the title, against services that fail at
 * chosen moments. The first run meets a dead server and then a download that stalls; the second
 * begins with a new scene in the same phone folder and must go on from the part already there.
 * Database, reader and package root are shared by the whole process, so they are put back at the
 * end.
 */
#include "game/view/update/NewResUpdateScene.h"

#include <gtest/gtest.h>

#include "engine/resource/QVResourceReader.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/update/TAVHttpClient.h"
#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/phone/JavaSide.h"
#include "services/Services.h"
#include "tests/PackedWorld.h"
#include "tests/support/PhoneFolder.h"
#include "tests/support/Screen.h"

using engine::Director;

namespace {

void start() {
    Director::instance()->reset();  // ends the game before
    Director::instance()->runFirstScene(engine::adopt(new NewResUpdateScene));
    engine::TestDriver::frame();
}

}  // namespace

/// The whole of the packed world, for a new player who closes the game half way.
TEST(NewResUpdateScene, GoesOnWhereThePlayerHasLeft) {
    engine::TestDriver::start();
    ASSERT_TRUE(engine::JavaSide::start());
    engine::Files::setPackageRoot(packedWorld() / "package");
    const PhoneFolder phone;
    services::Services services({.world = packedWorld()});
    TAVConfig::CHECK_RES_URL = services.checkResUrl();
    // The client is set up only after the address of the services is in the config.
    TAVHttpClient::instance()->setupURL();

    // The trouble hits one request, so the retry below gets a proper answer.
    services.order(services::Trouble::hungUp(), "/res/check");
    start();
    Screen::waitFor("连接服务器超时");
    Screen::picture("update-1-no-server");
    Screen::press("重试");
    Screen::waitFor("有新内容需要更新");
    Screen::picture("update-2-question");
    // The download stops after 2,000,000 bytes. Divided by 1,048,576 that is 1.907, which the
    // screen shows as 1.91.
    services.order(services::Trouble::stalled(2'000'000), "/patch/");
    Screen::press("更新");
    Screen::waitForPart("1.91/");
    Screen::picture("update-3-download");
    // These are 61 frames of one second each, so more than a minute passes without a byte.
    engine::TestDriver::frames(61, 1);
    EXPECT_TRUE(Screen::foremost<PanelnetLoading>()) << "however long it takes";

    // The capture begins after the first run, so a download from byte 0 in the log could only come
    // from the second.
    const engine::LogCapture log;
    start();
    Screen::waitFor("有新内容需要更新");
    Screen::press("更新");
    Screen::waitUntil([] { return !dynamic_cast<NewResUpdateScene*>(Director::instance()->runningScene()); },
                      "the title");
    EXPECT_FALSE(log.has("Downloading: i=0 read=0"));
    EXPECT_TRUE(TAVGameDB::instance()->isOpenned());
    size_t length = 0;
    EXPECT_TRUE(QVResourceReader::instance()->read("map/event/npc.dat", length));

    TAVGameDB::instance()->closeDB();
    QVResourceReader::instance()->ToPlainFileMode();
    engine::Files::setPackageRoot(".");
}
