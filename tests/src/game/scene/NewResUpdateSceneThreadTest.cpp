/*
 * Runs the update scene of the game against a real local server and a phone folder of its own.
 * Server builds three versions of the resources, the patches between them and a full package, and
 * can be told to spoil the next answers. ResourceUpdate points the client at it; a test then
 * installs a version, calls start, waits for texts, presses buttons and ends with expectNewest.
 * The table of bad turns at the end sends one shared test through failures of the network, the
 * archives and the disk, each followed by a successful retry.
 */
#include "game/scene/NewResUpdateScene.h"

#include <gmock/gmock.h>

#include "engine/resource/QVResourcePatcher.h"
#include "game/config/TAVConfig.h"
#include "game/scene/TAVFullResScene.h"
#include "game/update/TAVHttpClient.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/phone/JavaSide.h"
#include "services/Services.h"
#include "tests/support/PhoneFolder.h"
#include "tests/support/Screen.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/WireBytes.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Updates.h"

using engine::Director;
using engine::JavaSide;
using engine::TestDriver;
using services::Trouble;

namespace {

constexpr int kNewest = 3;

/// An HTTP page as the servers send it.
Trouble page(const std::string& status, const std::string& body) {
    // The length is taken from the body given here, so even a shortened body arrives as a complete
    // answer.
    return Trouble::replaced("HTTP/1.1 " + status + "\r\nContent-Length: " + std::to_string(body.size()) +
                             "\r\nConnection: close\r\n\r\n" + body);
}

/// What the check answers when it names one archive.
Trouble checkReply(int code, const std::string& address, const std::string& archive) {
    // The fields carry no names, so their order and widths must be what the client reads. Code,
    // address and archive vary between tests; the rest stays the same.
    return page("200 OK", WireBytes()
                              .i16(code)
                              .text("服务器的话")
                              .i32(kNewest)
                              .text(address)
                              .text("http://127.0.0.1/client")
                              .i16(1)
                              .text(archive)
                              .text("")
                              .string());
}

// Without an option to overwrite, this throws when a file is already at the target.
void copy(const std::string& from, const std::string& to) {
    std::filesystem::copy(from, to, std::filesystem::copy_options::recursive);
}

/// Has version 3 of the resources, and all that leads there.
class Server {
public:
    // The order matters: the folders come before the patches written into them, the versions go
    // upwards because each patch needs the one before, and the services start last, when the world
    // they get is complete.
    Server() {
        std::filesystem::create_directories(m_folder.path("world/patches"));
        std::filesystem::create_directories(m_folder.path("world/package"));
        for (int version = 1; version <= kNewest; ++version) packVersion(version);
        copy(folderOf(kNewest), m_folder.path("world/res"));
        pack::writeFullPackage(folderOf(kNewest), m_folder.path("world/package/res_c_3.zip"));
        // The target is made absolute because a relative one would be looked up from the folder of
        // the link and not from the working directory.
        std::filesystem::create_directory_symlink(std::filesystem::absolute("resources/game"),
                                                  m_folder.path("world/package/game"));
        m_services = std::make_unique<services::Services>(
            services::Services::Settings{.world = m_folder.path("world")});
    }

    std::string folderOf(int version) const { return m_folder.path("version" + std::to_string(version)); }
    std::string package() const { return m_folder.path("world/package"); }  ///< Layouts, but no pictures.
    std::string patch(const std::string& name) const { return m_folder.read("world/patches/" + name); }

    std::string checkUrl() const { return m_services->checkResUrl(); }
    std::string patchUrl() const {
        return "http://127.0.0.1:" + std::to_string(m_services->webPort()) + "/patch";
    }
    void spoilCheck(const Trouble& trouble) { m_services->order(trouble, "/res/check"); }
    // With times left at 1 the next download is spoiled and the one after it is served normally,
    // which is what a retry needs.
    void spoilDownload(const Trouble& trouble, int times = 1) {
        m_services->order(trouble, "/patch/", times);
    }

private:
    // Version 2, for example, gets a story ending in 2, a file "only2", its own table.db and the
    // patch res_p_1_2.zip. The "only" file belongs to one version, so a patch has to add one and
    // remove another.
    void packVersion(int version) const {
        const std::string number = std::to_string(version), before = std::to_string(version - 1);
        const std::string folder = "version" + number + "/";
        m_folder.write(folder + "map/story.txt", "A story that goes on for long enough, part " + number);
        m_folder.write(folder + "only" + number, number);
        m_folder.write(folder + "table.db", "tables of version " + number);
        // Sealed before the patch is written, so that the patch leads to the sealed folder.
        // Version 1 has nothing before it and gets no patch.
        pack::sealResources(m_folder.path(folder), version);
        if (version == 1) return;
        pack::writePatch(folderOf(version - 1), folderOf(version),
                         m_folder.path("world/patches/res_p_" + before + "_" + number + ".zip"));
    }

