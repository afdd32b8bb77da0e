/*
 * Talks to the web server over real connections: the check for patches, downloads whole and in
 * part, targets that must not be found, ordered troubles and the announcement. PatchServer fills a
 * small folder and only then starts the servers on it; files written there later are served too,
 * which some tests use. Most requests go through getPage, while a PlainClient serves where a test
 * decides how many bytes to read or sends something that is no request.
 */
#include <fstream>

#include "services/Services.h"
#include "tests/PackedWorld.h"
#include "tests/services/PlainClient.h"
#include "tests/support/TemporaryFolder.h"

using services::Services;
using services::Trouble;

namespace {

/// A world in its fourth version, with patches from the second one on.
class PatchServer : public testing::Test {
protected:
    PatchServer() {
        m_folder.write("res/.version", "4");
        m_folder.write("patches/res_p_2_3.zip", "from 2 to 3");
        m_folder.write("patches/res_p_3_4.zip", "from 3 to 4");
        m_folder.write("package/res_c_4.zip", "0123456789");
        // These two exist so that a 404 for them means a refusal: one is in the package folder but
        // is no zip, the other is a zip outside of it.
        m_folder.write("package/secret.txt", "secret");
        m_folder.write("secret.zip", "secret");
        // The servers start only when the folder is filled, which is why they are held by a
        // pointer and not built with the other fields.
        m_services = std::make_unique<Services>(Services::Settings{.world = m_folder.path()});
    }

    std::string get(const std::string& target, const std::string& header = "") const {
        return getPage(m_services->webPort(), target, header);
    }

