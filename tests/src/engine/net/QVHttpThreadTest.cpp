/*
 * Feeds QVHttp with answers from a loopback server and checks what it stores and reports. The
 * announced length decides how much of the body reaches the file, and a file that can't be opened
 * still ends the request.
 */
#include "engine/net/QVHttp.h"

#include <gmock/gmock.h>

#include "tests/support/LoopbackServer.h"
#include "tests/support/TemporaryFolder.h"

TEST(QVHttp, WritesNoMoreIntoAFileThanTheServerHasAnnounced) {
    // A total of 4 in Content-Range beats a Content-Length of 10, and without a length nothing is
    // written.
    const struct {
        const char* head;
        const char* file;
    } cases[] = {
        {"Content-Length: 10\r\n", "0123456789"},
        {"Content-Range: bytes 0-9/4\r\nContent-Length: 10\r\n", "0123"},
        {"", ""},
    };
    const TemporaryFolder folder;
    for (const auto& [head, file] : cases) {
        SCOPED_TRACE(head);
        const LoopbackServer server([head](auto& connection) {
            LoopbackServer::readHead(connection);
            LoopbackServer::write(connection, std::string("HTTP/1.1 200 OK\r\n") + head + "\r\n0123456789");
        });
        QVHttp().downloadToFile(server.url(), folder.path("picture.png"));
        // The cases share one file, so the last also shows that the "0123" before it is emptied.
        EXPECT_EQ(folder.read("picture.png"), file);
    }
}

TEST(QVHttp, SaysThatItIsDoneWhenTheFileCannotBeOpened) {
    const TemporaryFolder folder;
    const LoopbackServer server([](auto&) {});
    int ends = 0;
    QVHttp http;
    http.listener = [&ends](auto&, auto, auto, QVHttp::State state) { ends += state == QVHttp::Done; };
    http.downloadToFile(server.url(), folder.path("missing/picture.png"));
    EXPECT_EQ(ends, 1);
}