    // Declared before the services, and so destroyed after them: their world must not vanish while
    // they run.
    const TemporaryFolder m_folder;
    std::unique_ptr<services::Services> m_services;
};

// Made at the first call and shared by the tests of this process, so the versions are packed once.
// Trouble that a test orders but doesn't use up would reach the next one.
Server& server() {
    static Server server;
    return server;
}

/// A phone that gets its resources from the server.
class ResourceUpdate : public testing::Test {
protected:
    static void SetUpTestSuite() { ASSERT_TRUE(JavaSide::start()); }

    // Points the client at the server's package and check address. The destructor puts the package
    // root back, as it outlives the test.
    ResourceUpdate() {
        TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        engine::Files::setPackageRoot(server().package());
        TAVConfig::CHECK_RES_URL = server().checkUrl();
        TAVHttpClient::instance()->setupURL();
    }
    ~ResourceUpdate() override {
        Director::instance()->reset();
        engine::Files::setPackageRoot(".");
    }

    // Makes a phone that has finished installing this version: the database that the game opens is
    // a copy of table.db. The files must not be there yet, or the copy throws.
    void install(int version) const {
        copy(server().folderOf(version), m_phone.path("res"));
        copy(m_phone.path("res/table.db"), m_phone.path("res/table_read.db"));
    }

    // Can be called several times in a test, like starting the application again: the version is
    // read afresh and the old scenes are dropped before the first scene runs.
    template <class Scene = NewResUpdateScene>
    static void start() {
        TAVConfig::refreshResVersion();
        Director::instance()->reset();
        Director::instance()->runFirstScene(engine::adopt(new Scene));
        TestDriver::frame();
    }

    // True for whatever is not the update scene, also when no scene runs at all. It says that the
    // update scene has gone, not which scene came after it.
    static bool isOver() { return !dynamic_cast<NewResUpdateScene*>(Director::instance()->runningScene()); }
    static void waitForTitle() { Screen::waitUntil(isOver, "the title"); }

    // Looks at the version number, the files as a whole, one file that changes with each version,
    // and the database that the game opens, since each could be left behind by itself.
    void expectNewest() const {
        EXPECT_EQ(TAVConfig::RES_VERSION, kNewest);
        EXPECT_EQ(QVResourcePatcher::verifyAllResFile(TAVConfig::RES_FULLPATH), 0);
        EXPECT_EQ(m_phone.read("res/map/story.txt"), "A story that goes on for long enough, part 3");
        EXPECT_EQ(m_phone.read("res/table_read.db"), "tables of version 3");
    }

    const PhoneFolder m_phone;
};

}  // namespace

TEST_F(ResourceUpdate, AppliesOnePatchAfterTheOther) {
    install(1);
    start();
    Screen::waitFor("有新内容需要更新");
    EXPECT_TRUE(Screen::shows("当前版本:1  最新版本:3"));
    // The back key must not close the question, or the button pressed next would be gone.
    TestDriver::key(engine::kBackKey);
    Screen::press("更新");
    waitForTitle();
    expectNewest();
    // "only1" exists in version 1 alone, so it shows that patches also delete. The archive has to
    // go once it is applied.
    EXPECT_EQ(m_phone.read("res/only1"), "absent");
    EXPECT_EQ(m_phone.read("patch_zip/res_p_1_2.zip"), "absent");
}

TEST_F(ResourceUpdate, ShowsHowMuchHasComeAndHowFast) {
    install(1);
    start();
    Screen::waitFor("有新内容需要更新");
    auto* scene = dynamic_cast<NewResUpdateScene*>(Director::instance()->runningScene());
    // Moves the clock first, then reports the progress in whole megabytes, and draws with a frame
    // that takes no time. The result is the line up to the unit of speed; if no line break comes
    // before it, rfind gives npos and adding 1 starts at 0.
    const auto textAfter = [&](float seconds, unsigned long total, unsigned long megabytes) {
        TestDriver::frame(seconds);
        scene->onDownload("a.zip", total << 20, megabytes << 20);
        TestDriver::frame(0);
        const std::string texts = Screen::texts();
        const size_t end = texts.find("KB/秒"), start = texts.rfind('\n', end) + 1;
        return texts.substr(start, end - start);
    };
    scene->onDownloadStart("patch_zip/a.zip");
    // The first report only sets the starting point. Counting its 3 MB as speed would show far too
    // much after a resumed download.
    EXPECT_EQ(textAfter(2, 8, 3), "3.00/8.00MB 0") << "an earlier run has brought them";
    // Half a second after the last text, so the 4 MB are not shown yet.
    EXPECT_EQ(textAfter(0.5f, 8, 4), "3.00/8.00MB 0") << "a new text each second";
    // Two seconds have passed since the last text and 2 MB have come: 2048 KB / 2 s = 1024.
    EXPECT_EQ(textAfter(1.5f, 8, 5), "5.00/8.00MB 1024");
    // Another archive starts the measuring anew, so its first megabyte gives no speed either.
    scene->onDownloadStart("patch_zip/b.zip");
    EXPECT_EQ(textAfter(2, 4, 1), "1.00/4.00MB 0");
    EXPECT_TRUE(Screen::shows("下载: b.zip"));
}

