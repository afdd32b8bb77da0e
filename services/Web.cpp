/*
 * Reads one HTTP request from a socket, builds a page for its target and passes that to the
 * sender. answer picks the page by path; its helpers return a status, a body held in memory or an
 * opened part of a file, and serve turns these into a header. An exception while the page is made
 * becomes status 400. Clients learn from checkResources which archives they need and fetch them
 * through archive, whole or in ranges.
 */
#include "services/Web.h"

#include <Poco/Net/HTTPRequest.h>
#include <Poco/Net/HTTPResponse.h>
#include <Poco/Net/SocketStream.h>
#include <Poco/URI.h>

#include <cstdio>
#include <fstream>
#include <optional>
#include <sstream>

#include "services/Log.h"
#include "services/Reply.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Source.h"

using Poco::Net::HTTPRequest;
using Poco::Net::HTTPResponse;
using Poco::Net::StreamSocket;
namespace fs = std::filesystem;

namespace services {

namespace {

constexpr const char* kPatches = "/patch";
constexpr const char* kTestFiles = "/test";

/// From `first` up to `last`, or to the end of the file.
struct Range {
    size_t first = 0;
    size_t last = std::string::npos;
};

/// None when the header says nothing that can be understood: the whole file is the answer then.
std::optional<Range> readRange(const std::string& header) {
    Range range;
    const bool countsFromEnd = header.starts_with("bytes=-");
    // "bytes=100-199" sets both numbers; "bytes=100-" sets only the first, and last stays at its
    // maximum. "bytes=-500" asks for the last 500 bytes, but %zu would take the minus as a sign
    // and wrap around, so that form is ruled out by countsFromEnd.
    const int count = std::sscanf(header.c_str(), "bytes=%zu-%zu", &range.first, &range.last);
    return countsFromEnd || count < 1 || range.last < range.first ? std::nullopt : std::optional(range);
}

FilePart openPart(const fs::path& file, size_t first, size_t size) {
    FilePart part{.stream = std::ifstream(file, std::ios::binary), .size = size};
    // Also fails when the file couldn't be opened, so one check covers both.
    if (!part.stream.seekg(static_cast<std::streamoff>(first)))
        throw std::runtime_error(file.string() + " can't be read");
    return part;
}

int versionAsked(const std::string& query) {
    // The prefix makes a bare query into a URI that Poco can split and decode. A value that isn't
    // a number makes stoi throw, which serve answers with 400.
    for (const auto& [name, value] : Poco::URI("/?" + query).getQueryParameters())
        if (name == "rv") return std::stoi(value);
    throw std::invalid_argument("no version");
}

}  // namespace

void Web::serve(StreamSocket& socket) const {
    Poco::Net::SocketInputStream stream(socket);
    HTTPRequest request;
    // Outside the try block: a request that can't be parsed gets no answer here, and the exception
    // goes to the caller.
    request.read(stream);

    Page page;
    try {
        page = answer(request.getURI(), request.get("Range", ""));
    } catch (const std::exception& error) {
        log("a page can't be shown: %s", error.what());
        page = {.status = 400};
    }

    HTTPResponse response(static_cast<HTTPResponse::HTTPStatus>(page.status));
    response.setVersion(HTTPRequest::HTTP_1_1);
    response.setReason(HTTPResponse::getReasonForStatus(response.getStatus()));
    response.setContentType(page.type);
    // Has to count the file part as well, since it is sent straight after the body.
    response.setContentLength(static_cast<std::streamsize>(page.body.size() + page.file.size));
    response.setKeepAlive(false);
    response.set("Accept-Ranges", "bytes");
    if (!page.range.empty()) response.set("Content-Range", page.range);
    std::ostringstream bytes;
    response.write(bytes);
    m_sender.send(socket, request.getURI(), bytes.str() + page.body, std::move(page.file));
}

Web::Page Web::answer(const std::string& target, const std::string& range) const {
    // Without a question mark, find returns npos and end becomes the size, so the query is empty.
    // For "/e/h?x", end is 4 and the query starts at 5.
    const size_t end = std::min(target.find('?'), target.size());
    const std::string path = target.substr(0, end);
    const std::string query = target.substr(std::min(end + 1, target.size()));
    const fs::path folder = fs::path(path).parent_path();
    // Without folders, so that it can't lead anywhere else, and up to a zero byte, as the system reads it.
    const std::string name = fs::path(path).filename().c_str();
    if (path == "/e/h") return {.body = m_game.answer(query)};
    if (path == "/res/check") return checkResources(query);
    if (path == "/notice.html")
        return {.body = pack::readFile(m_folders.sources / "notice.html"),
                .type = "text/html; charset=utf-8"};
    // The folder must match exactly: "/patch/x/y.zip" has the folder "/patch/x" and ends as 404.
    if (folder == kPatches) return archive(name, range);
    if (folder == kTestFiles) return file(m_folders.world / "package/test" / name, range);
    return {.status = 404};
}

Web::Page Web::checkResources(const std::string& query) const {
    enum ResultCode { Checked = 1 };
    const std::vector<std::string> updates = updatesFrom(versionAsked(query));

    ByteWriter out;
    out.shortInt(Checked);
    out.text("");
    out.integer(pack::versionOf(m_folders.world / "res"));
    out.text(updates.empty() ? "" : address + kPatches);
    out.text("");  // no newer client
    // The count goes ahead of the names, so that the reader knows how many texts follow.
    out.shortInt(static_cast<int>(updates.size()));
    for (const std::string& update : updates) out.text(update);
    out.text("");
    return {.body = out.bytes()};
}

/// Patch by patch where they are all there, or else everything anew. tools/pack/World.h tells what they are
/// called.
std::vector<std::string> Web::updatesFrom(int version) const {
    const int newest = pack::versionOf(m_folders.world / "res");
    const std::vector<std::string> whole = {"res_c_" + std::to_string(newest) + ".zip"};
    if (version < 1 || version > newest) return whole;
    std::vector<std::string> patches;
    // From 3 to 5 this gives res_p_3_4.zip and res_p_4_5.zip; if either is missing, res_c_5.zip
    // alone. A client that already has the newest version skips the loop and gets an empty list.
    for (; version < newest; version++) {
        patches.push_back("res_p_" + std::to_string(version) + "_" + std::to_string(version + 1) + ".zip");
        if (!fs::exists(m_folders.world / "patches" / patches.back())) return whole;
    }
    return patches;
}

Web::Page Web::archive(const std::string& name, const std::string& range) const {
    fs::path file = m_folders.world / "patches" / name;
    if (!fs::is_regular_file(file)) file = m_folders.world / "package" / name;
    // The package folder is searched as well, so the extension decides what may leave it: anything
    // but a .zip is 404.
    return file.extension() == ".zip" ? Web::file(file, range) : Page{.status = 404};
}

Web::Page Web::file(const fs::path& file, const std::string& range) {
    if (!fs::is_regular_file(file)) return {.status = 404};
    const size_t size = fs::file_size(file);
    const std::optional<Range> asked = readRange(range);
    if (!asked) return {.file = openPart(file, 0, size)};
    // An empty file ends here for any range, which also keeps size - 1 below from wrapping around.
    if (asked->first >= size) return {.status = 416, .range = "bytes */" + std::to_string(size)};
    // Both ends are inclusive. "bytes=100-" on a file of 300 bytes gives last = 299 and a part of
    // 200 bytes.
    const size_t first = asked->first, last = std::min(asked->last, size - 1);
    return {
        .status = 206,
        .range = "bytes " + std::to_string(first) + "-" + std::to_string(last) + "/" + std::to_string(size),
        .file = openPart(file, first, last - first + 1)};
}

}  // namespace services
