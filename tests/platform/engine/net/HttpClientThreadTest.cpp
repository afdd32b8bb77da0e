/*
 * Sends real requests to a server on this machine and checks what the client brings back. The
 * client calls back on the main thread, so a test has to run frames until the expected number of
 * answers is in. Each answer is kept as status and body, with status 0 for a request that failed.
 */
#include "platform/engine/net/HttpClient.h"

#include <gmock/gmock.h>

#include <chrono>
#include <map>

#include "platform/engine/base/MainThread.h"
#include "platform/engine/net/HttpRequest.h"
#include "platform/engine/net/HttpResponse.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/Arrivals.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/Patience.h"

using namespace engine;
using std::chrono::steady_clock;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

using namespace std::string_literals;

// The length counts bytes, zero bytes included: a body of a, zero, b, zero gives Content-Length:
// 4.
std::string answer(const std::string& status, const std::string& body) {
    return "HTTP/1.1 " + status + "\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
}

class HttpClientTest : public testing::Test {
protected:
    void SetUp() override { TestDriver::start(480, 800, Window::Kind::NoGl); }

    void get(const std::string& url, std::vector<std::string> headers = {}) {
        const Ref<Object> target = adopt(new Object);
        const Ref<HttpRequest> request = adopt(new HttpRequest);
        request->setUrl(url);
        request->setHeaders(headers);
        // The callback gets a plain pointer, since a reference held here would itself raise the
        // count that is checked.
        request->setTarget(target, [this, watched = target.get()](HttpClient*, HttpResponse* response) {
            EXPECT_TRUE(isMainThread());
            EXPECT_EQ(watched->referenceCount(), 1) << "kept by the client alone";
            const auto& body = response->body();
            // Built from the range and not from a C string, so zero bytes survive.
            m_answers.push_back(std::to_string(response->status()) + " " +
                                std::string(body.begin(), body.end()));
        });
        HttpClient::instance()->send(request);
    }

    void runFramesUntilAnswered(size_t count) {
        comesTrue([&] {
            TestDriver::frame();
            return m_answers.size() >= count;
        });
    }

    /// Answers each path with the bytes given for it. A path without an answer keeps its caller waiting.
    auto answering(const std::map<std::string, std::string>& answers) {
        return [this, answers](LoopbackServer::Connection& connection) {
            const std::string head = LoopbackServer::readHead(connection);
            m_requests.add(head);
            // In GET /missing HTTP/1.1 the path starts at 4 and the next space is at 12, which
            // gives eight characters.
            const size_t path = head.find(' ') + 1;
            const auto answer = answers.find(head.substr(path, head.find(' ', path) - path));
            while (answer == answers.end()) LoopbackServer::read(connection, 1);
            LoopbackServer::write(connection, answer->second);
        };
    }

    std::vector<std::string> m_answers;
    Arrivals m_requests;
};

}  // namespace

// The seven answers come in the order of sending. The redirect to /missing is followed, so its
// answer shows up twice. A body shorter than announced, a redirect to a file, a port where nobody
// listens and an unusable address all give status 0 and no body.
TEST_F(HttpClientTest, AnswersInOrderOnTheMainThreadWithEveryByte) {
    LoopbackServer server(answering({
        {"/check?rv=600&cp=0", answer("200 OK", "a\0b\0"s)},
        {"/missing", answer("404 Not Found", "no")},
        {"/moved", "HTTP/1.1 302 Found\r\nLocation: /missing\r\nContent-Length: 0\r\n\r\n"},
        {"/cut", "HTTP/1.1 200 OK\r\nContent-Length: 10\r\n\r\nhalf"},
        {"/local", "HTTP/1.1 302 Found\r\nLocation: file:///etc/hostname\r\nContent-Length: 0\r\n\r\n"},
    }));
    // Taken before the first request, so that the later comparison shows whether the objects made
    // for the requests were released.
    const int before = TestDriver::liveObjects();
    get(server.url("/check?rv=600&cp=0"), {"User-Agent: NarVex", "Range: bytes=10-100"});
    for (const char* path : {"/missing", "/moved", "/cut", "/local"}) get(server.url(path));
    get("http://127.0.0.1:1/nobody-listens");
    get("no address");
    runFramesUntilAnswered(7);

    EXPECT_THAT(m_answers, ElementsAre("200 a\0b\0"s, "404 no", "404 no", "0 ", "0 ", "0 ", "0 "));
    EXPECT_EQ(TestDriver::liveObjects(), before);
    EXPECT_THAT(m_requests.wait(1)[0],
                AllOf(HasSubstr("\r\nUser-Agent: NarVex\r\n"), HasSubstr("\r\nRange: bytes=10-100\r\n")));
}

TEST_F(HttpClientTest, StopsAtOnceWhileAServerKeepsItWaitingAndCanGoOn) {
    LoopbackServer server(answering({{"/later", answer("200 OK", "back")}}));
    const int before = TestDriver::liveObjects();
    get(server.url("/never"));
    get(server.url("/later"));
    // Waits until the server has the first request, so that stop meets a transfer under way.
    m_requests.wait(1);

    const auto start = steady_clock::now();
    HttpClient::instance()->stop();
    EXPECT_LT(steady_clock::now() - start, std::chrono::milliseconds(900)) << "woken, not timed out";
    // Gives a late answer the chance to arrive; stopped requests are dropped without calling back.
    TestDriver::frame();
    EXPECT_THAT(m_answers, ElementsAre());
    EXPECT_EQ(TestDriver::liveObjects(), before);

    get(server.url("/later"));
    runFramesUntilAnswered(1);
    EXPECT_THAT(m_answers, ElementsAre("200 back"));
}
