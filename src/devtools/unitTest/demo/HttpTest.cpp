/*
 * Fetches a page and a picture over HTTP in two ways and logs the status, the header and the body.
 * HTTPTest gives a request to the engine's client and gets the answer in a callback. The libcurl
 * cases all go through curlGet, which sets the options, runs the transfer and releases the handle,
 * while small callbacks collect the body in a string, a growing buffer or a file. The header
 * always goes into a string of its own. The buffer belongs to the case that asked for it and has
 * to be freed there.
 */
#include <UnitTest++/UnitTest++.h>
#include <curl/curl.h>

#include <cstdio>
#include <cstdlib>
#include <cstring>

#include "devtools/TestHelper.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/net/HttpClient.h"
#include "platform/engine/net/HttpRequest.h"
#include "platform/engine/net/HttpResponse.h"

using engine::log;

// The same page and picture, fetched by the engine and by libcurl itself.
SUITE(Http) {
    namespace {

    using Headers = std::vector<std::string>;

    // Both ends of a range count, so 10-100 asks for 91 bytes. A server that honours it answers
    // 206; one that ignores it sends the whole file with 200.
    const Headers kFirstBytes = {"User-Agent: NarVex", "Range: bytes=10-100"};
    // An open range: everything from offset 10000 to the end of the file.
    const Headers kLastBytes = {"User-Agent: NarVex", "Range: bytes=10000-"};

    std::string pictureURL() {
        return TestHelper::getDownloadURL("icon_around1.png");
    }

    // ---- By the engine

    class HTTPTest : public engine::Object {
    public:
        void get(const std::string& url, const Headers& headers) {
            const auto request = engine::adopt(new engine::HttpRequest);
            request->setUrl(url);
            // The lambda holds a bare this, so the object has to exist when the client calls back.
            request->setTarget(this, [this](engine::HttpClient* client, engine::HttpResponse* response) {
                onHttpRequestCompleted(client, response);
            });
            request->setTag("GET test1");
            // With an empty list setHeaders isn't called at all, and the request keeps its
            // defaults.
            if (!headers.empty()) {
                log("Header is set!!");
                request->setHeaders(headers);
            }
            log("RequestData:\n%s", request->requestData());
            engine::HttpClient::instance()->send(request);
        }

        void onHttpRequestCompleted(engine::HttpClient* /*client*/, engine::HttpResponse* response) {
            constexpr int kFirstError = 400;
            log("request completed!!");
            log("statusCode=%d", response->status());
            // Stops at 400 and above, the client and server errors. A 206 for a part of the file
            // goes on to the body like a 200.
            if (response->status() >= kFirstError) return log("response is failed");
            const std::vector<uint8_t>& body = response->body();
            log("Result:");
            // Written by length, because the body has no terminating zero and a picture can
            // contain zeros.
            std::fwrite(body.data(), 1, body.size(), stdout);
            std::puts("");
            log("contentSize=%d", static_cast<int>(body.size()));
        }
    };

    [[maybe_unused]] void _donTestHTTPGetWithHeader() {
        log("====================== WithRangeHeader!");
        engine::adopt(new HTTPTest)->get(pictureURL(), kFirstBytes);
    }

    // ---- By libcurl. A callback returns how many bytes of the answer it has taken

    size_t curlCallbackText(char* data, size_t size, size_t count, void* text) {
        // Serves the header and, for a page, the body as well, so this line also appears for
        // pieces of the body.
        log("Header is called!");
        if (!text) {
            log("str is NULL");
            // Fewer bytes than were offered tell libcurl to stop the transfer with a write error.
            return 0;
        }
        // The data isn't zero-terminated, so the length has to be given.
        static_cast<std::string*>(text)->append(data, size * count);
        return size * count;
    }

    // Length is the number of bytes received so far, and bytes is a block from realloc that has to
    // be released with freeBinaryData.
    struct BinaryData {
        unsigned char* bytes = nullptr;
        size_t length = 0;
    };

    size_t curlCallbackBinary(char* data, size_t size, size_t count, void* buffer) {
        // Can't be a real byte count, so libcurl takes it as an error and ends the transfer.
        constexpr auto kFailure = static_cast<size_t>(-1);
        if (!buffer) {
            log("data is NULL");
            return kFailure;
        }
        auto& [bytes, length] = *static_cast<BinaryData*>(buffer);
        // The first call passes null, which makes realloc work like malloc. After 1000 bytes a
        // piece of 500 grows the block to 1500 and is copied to offset 1000.
        auto* grown = static_cast<unsigned char*>(std::realloc(bytes, length + size * count));
        // A failed realloc leaves the old block as it was. The buffer still points to it, so
        // freeBinaryData can release it.
        if (!grown) {
            log("curlCallbackBinary: ptr is null");
            return kFailure;
        }
        std::memcpy(grown + length, data, size * count);
        bytes = grown;
        length += size * count;
        return size * count;
    }

    // Also works on a buffer that got nothing, as free accepts null. Emptying the fields makes a
    // second call harmless.
    void freeBinaryData(BinaryData& buffer) {
        std::free(buffer.bytes);
        buffer = {};
    }

    size_t curlWriteFile(char* data, size_t size, size_t count, void* file) {
        // fwrite counts items and not bytes, but libcurl always passes a size of 1, so the two are
        // equal. A short write gives a smaller number and ends the transfer.
        return std::fwrite(data, size, count, static_cast<FILE*>(file));
    }

    int curlProgressLog(void* /*curl*/, curl_off_t downloadTotal, curl_off_t downloaded,
                        curl_off_t uploadTotal, curl_off_t uploaded) {
        // The counts are 64-bit integers, cast to double to match %g. A total is 0 as long as
        // libcurl doesn't know it.
        log("UP: %g of %g  DOWN: %g of %g", static_cast<double>(uploaded), static_cast<double>(uploadTotal),
            static_cast<double>(downloaded), static_cast<double>(downloadTotal));
        // Any other value would abort the transfer.
        return 0;
    }

    /// The list is in use until the transfer is over; the caller frees it then.
    curl_slist* setCurlHeaders(CURL* curl, const Headers& headers) {
        // Stays null without headers; libcurl then adds none of its own accord beyond its
        // defaults, and freeing null does nothing.
        curl_slist* list = nullptr;
        for (const std::string& header : headers) list = curl_slist_append(list, header.c_str());
        curl_easy_setopt(curl, CURLOPT_HTTPHEADER, list);
        return list;
    }

    /// Sends a GET that follows redirects, and releases the handle. Returns the code of the answer, or -1
    /// when the answer isn't complete.
    int curlGet(CURL* curl, const std::string& url, const Headers& headers, curl_write_callback takeBody,
                void* body, std::string& header) {
        // Has to be a long, since libcurl writes the response code through a pointer to long.
        long code = -1;
        curl_slist* list = setCurlHeaders(curl, headers);
        curl_easy_setopt(curl, CURLOPT_URL, url.c_str());
        curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
        curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, takeBody);
        curl_easy_setopt(curl, CURLOPT_WRITEDATA, body);
        curl_easy_setopt(curl, CURLOPT_HEADERFUNCTION, curlCallbackText);
        // With redirects the lines of each answer on the way are appended here, not just those of
        // the last.
        curl_easy_setopt(curl, CURLOPT_HEADERDATA, &header);
        // Read before the handle is released. An answer such as 404 also counts as a complete
        // transfer and returns its code; -1 means that the transfer itself failed, and the body
        // may then hold a part.
        if (curl_easy_perform(curl) == CURLE_OK) curl_easy_getinfo(curl, CURLINFO_RESPONSE_CODE, &code);
        curl_easy_cleanup(curl);
        // Comes after the handle is gone, because libcurl uses the list without copying it.
        curl_slist_free_all(list);
        return static_cast<int>(code);
    }

    void curlGetText(int& code, std::string& content, std::string& header) {
        // The page and its header use the same callback and differ only in the string that it
        // gets.
        code = curlGet(curl_easy_init(), TAVConfig::NOTICE_URL, {}, curlCallbackText, &content, header);
    }

    void curlGetBinary(const Headers& headers, int& code, BinaryData& buffer, std::string& header) {
        code = curlGet(curl_easy_init(), pictureURL(), headers, curlCallbackBinary, &buffer, header);
    }

    // ---- What the cases show

    void showPage(const char* title) {
        log("====================== %s!", title);
        int code = -1;
        std::string content, header;
        curlGetText(code, content, header);
        log("response=%d", code);
        log("Content:\n%s", content.c_str());
        log("Header:\n%s", header.c_str());
    }

    void logContentRange(const std::string& value) {
        // Zeros stay in place for whatever sscanf can't read, such as a total that the server
        // gives as *.
        int start = 0, end = 0, total = 0;
        log("ContentRange: [%s]", value.c_str());
        // The leading blank in the format matches the space left after the colon, or none. " bytes
        // 10-100/5000" gives 10, 100 and 5000.
        std::sscanf(value.c_str(), " bytes %d-%d/%d", &start, &end, &total);
        log("start=%d end=%d total=%d", start, end, total);
    }

    void logHeaderLines(const std::string& header) {
        for (const std::string& line : QVStringUtil::splitString(header, "\r?\n")) {
            const std::vector<std::string> parts = QVStringUtil::splitString(line, ':');
            // An empty or colonless line, such as the status line, has no second part, so the
            // sizes are checked before the parts are read.
            const std::string name = !parts.empty() ? parts[0] : "";
            const std::string value = parts.size() > 1 ? parts[1] : "";
            log("name=%s value=%s", name.c_str(), value.c_str());
            if (name == "Content-Range") logContentRange(value);
        }
    }

    }  // namespace

    TEST(Hello) {
        log("Hello Http");
    }

    TEST(HTTPGet) {
        log("====================== HTTPGet!");
        engine::adopt(new HTTPTest)->get(TAVConfig::NOTICE_URL, {});
    }

    TEST(CurlGet) {
        showPage("CurlGet");
    }

    TEST(SimpleCURL) {
        showPage("SimpleCURL");
    }

    TEST(SimpleCURLBinary) {
        showPage("SimpleCURL");
    }

    TEST(SimpleCurlCallbackBinary) {
        log("====================== SimpleCurlCallbackBinary!");
        const std::string path = TAVConfig::WORK_FULLPATH + "curl-output.png";
        int code = -1;
        BinaryData picture;
        std::string header;
        curlGetBinary({}, code, picture, header);
        log("response=%d", code);
        // The number of bytes received, counted by the callback, and not the value of the header
        // with that name.
        log("Content-Length: %lu\n", static_cast<unsigned long>(picture.length));
        log("Header:\n%s", header.c_str());
        QVFileUtil::writeDataToFile(path, picture.bytes, static_cast<int64_t>(picture.length));
        log("outputFile: %s\n", path.c_str());
        // Comes last, as the file is written from this block.
        freeBinaryData(picture);
    }

    TEST(SimpleCurlCallbackBinaryWithHeader) {
        log("====================== SimpleCurlCallbackBinaryWithHeader!");
        int code = -1;
        BinaryData part;
        std::string header;
        curlGetBinary(kFirstBytes, code, part, header);
        log("response=%d", code);
        log("Content-Length: %d\n", static_cast<int>(part.length));
        log("Header:\n%s", header.c_str());
        logHeaderLines(header);
        freeBinaryData(part);
    }

    TEST(GetFileProgress) {
        log("Test GetFileProgress");
        const std::string path = TAVConfig::WORK_FULLPATH + "big.jpg";
        int code = -1;
        std::string header;
        // Opening with w empties an older file, so it holds just the bytes of this transfer. When
        // it can't be opened nothing is requested and the code stays -1.
        if (FILE* file = std::fopen(path.c_str(), "wb+")) {
            CURL* curl = curl_easy_init();
            // Progress calls are off by default. This and the callback are set first, because
            // curlGet adds its own options, runs the transfer and releases the handle.
            curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
            curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, curlProgressLog);
            code = curlGet(curl, pictureURL(), kLastBytes, curlWriteFile, file, header);
            // Only after the transfer, since the callback writes to the file until then.
            std::fclose(file);
        } else {
            log("Fail to create file: %s", path.c_str());
        }
        log("outFile=%s", path.c_str());
        log("response=%d", code);
        log("Header:\n%s", header.c_str());
    }
}
