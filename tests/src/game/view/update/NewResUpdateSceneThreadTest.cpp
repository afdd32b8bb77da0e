/*
 * Puts the update through whole runs against a local server whose answers can be replaced, cut or
 * refused, on a phone folder with a chosen version installed. A run goes from the check to the
 * question, then to download, unpacking and patching, and ends at the title, where expectNewest()
 * compares the result. The small builders at the top make the false answers, and spoilCheck() or
 * spoilDownload() must place them before the step that asks. A table of bad turns runs one
 * scenario many times: something fails, the player reads why, and the next try has to succeed.
 */
#include "game/view/update/NewResUpdateScene.h"

#include <gmock/gmock.h>

#include "game/net/update/TAVResLoader.h"
#include "game/view/update/PanelResUpdate.h"
#include "game/view/update/TAVFullResScene.h"
#include "platform/engine/input/KeyListener.h"
#include "tests/support/ResourceUpdate.h"
#include "tests/support/WireBytes.h"

using engine::Director;
using engine::JavaSide;
using engine::TestDriver;
using services::Trouble;

namespace {

UpdateServer& server() {
    return UpdateServer::instance();
}

/// An HTTP page as the servers send it.
Trouble page(const std::string& status, const std::string& body) {
    // The length is counted in bytes from the body itself, so the page always arrives as a
    // complete answer, however wrong its content is.
    return Trouble::replaced("HTTP/1.1 " + status + "\r\nContent-Length: " + std::to_string(body.size()) +
                             "\r\nConnection: close\r\n\r\n" + body);
}

/// With which a hotel answers every question until the guest has logged in.
Trouble hotelPage() {
    return page("200 OK", "<!DOCTYPE html><title>Welcome</title>" + std::string(20'000, ' '));
}

/// What the check answers when it names one archive.
Trouble checkReply(int code, const std::string& address, const std::string& archive) {
    // The fields are read one after the other, so their order matters: the code, the message, the
    // newest version, the address of the patches, that of the client, the number of archives, the
    // name of each, and a last text.
    return page("200 OK", WireBytes()
                              .i16(code)
                              .text("服务器的话")
                              .i32(UpdateServer::kNewest)
                              .text(address)
                              .text("http://127.0.0.1/client")
                              .i16(1)
                              .text(archive)
                              .text("")
                              .string());
}

// The fields are those of checkReply(), but with a count of 0, so no name follows before the last
// text.
Trouble nothingNew(int version) {
    return page("200 OK",
                WireBytes().i16(1).text("").i32(version).text("").text("").i16(0).text("").string());
}

/// The patch to version 2, with a wrong byte in the difference of this file.
std::string damagedPatch(const std::string& file) {
    std::string archive = server().patch("res_p_1_2.zip");
    // The name of an entry stands in front of its data, and the byte changed lies 18 behind the
    // end of that name. Flipping one bit keeps all lengths as they are. The archive must have a
    // difference for this file, otherwise find() gives no usable position.
    archive[archive.find(file + ".p") + file.size() + 20] ^= 1;
    return archive;
}

}  // namespace

TEST_F(ResourceUpdate, AppliesOnePatchAfterTheOther) {
    install(1);
    // The leftover must neither disturb the update nor survive it, as the check of the folder at
    // the end shows.
    m_phone.write("patch_zip/res_p_0_1.zip", "half of an archive that no server names any more");
    start();
    Screen::waitFor("有新内容需要更新");
    EXPECT_TRUE(Screen::shows("当前版本:1  最新版本:3"));
    // The back key must leave the question open, or there would be nothing to press next.
    TestDriver::key(engine::kBackKey);
    Screen::press("更新");
    waitForTitle();
    expectNewest();
    EXPECT_EQ(m_phone.read("res/only1"), "absent");
    for (const auto& left : std::filesystem::directory_iterator(m_phone.path("patch_zip")))
        EXPECT_EQ(left.path().filename(), "patch_tmp");
}

TEST_F(ResourceUpdate, ShowsHowMuchHasComeAndHowFast) {
    install(1);
    start();
    Screen::waitFor("有新内容需要更新");
    auto* scene = dynamic_cast<NewResUpdateScene*>(Director::instance()->runningScene());
    Screen::foremost<PanelResUpdate>()->setProgressLayerVisible(true);  // as while something is fetched
    // Lets time pass, reports the bytes, and draws once more without time so that the text can
    // change. It gives back the line up to the unit of speed. If that line is the first one,
    // rfind() finds no break, and npos + 1 is 0, the beginning.
    const auto textAfter = [&](float seconds, unsigned long total, unsigned long megabytes) {
        TestDriver::frame(seconds);
        scene->onDownload("a.zip", total << 20, megabytes << 20);
        TestDriver::frame(0);
        const std::string texts = Screen::texts();
        const size_t end = texts.find("KB/秒"), start = texts.rfind('\n', end) + 1;
        return texts.substr(start, end - start);
    };
    scene->onDownloadStart("patch_zip/a.zip");
    EXPECT_EQ(textAfter(2, 8, 3), "3.00/8.00MB 0") << "an earlier run has brought them";
    EXPECT_EQ(textAfter(0.5f, 8, 4), "3.00/8.00MB 0") << "a new text each second";
    // Two seconds have passed since the last text, 0.5 and 1.5. In them 3 MB grew to 5 MB, which
    // is 2048 KB in 2 seconds, so 1024.
    EXPECT_EQ(textAfter(1.5f, 8, 5), "5.00/8.00MB 1024");
    // A new file begins the measuring anew, so its first megabyte counts as already there, and the
    // speed is 0 again.
    scene->onDownloadStart("patch_zip/b.zip");
    EXPECT_EQ(textAfter(2, 4, 1), "1.00/4.00MB 0");
    EXPECT_EQ(textAfter(2, 0, 3), "3.00/0.00MB 1024") << "the server doesn't say how much it is";
    EXPECT_TRUE(Screen::shows("下载: b.zip"));
}

TEST_F(ResourceUpdate, OpensTheTitleWhenThereIsNothingToDo) {
    install(kNewest);
    start();
    waitForTitle();
    expectNewest();

    // An update that broke off at its last step: the game would open the tables of the version before.
    m_phone.write("res/table_read.db", "tables of version 2");
    start();
    waitForTitle();
    expectNewest();
}

TEST_F(ResourceUpdate, OpensNoTitleWithoutResources) {
    const engine::LogCapture log;
    // The first answer is no reply at all, the second names version 0, and the third says that
    // nothing is missing although nothing is installed. None of them may lead to the title.
    for (const Trouble& answer : {hotelPage(), nothingNew(0), nothingNew(kNewest)}) {
        server().spoilCheck(answer);
        start();
        Screen::waitFor("连接服务器超时");
    }
    Screen::press("重试");
    Screen::waitFor("有新内容需要更新");
    Director::instance()->reset();
    EXPECT_TRUE(log.has("TAVGameDB: Fail to open database"));
}

TEST_F(ResourceUpdate, SaysWhatAnotherVersionOfTheServerSays) {
    const std::string refusal = WireBytes().i16(-101).text("服务器的话").string();
    // These are the fields that follow the text in a full reply. The first refusal ends without
    // them, and the second has them and one field more.
    const std::string rest = WireBytes().i32(kNewest).text("").text("").i16(0).text("").string();
    const std::string newField = WireBytes().i32(7).string();
    std::string longText;
    while (longText.size() < 256) longText += "服务器的话";
    // The five characters take 15 bytes in UTF-8, so the loop stops after 18 rounds with 270
    // bytes, a length that one byte can't hold.
    const std::string longRefusal = WireBytes().i16(-101).text(longText).string();
    for (const std::string& reply : {refusal, refusal + rest + newField, longRefusal}) {
        server().spoilCheck(page("200 OK", reply));
        start();
        Screen::waitForPart("服务器的话");
    }
}

TEST_F(ResourceUpdate, TakesAnEmptyAnswerForOne) {
    server().spoilCheck(page("200 OK", ""));
    std::string answer;
    TAVHttpClient* client = TAVHttpClient::instance();
    // At this level an empty body is a success with zeros in the reply. Judging it is left to the
    // scene, which reports it as a failed connection in the case EmptyCheck below.
    client->requestResInfo(server().checkUrl(), client,
                           [&](bool success, int code, auto*, TAVResInfo* reply) {
                               // The reply is turned into text inside the callback, so nothing
                               // depends on how long it lives afterwards.
                               answer = engine::formatted("%d %d %d", success, code, reply->rtCode);
                           });
    Screen::waitUntil([&] { return !answer.empty(); }, "the answer");
    EXPECT_EQ(answer, "1 0 0");
}

TEST_F(ResourceUpdate, InstallsWhatTheApplicationCarries) {
    const engine::LogCapture log;
    // The package is said to carry the newest version, so unpacking it is enough and the check
    // that follows finds nothing to fetch.
    TAVConfig::RES_FULL_VERSION = kNewest;
    start<TAVFullResScene>();
    EXPECT_TRUE(Screen::showsPart("正在解压游戏资源"));
    Screen::waitFor("正在检查更新...");
    waitForTitle();
    expectNewest();
    EXPECT_FALSE(log.has("Download Resource")) << "the package was whole";
}

TEST_F(ResourceUpdate, StopsUnpackingWhenThePlayerQuits) {
    struct SlowDisk : TAVResLoaderListener {
        void onPatchStart(const std::string&) override {
            isBusy = true;
            // Half a second of sleep holds the unpacking at its start, long enough for the test to
            // quit in the middle of it.
            std::this_thread::sleep_for(std::chrono::milliseconds(500));
        }
        // The flag is atomic because the unpacking may set it from another thread than the one
        // that waits for it.
        std::atomic<bool> isBusy = false;
    } disk;
    TAVConfig::RES_FULL_VERSION = kNewest;
    TAVResLoader::instance()->setListener(&disk);
    start<TAVFullResScene>();
    Screen::waitUntil([&] { return disk.isBusy.load(); }, "the unpacking");
    Director::instance()->reset();
    // The listener lives on the stack of this test, so the loader must let go of it before it is
    // gone.
    TAVResLoader::instance()->setListener(nullptr);
    EXPECT_EQ(m_phone.read("res/map/story.txt"), "absent");

    // The second start has to cope with whatever the broken one has left and still install
    // everything.
    start<TAVFullResScene>();
    Screen::waitFor("正在检查更新...");
    waitForTitle();
    expectNewest();
}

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
        // After the page has been opened the scene checks again and shows the same button, so that
        // case needs the false answer twice.
        const int checks = test.effect == OpensPage ? 2 : 1;
        server().spoilCheck(checkReply(test.code, server().patchUrl(), "res_c_3.zip"), checks);
        // The calls are collected over all cases, so an old openURL would count for the next one.
        JavaSide::forgetCalls();
        start();
        Screen::waitFor(test.button);
        // The text of the server appears with the codes from -100 down. With 1 and -7 the scene
        // uses words of its own.
        EXPECT_EQ(Screen::shows("服务器的话"), test.code < -99) << test.code;
        Screen::press(test.button);
        if (test.effect == Updates) waitForTitle();
        EXPECT_EQ(Director::instance()->hasEnded(), test.effect == Ends) << test.code;
        // Matches() turns the matcher into a plain bool, so that the result can be compared with
        // the expected effect and used again below.
        const bool opensPage = testing::Matches(
            testing::Contains("TAVHelper.openURL(http://127.0.0.1/client)"))(JavaSide::calls());
        EXPECT_EQ(opensPage, test.effect == OpensPage) << test.code;
        if (opensPage) Screen::waitFor(test.button);  // for who comes back without the new client
    }
}