    // Declared before the servers and so destroyed after them: they are gone before their folder
    // is.
    TemporaryFolder m_folder;
    std::unique_ptr<Services> m_services;
};

TEST_F(PatchServer, AreNamedByTheCheck) {
    // Reads the reply field by field and joins its texts with "|". For version 2 that is the
    // address, an empty text, the two patches in the order of their versions and an empty text at
    // the end. Nothing may be left over.
    const auto check = [this](const std::string& version) {
        Wire reply(bodyOf(get("/res/check?rv=" + version + "&cv=30&ch=0&cp=0")));
        EXPECT_EQ(hex(reply.take(8)), "0001000000000004");
        std::string names = reply.text();
        names += "|" + reply.text();
        for (int64_t files = reply.number(2); files > 0; files--) names += "|" + reply.text();
        names += "|" + reply.text();
        EXPECT_EQ(reply.left(), 0u);
        return names;
    };
    const std::string address = "http://127.0.0.1:" + std::to_string(m_services->webPort()) + "/patch";
    EXPECT_EQ(check("4"), "||");
    EXPECT_EQ(check("3"), address + "||res_p_3_4.zip|");
    EXPECT_EQ(check("2"), address + "||res_p_2_3.zip|res_p_3_4.zip|");
    // No chain of patches leads from 1, 0 or -5 to version 4, and 9 is newer than the world. Each
    // of them gets the whole package instead.
    for (const char* version : {"1", "0", "-5", "9"}) EXPECT_EQ(check(version), address + "||res_c_4.zip|");
    for (const char* query : {"", "?", "?rv=x", "?rv=%zz"})
        EXPECT_TRUE(get(std::string("/res/check") + query).starts_with("HTTP/1.1 400")) << query;
}

TEST_F(PatchServer, ComeWholeAndInPart) {
    // The header sent, and what must come back: the status, the value of Content-Range (empty if
    // there is none) and the body.
    struct Case {
        const char* range;
        const char* status;
        const char* part;
        const char* body;
    };
    // The file has ten bytes, so its last position is 9. An end beyond it is cut, 8-99 to 8-9, and
    // a start beyond it gives 416, even one too large for 64 bits. A range that runs backwards or
    // has no start is ignored, and the whole file comes with 200.
    const Case cases[] = {
        {"", "200", "", "0123456789"},
        {"Range: bytes=4-\r\n", "206", "bytes 4-9/10", "456789"},
        {"Range: bytes=0-0\r\n", "206", "bytes 0-0/10", "0"},
        {"Range: bytes=2-5\r\n", "206", "bytes 2-5/10", "2345"},
        {"Range: bytes=8-99\r\n", "206", "bytes 8-9/10", "89"},
        {"Range: bytes=10-\r\n", "416", "bytes */10", ""},
        {"Range: bytes=5-2\r\n", "200", "", "0123456789"},
        {"Range: bytes=-\r\n", "200", "", "0123456789"},
        {"Range: bytes=-3\r\n", "200", "", "0123456789"},
        {"Range: bytes=99999999999999999999-\r\n", "416", "bytes */10", ""},
    };
    for (const Case& test : cases) {
        const std::string page = get("/patch/res_c_4.zip", test.range);
        EXPECT_TRUE(page.starts_with(std::string("HTTP/1.1 ") + test.status)) << test.range << page;
        EXPECT_EQ(bodyOf(page), test.body) << test.range;
        // The length is that of the part sent and not of the file: 6 for "bytes=4-" and 0 with a
        // 416.
        const std::string length = std::to_string(std::string(test.body).size());
        EXPECT_NE(page.find("\r\nContent-Length: " + length + "\r\n"), std::string::npos) << page;
        const bool hasPart =
            page.find("\r\nContent-Range: " + std::string(test.part) + "\r\n") != std::string::npos;
        EXPECT_EQ(hasPart, *test.part != '\0') << page;
    }
}

TEST_F(PatchServer, StandBesideTheFilesForTests) {
    m_folder.write("package/test/picture.png", "0123456789");
    EXPECT_EQ(bodyOf(get("/test/picture.png")), "0123456789");
    EXPECT_EQ(bodyOf(get("//test/picture.png")), "0123456789")
        << "a folder of the machine may have that name";
    EXPECT_EQ(bodyOf(get("/test/picture.png", "Range: bytes=2-5\r\n")), "2345");
}

TEST_F(PatchServer, AreAllThatCanBeDownloaded) {
    // The file exists, so the 404 for it below shows that folders inside package/test/ are closed,
    // and not that the file is missing.
    m_folder.write("package/test/data/skill.xml", "no file of the folder itself");
    const std::string targets[] = {
        "/patch/res_p_9_10.zip",
        "/patch/secret.txt",
        std::string("/patch/secret.txt\0.zip", 22),
        "/patch/../secret.zip",
        "/patch/..%2Fsecret.zip",
        "/patch//secret.zip",
        "/patch/",
        "/patch",
        "/test/none.png",
        "/test/data/skill.xml",
        "/test/data",
        "/test/..",
        "/test/../res_c_4.zip",
        "/test/",
        "/secret.zip",
        "/../../etc/passwd",
        "//etc/passwd",
        "/",
        "*",
    };
    for (const std::string& target : targets) EXPECT_TRUE(get(target).starts_with("HTTP/1.1 404")) << target;
}

TEST_F(PatchServer, StopHalfWayWhenATestWantsIt) {
    // The size is taken from an undisturbed answer, headers included. Three bytes fewer cost the
    // body its last three digits, so 7 of 10 remain.
    m_services->order(Trouble::cut(get("/patch/res_c_4.zip").size() - 3), "/patch/");
    EXPECT_EQ(bodyOf(get("/patch/res_c_4.zip")), "0123456");

    m_services->order(Trouble::replaced("nonsense"), "/patch/");
    EXPECT_EQ(get("/patch/res_c_4.zip"), "nonsense");

    m_services->order(Trouble::stalled(30), "/patch/");
    // A stalled answer doesn't end, so the client asks for exactly the 30 bytes that come and then
    // checks that the connection stays open without more.
    PlainClient client(m_services->webPort());
    client.send("GET /patch/res_c_4.zip HTTP/1.1\r\n\r\n");
    EXPECT_EQ(client.receive(30).size(), 30u);
    EXPECT_TRUE(client.isKeptWaiting());
}

TEST_F(PatchServer, ReadFilesWhileTheySendThem) {
    constexpr size_t kSize = 32 * 1024 * 1024;  // more than fits into the connection
    const std::string file = m_folder.write("package/res_c_4.zip", "");
    // The file grows to 32 MiB of zero bytes without writing them here.
    std::filesystem::resize_file(file, kSize);
    PlainClient client(m_services->webPort());
    client.send("GET /patch/res_c_4.zip HTTP/1.1\r\n\r\n");
    std::string page = client.receive(1000);
    // Changes the last four bytes while the download is under way. Opening with in as well as out
    // keeps the file from being emptied, and the stream closes at the end of the statement, so the
    // bytes are written before the client reads on.
    std::fstream(file, std::ios::in | std::ios::out | std::ios::binary).seekp(kSize - 4) << "last";
    page += client.receiveAll();
    EXPECT_EQ(bodyOf(page).size(), kSize);
    EXPECT_TRUE(page.ends_with("last")) << "the whole file was in memory before its client wanted it";
}

TEST(WebServer, ShowsTheAnnouncement) {
    const Services services({.world = packedWorld()});
    const std::string page = getPage(services.webPort(), "/notice.html");
    EXPECT_TRUE(page.starts_with("HTTP/1.1 200"));
    EXPECT_NE(page.find("Content-Type: text/html; charset=utf-8"), std::string::npos);
    EXPECT_NE(page.find("晨风村"), std::string::npos);
}

TEST(WebServer, OutlivesWhatIsNoHttp) {
    const Services services({.world = packedWorld()});
    // Zero bytes, a long line without an end, and blank lines without a request. The server must
    // still answer an ordinary request afterwards.
    for (const std::string& nonsense :
         {std::string("\0\1\2", 3), std::string(100'000, 'x'), std::string("\r\n\r\n")}) {
        PlainClient client(services.webPort());
        client.send(nonsense);
    }
    EXPECT_TRUE(getPage(services.webPort(), "/notice.html").starts_with("HTTP/1.1 200"));
}

}  // namespace
