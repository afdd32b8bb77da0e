/*
 * Runs the downloader against loopback servers that break off, stall or change their file, and
 * compares what lands on the disk. FileServer answers whole or partial requests from its current
 * fields, and the test changes these between downloads to play a new release. The target folder
 * belongs to the fixture, so the part that one download leaves is what the next one continues.
 */
#include "engine/net/QVFileDownloader.h"

#include <gmock/gmock.h>

#include "tests/support/Arrivals.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/TemporaryFolder.h"

namespace {

/// Has one file, and says of which version it is.
struct FileServer {
    std::string content;
    std::string version;   // a line of the answer's head
    size_t piece = 1'000;  // so much arrives before the connection breaks
    Arrivals requests = {};

    void serve(LoopbackServer::Connection& connection) {
        const std::string head = LoopbackServer::readHead(connection);
        requests.add(head);
        const size_t condition = head.find("If-Range: ");
        // A range counts only while the validator sent is the last header value in `version`. For
        // the weak ETag that is the date after it, so a client that sends the ETag gets the whole
        // file anew.
        const bool isSame = condition == std::string::npos ||
                            version.ends_with(": " + head.substr(condition + 10, head.find('\r', condition) -
                                                                                     condition - 10));
        const size_t range = isSame ? head.find("bytes=") : std::string::npos;
        const size_t from = range == std::string::npos ? 0 : std::stoul(head.substr(range + 6));
        if (range != std::string::npos && from >= content.size()) {
            LoopbackServer::write(connection, "HTTP/1.1 416 No\r\nContent-Length: 4\r\n\r\nnone");
            return;
        }
        LoopbackServer::write(connection,
                              (range == std::string::npos ? "HTTP/1.1 200 OK\r\n" : "HTTP/1.1 206 Rest\r\n") +
                                  version + "\r\nContent-Length: " + std::to_string(content.size() - from) +
                                  "\r\n\r\n" + content.substr(from, piece));
    }
    // Declared last, so it starts after the fields its handler reads and is destroyed before them.
    // The handler keeps `this`, so the object must stay where it was made.
    LoopbackServer server{[this](auto& connection) { serve(connection); }};
};

class QVFileDownloaderThreadTest : public testing::Test {
protected:
    int download(const std::string& url) {
        return QVFileDownloader().download(url, m_folder.path("patch.zip"), nullptr);
    }

    TemporaryFolder m_folder;
};

}  // namespace

TEST_F(QVFileDownloaderThreadTest, NeverJoinsTheHalvesOfTwoFiles) {
    const std::string versions[][2] = {
        {"ETag: \"1\"", "ETag: \"2\""},
        {"Last-Modified: Fri, 25 Dec 2026 07:00:00 GMT", "Last-Modified: Fri, 25 Dec 2026 08:00:00 GMT"},
        {"ETag: W/\"1\"\r\nLast-Modified: Mon", "ETag: W/\"1\"\r\nLast-Modified: Tue"},
    };
    for (const auto& [before, after] : versions) {
        // "9 letters" is as long as the part already on the disk, so the length alone can't tell
        // that the file is another one.
        for (const std::string later : {"an archive", "another archive", "9 letters"}) {
            SCOPED_TRACE(before + " " + later);
            FileServer files{.content = "an archive", .version = before, .piece = 3};
            EXPECT_NE(download(files.server.url()), 0);
            // One call makes three requests, from 0, 3 and 6, and gives up with nine of the ten
            // bytes kept.
            EXPECT_EQ(m_folder.read("patch.zip"), "an archiv");

            const bool isSame = later == files.content;
            files.content = later;
            files.version = isSame ? before : after;
            files.piece = 1'000;
            EXPECT_EQ(download(files.server.url()), 0);
            EXPECT_EQ(m_folder.read("patch.zip"), later);
            EXPECT_EQ(download(files.server.url()), 0) << "it is whole already";
            EXPECT_EQ(m_folder.read("patch.zip"), later);
            // Three requests for the broken download, one for the rest or the new file, and one
            // that gets 416.
            EXPECT_EQ(files.requests.wait(5).size(), 5u) << "nothing is asked for in vain";
            std::filesystem::remove(m_folder.path("patch.zip"));
        }
    }
}

TEST_F(QVFileDownloaderThreadTest, AsksAgainForWhatAStalledServerStillOwes) {
    const LoopbackServer server([](auto& connection) {
        if (LoopbackServer::readHead(connection).find("Range: bytes=5-") == std::string::npos) {
            LoopbackServer::write(connection, "HTTP/1.1 200 OK\r\nContent-Length: 10\r\n\r\nan ar");
            // Blocks while the client keeps the connection open, so it takes the client's timeout
            // to go on.
            LoopbackServer::read(connection, 1);
        }
        LoopbackServer::write(connection, "HTTP/1.1 206 Rest\r\nContent-Length: 5\r\n\r\nchive");
    });
    QVFileDownloader downloader;
    downloader.setTimeout(1);
    EXPECT_EQ(downloader.download(server.url(), m_folder.path("patch.zip"), nullptr), 0);
    EXPECT_EQ(m_folder.read("patch.zip"), "an archive");
}
