#include "platform/engine/phone/JavaSide.h"

#include <gtest/gtest.h>

#include "platform/engine/base/Files.h"
#include "platform/engine/phone/Jni.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

constexpr const char* kHelper = "com.tav.TAVHelper";
constexpr const char* kGivesText = "()Ljava/lang/String;";

std::string ask(const char* method, const char* signature, Jni::Arguments arguments = {}) {
    StaticMethod found;
    EXPECT_TRUE(Jni::find(kHelper, method, signature, found)) << method;
    return Jni::toText(Jni::callObject(found, arguments));
}

/// A phone with its own folder for the package and the game's files.
class JavaSideTest : public testing::Test {
protected:
    void SetUp() override {
        ASSERT_TRUE(JavaSide::start());
        JavaSide::resetAnswers();
        Files::setPackageRoot(m_folder.path());
        Files::setWritableFolder(m_folder.path());
    }

    const TemporaryFolder m_folder;
};

}  // namespace

TEST_F(JavaSideTest, FindsLayoutFilesOfThePackage) {
    m_folder.write("game/gui/cells/cellItemList.paneli", "<layout/>");
    StaticMethod build;
    Jni::find(kHelper, "initPanelFilePathMap", "()V", build);
    Jni::callVoid(build);

    const char* signature = "(Ljava/lang/String;)Ljava/lang/String;";
    EXPECT_EQ(ask("getPanelFilePath", signature, {"cellItemList.paneli"}),
              "game/gui/cells/cellItemList.paneli");
    EXPECT_EQ(ask("getPanelFilePath", signature, {"nobody.paneli"}), "");
}

TEST_F(JavaSideTest, TellsTheRealStorageUnlessAFileSaysOtherwise) {
    StaticMethod freeSpace;
    Jni::find(kHelper, "getFreeSpace", "()J", freeSpace);
    EXPECT_EQ(ask("getSdCardRoot", kGivesText) + "/", m_folder.path());
    EXPECT_GT(Jni::callLong(freeSpace), 0);

    EXPECT_TRUE(JavaSide::loadAnswers(m_folder.write(
        "answers", "# a small old phone\ngetFreeSpace = 5000000000\ngetSdCardRoot = /mnt/卡/\n")));
    EXPECT_EQ(ask("getSdCardRoot", kGivesText), "/mnt/卡");
    EXPECT_EQ(Jni::callLong(freeSpace), 5000000000);
    EXPECT_FALSE(JavaSide::loadAnswers(m_folder.path("nothing")));
}

TEST_F(JavaSideTest, EndsTheGameWhenAsked) {
    TestDriver::start();
    StaticMethod exitApp;
    Jni::find(kHelper, "exitApp", "()V", exitApp);
    Jni::callVoid(exitApp);
    EXPECT_FALSE(Director::instance()->hasEnded());
    TestDriver::frame();
    EXPECT_TRUE(Director::instance()->hasEnded());
}