TEST_F(ResourceUpdate, OpensTheTitleWhenThereIsNothingToDo) {
    install(kNewest);
    start();
    waitForTitle();
    expectNewest();

    // A disk that was full once: the database that the game opens is missing.
    std::filesystem::resize_file(TAVConfig::DB_FILE_RUNTIME, 0);
    // The version is already the newest, so nothing is downloaded; the start has to fill the
    // emptied database from table.db, which expectNewest then reads.
    start();
    waitForTitle();
    expectNewest();
}

TEST_F(ResourceUpdate, InstallsWhatTheApplicationCarries) {
    const engine::LogCapture log;
    TAVConfig::RES_FULL_VERSION = kNewest;
    start<TAVFullResScene>();
    EXPECT_TRUE(Screen::showsPart("正在解压游戏资源"));
    // isOver asks just for the update scene, so it could already hold while the unpacking scene
    // runs. Waiting for this text first makes sure that the update scene has been reached.
    Screen::waitFor("正在检查更新...");
    waitForTitle();
    expectNewest();
    EXPECT_FALSE(log.has("Download Resource")) << "the package was whole";
}

// Goes through the codes of the check and the buttons they offer. An answer may end the game, open
// a page in the browser, or carry on with the update.
TEST_F(ResourceUpdate, DoesWhatThePlayerAndTheServerDecide) {
    enum Effect { Ends, OpensPage, Updates };
    struct Case {
        int code;
        const char* button;
        Effect effect;
    };
    const Case cases[] = {
        {1, "不更新", Ends},       {-101, "确定", Ends},      {-100, "确定", OpensPage},
        {-102, "下载", OpensPage}, {-102, "不下载", Updates}, {-7, "退出", Ends},
    };
    for (const Case& test : cases) {
        server().spoilCheck(checkReply(test.code, server().patchUrl(), "res_c_3.zip"));
        // Otherwise a page opened in an earlier case would count for this one.
        JavaSide::forgetCalls();
        start();
        Screen::waitFor(test.button);
        // The server's own words appear for -100, -101 and -102, but not for 1 and -7.
        EXPECT_EQ(Screen::shows("服务器的话"), test.code < -99) << test.code;
        Screen::press(test.button);
        // The update still has to download and install, while the other effects are checked right
        // after the press.
        if (test.effect == Updates) waitForTitle();
        EXPECT_EQ(Director::instance()->hasEnded(), test.effect == Ends) << test.code;
        const bool opensPage = testing::Matches(
            testing::Contains("TAVHelper.openURL(http://127.0.0.1/client)"))(JavaSide::calls());
        EXPECT_EQ(opensPage, test.effect == OpensPage) << test.code;
    }
}

namespace {

/// Something that goes wrong, what the player reads then, and what is pressed for the next try.
struct BadTurn {
    using Happening = std::function<void(const TemporaryFolder& phone)>;

    const char* name;
    // Runs after version 1 is installed and before the scene starts, so it can spoil the server's
    // answers or the phone's files.
    Happening happen;
    const char* message;
    const char* again;
    // Does nothing by default, which suits trouble that is used up by itself or that a fresh
    // download repairs.
    Happening help = [](auto&) {};  ///< What the player does before that.
};

class BadTurnOfAnUpdate : public ResourceUpdate, public testing::WithParamInterface<BadTurn> {
protected:
    static constexpr const char* kQuestion = "有新内容需要更新";
};

}  // namespace

// Follows one row of the table: the trouble happens, its message appears and survives the back
// key, and the retry ends with the newest version.
TEST_P(BadTurnOfAnUpdate, IsToldAndTheNextTryWorks) {
    const BadTurn& turn = GetParam();
    install(1);
    turn.happen(m_phone);
    start();
    // Trouble with the check shows before the question, trouble with the download after it. Either
    // may come first here, and the update is pressed only if the message isn't there yet.
    Screen::waitUntil([&] { return Screen::showsPart(turn.message) || Screen::shows(kQuestion); },
                      "an answer");
    if (!Screen::showsPart(turn.message)) Screen::press("更新");
    Screen::waitForPart(turn.message);
    TestDriver::key(engine::kBackKey);
    // Gives the scene time to act on the key, so that a message closed by it would be noticed.
    TestDriver::frames(2);
    ASSERT_TRUE(Screen::showsPart(turn.message)) << "the back key has closed the question";

    // Comes before the button, because a lasting obstacle such as a full disk would stop the next
    // try too.
    turn.help(m_phone);
    Screen::press(turn.again);
    // After the retry the player may be asked again or go straight on, depending on where the
    // trouble was.
    Screen::waitUntil([] { return isOver() || Screen::shows(kQuestion); }, "the next try");
    if (!isOver()) Screen::press("更新");
    waitForTitle();
    expectNewest();
}

