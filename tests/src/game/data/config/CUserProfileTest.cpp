/*
 * Checks what CUserProfile keeps between two starts, how it parses its file and how it stores a
 * password. A second profile object that reads the same folder plays the part of the next start.
 * Paths are global settings, which SetUp() points at a temporary folder before any profile is
 * created.
 */
#include "game/data/config/CUserProfile.h"

#include <gtest/gtest.h>
#include <sys/stat.h>

#include <filesystem>

#include "engine/resource/QVFileUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/TemporaryFolder.h"

namespace {

/// An installation that has never been started.
class CUserProfileTest : public testing::Test {
protected:
    void SetUp() override {
        engine::Files::setWritableFolder(m_folder.path("tav"));
        TAVConfig::WORK_FULLPATH = m_folder.path("tav/vind/");
    }

    static std::string passwordIn(CUserProfile& profile) {
        std::string name, password;
        profile.getUsernamePassword(name, password);
        return password;
    }

    // Googletest creates a new fixture for each test, so no test finds another's profile or key.
    const TemporaryFolder m_folder;
};

}  // namespace

TEST_F(CUserProfileTest, StartsWithDefaults) {
    CUserProfile profile;
    profile.readFromFile();
    EXPECT_EQ(profile.getBgMusic(), 100);
    EXPECT_EQ(profile.getEffectMusic(), 1);
    EXPECT_EQ(profile.getPlayerNameState(), 1);
    EXPECT_EQ(profile.getPlayerID(), 0);
    EXPECT_TRUE(profile.loadTutorial().empty());
    EXPECT_TRUE(profile.shouldNoticeShow());
    // Asking also marks the notice as shown, so the second question in a row gets the opposite
    // answer.
    EXPECT_FALSE(profile.shouldNoticeShow());
}

TEST_F(CUserProfileTest, FindsEverythingAgainAtTheNextStart) {
    CUserProfile profile;
    profile.savePlayerID(10001);
    // The volume is kept as a whole percentage and cut off, not rounded: 55.5 becomes 55.
    profile.saveBgMusic(0.555f);
    profile.saveEffectMusic(false);
    // Written as it is, the newline would start a line that sets "announce", and the zero byte
    // could end the text before "username".
    profile.saveRegion("r1", "第一区\nannounce=7" + std::string(1, '\0'));
    profile.saveKeyValue("username", "ming");
    profile.writeToFile();

    CUserProfile next;
    next.readFromFile();
    EXPECT_EQ(next.getPlayerID(), 10001);
    EXPECT_EQ(next.getBgMusic(), 55);
    EXPECT_EQ(next.getEffectMusic(), 0);
    EXPECT_EQ(next.getRegionCode(), "r1");
    EXPECT_EQ(next.valueForKey("announce"), "") << "a region's name isn't allowed to set other keys";
    EXPECT_EQ(next.valueForKey("username"), "ming") << "nor to end the file";
}

TEST_F(CUserProfileTest, ReadsLinesByTheirFirstEqualsSign) {
    CUserProfile profile;
    profile.parseContent("# a=1\nb=2=3\nword\n\nb2=\nlater=1\nlater=2\n");
    // A second equals sign ends the value, so "b=2=3" gives 2. A word alone becomes a key with an
    // empty value, the last of two equal keys wins, and the keys come out sorted.
    EXPECT_EQ(profile.getContent(), "# User Profile of generate\nb=2\nb2=\nlater=2\nword=\n");
}

TEST_F(CUserProfileTest, OnlyThisInstallationCanReadThePassword) {
    CUserProfile profile;
    engine::LogCapture log;
    profile.saveUsernamePassword("ming", "p=a\nss 密码");
    // The file is read without a call to writeToFile(), so saving a password has to write it at
    // once.
    const std::string file = QVFileUtil::getContentFromSD(profile.filePath);
    EXPECT_NE(file.find("username=ming\n"), std::string::npos);
    EXPECT_EQ((file + profile.toString()).find("密码"), std::string::npos);
    EXPECT_FALSE(log.has("密码"));

    CUserProfile next;
    next.readFromFile();
    EXPECT_EQ(passwordIn(next), "p=a\nss 密码");

    const std::string key = engine::Files::privateFolder() + "profile.key";
    EXPECT_NE(key.find(m_folder.path("tav-")), std::string::npos);
    struct stat status = {};
    ASSERT_EQ(stat(key.c_str(), &status), 0);
    // The mask drops the file type bits; what remains lets only the owner read and write the key.
    EXPECT_EQ(status.st_mode & 0777, 0600u);

    // Without its key the stored password reads as empty instead of failing, and the next save
    // works again.
    std::filesystem::remove(key);
    EXPECT_EQ(passwordIn(next), "");
    next.saveUsernamePassword("ming", "new");
    EXPECT_EQ(passwordIn(next), "new");
}

TEST_F(CUserProfileTest, ReadsPasswordsOfOlderVersions) {
    CUserProfile profile;
    profile.parseContent("password=secret\n");
    EXPECT_EQ(passwordIn(profile), "secret");
    // A password that merely begins like a sealed one is returned whole.
    profile.parseContent("password=sealed:12\n");
    EXPECT_EQ(passwordIn(profile), "sealed:12");
}

TEST_F(CUserProfileTest, ShowsTheAnnouncementAgainAfterAWhile) {
    TAVConfig::NOTICE_INTERVAL = 300;
    EXPECT_FALSE(CUserProfile::isNoticeDue(1200, 1450));
    // Exactly 300 after the last notice is already due, while 250 is not.
    EXPECT_TRUE(CUserProfile::isNoticeDue(1200, 1500));
    // The clock starts again with the hour, so a smaller number means that the hour has turned:
    // 2400 up to its end and 300 more.
    EXPECT_TRUE(CUserProfile::isNoticeDue(1200, 300)) << "in the next hour";
    EXPECT_TRUE(CUserProfile::isNoticeDue(0, 5)) << "never shown";
}