namespace {

/// Something that goes wrong, what the player reads then, and what is pressed for the next try.
struct BadTurn {
    using Happening = std::function<void(const TemporaryFolder& phone)>;

    // It also becomes the name of the test, so it may hold only letters, digits and underscores
    // and must not occur twice.
    const char* name;
    Happening happen;
    const char* message;
    const char* again;
    Happening help = [](auto&) {};  ///< What the player does before that.
};

class BadTurnOfAnUpdate : public ResourceUpdate, public testing::WithParamInterface<BadTurn> {
protected:
    static constexpr const char* kQuestion = "有新内容需要更新";
};

}  // namespace

TEST_P(BadTurnOfAnUpdate, IsToldAndTheNextTryWorks) {
    const BadTurn& turn = GetParam();
    install(1);
    // This comes after the installation, because some turns damage the installed files, and before
    // the start, because others spoil the very first check.
    turn.happen(m_phone);
    start();
    // A turn that spoils the check shows its message at once. One that spoils the download or the
    // files shows the question first, and only 更新 leads to the message.
    Screen::waitUntil([&] { return Screen::showsPart(turn.message) || Screen::shows(kQuestion); },
                      "an answer");
    if (!Screen::showsPart(turn.message)) Screen::press("更新");
    Screen::waitForPart(turn.message);
    // The message must stay, because its button is the only way on that this test tries.
    TestDriver::key(engine::kBackKey);
    TestDriver::frames(2);
    ASSERT_TRUE(Screen::showsPart(turn.message)) << "the back key has closed the question";

    turn.help(m_phone);
    Screen::press(turn.again);
    // The next try may begin with the check and ask again, or go on without a question, so both
    // are accepted.
    Screen::waitUntil([] { return isOver() || Screen::shows(kQuestion); }, "the next try");
    if (!isOver()) Screen::press("更新");
    waitForTitle();
    expectNewest();
}