namespace {

// The client tries a download again by itself, so the trouble has to last this many times before
// the message appears. The retry by button then meets a server that works.
constexpr int kAttempts = 3;

// A row spoils one step and leaves the others working, so that its message can be told apart.
// LittleSpace sits right at the limit: 200 * 1024 * 1024 = 209715200 bytes are enough, and one
// byte less is refused.
const BadTurn kBadTurns[] = {
    {"NoServer", [](auto&) { server().spoilCheck(Trouble::hungUp()); }, "连接服务器超时", "重试"},
    {"NoCheck", [](auto&) { server().spoilCheck(page("404 Not Found", "no such page")); }, "连接服务器超时",
     "重试"},
    {"EmptyCheck", [](auto&) { server().spoilCheck(page("200 OK", "")); }, "连接服务器超时", "重试"},
    {"CutCheck", [](auto&) { server().spoilCheck(Trouble::cut(150)); }, "连接服务器超时", "重试"},
    {"NameOutsideTheFolder",
     [](auto&) { server().spoilCheck(checkReply(1, server().patchUrl(), "../res/only1")); }, "下载地址错误",
     "重新更新"},
    {"NoAddress", [](auto&) { server().spoilCheck(checkReply(1, "", "res_c_3.zip")); }, "下载地址错误",
     "重新更新"},
    {"NoArchive", [](auto&) { server().spoilDownload(page("404 Not Found", "no such page"), kAttempts); },
     "文件下载失败", "重新更新"},
    {"ConnectionBreaks", [](auto&) { server().spoilDownload(Trouble::cut(250), kAttempts); }, "文件下载失败",
     "重新更新"},
    {"HalfAnArchive",
     [](auto&) {
         // The length sent fits the half, so the download itself succeeds at once and the failure
         // comes later, when the archive is used. Once is therefore enough here.
         const std::string archive = server().patch("res_p_1_2.zip");
         server().spoilDownload(page("200 OK", archive.substr(0, archive.size() / 2)));
     },
     "更新出错", "重新更新"},
    {"PatchForAnotherVersion",
     [](auto&) { server().spoilDownload(page("200 OK", server().patch("res_p_2_3.zip"))); },
     "本地资源损坏，请重新下载完整资源包", "下载"},
    {"DamagedFile", [](auto& phone) { phone.write("res/map/story.txt", "damaged"); },
     "本地资源文件损坏，请重新下载完整资源包", "下载"},
    {"LittleSpace", [](auto&) { JavaSide::setAnswer("getFreeSpace", "209715199"); },
     "为了资源可以正常更新，请保证最少剩余200MB的存储空间", "重新更新",
     [](auto&) { JavaSide::setAnswer("getFreeSpace", "209715200"); }},
    {"FullDisk",
     [](auto& phone) {
         // The link lies where the archive will be written. Opening /dev/full works, but writing
         // to it fails for lack of space, just as on a full disk.
         std::filesystem::create_directory(phone.path("patch_zip"));
         std::filesystem::create_symlink("/dev/full", phone.path("patch_zip/res_p_1_2.zip"));
     },
     "存储空间不足", "重新更新",
     [](auto& phone) { std::filesystem::remove(phone.path("patch_zip/res_p_1_2.zip")); }},
    {"NoFolder", [](auto& phone) { phone.write("patch_zip", "a file"); }, "目录创建失败", "重新更新",
     [](auto& phone) { std::filesystem::remove(phone.path("patch_zip")); }},
    {"NoDatabase",
     [](auto& phone) {
         // The installed file has to go first, since a folder takes its name. With a file inside,
         // the folder can't be overwritten or removed like a single file.
         std::filesystem::remove(phone.path("res/table_read.db"));
         phone.write("res/table_read.db/in", "the way");
     },
     "更新出错", "重新更新",
     [](auto& phone) { std::filesystem::remove_all(phone.path("res/table_read.db")); }},
};

// Uses the first field as the test's name. GoogleTest wants such names to be unique and made of
// plain letters and digits.
INSTANTIATE_TEST_SUITE_P(Every, BadTurnOfAnUpdate, testing::ValuesIn(kBadTurns),
                         [](const auto& info) { return std::string(info.param.name); });

}  // namespace