namespace {

// A failed transfer is tried this often before the player hears of it, so a turn about the
// connection must spoil every attempt. An archive that arrives complete but wrong isn't fetched
// again by itself, and one spoiled answer is enough.
constexpr int kAttempts = 3;

// The turns go from the check over the download to the files and the disk. For the space,
// 209715200 is 200 times 1024 times 1024: one byte less brings the message, and exactly that much
// lets the next try pass.
const BadTurn kBadTurns[] = {
    {"NoServer", [](auto&) { server().spoilCheck(Trouble::hungUp()); }, "连接服务器超时", "重试"},
    {"NoCheck", [](auto&) { server().spoilCheck(page("404 Not Found", "no such page")); }, "连接服务器超时",
     "重试"},
    {"EmptyCheck", [](auto&) { server().spoilCheck(page("200 OK", "")); }, "连接服务器超时", "重试"},
    {"HotelInsteadOfTheCheck", [](auto&) { server().spoilCheck(hotelPage()); }, "连接服务器超时", "重试"},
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
         const std::string archive = server().patch("res_p_1_2.zip");
         // The page announces the length of the half, so the transfer succeeds and the error shows
         // up only on unpacking.
         server().spoilDownload(page("200 OK", archive.substr(0, archive.size() / 2)));
     },
     "更新出错", "重新更新"},
    {"HotelInsteadOfAnArchive", [](auto&) { server().spoilDownload(hotelPage()); }, "更新出错", "重新更新"},
    {"DamagedPatch", [](auto&) { server().spoilDownload(page("200 OK", damagedPatch("map/story.txt"))); },
     "本地资源损坏，请重新下载完整资源包", "下载"},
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
         std::filesystem::create_directory(phone.path("patch_zip"));
         // On Linux each write to /dev/full fails for lack of space. The link has the name of the
         // first archive, so the download writes into it until the player's help removes it.
         std::filesystem::create_symlink("/dev/full", phone.path("patch_zip/res_p_1_2.zip"));
     },
     "存储空间不足", "重新更新",
     [](auto& phone) { std::filesystem::remove(phone.path("patch_zip/res_p_1_2.zip")); }},
    {"NoFolder", [](auto& phone) { phone.write("patch_zip", "a file"); }, "目录创建失败", "重新更新",
     [](auto& phone) { std::filesystem::remove(phone.path("patch_zip")); }},
    {"NoDatabase",
     [](auto& phone) {
         std::filesystem::remove(phone.path("res/table_read.db"));
         // Writing a file below this path makes a folder of the database's name, so no database
         // file can be put there until the folder is removed.
         phone.write("res/table_read.db/in", "the way");
     },
     "更新出错", "重新更新",
     [](auto& phone) { std::filesystem::remove_all(phone.path("res/table_read.db")); }},
};

INSTANTIATE_TEST_SUITE_P(Every, BadTurnOfAnUpdate, testing::ValuesIn(kBadTurns),
                         [](const auto& info) { return std::string(info.param.name); });

}  // namespace
