/*
 * Asks a server over HTTP about the resources and hands the decoded answer to a callback.
 * `requestResInfo` wraps the asker in a TAVHttpRequest, the local `send` starts the transfer, and
 * `onResInfo` decodes the body, decides on success and calls back. A failed request also leads to
 * a callback, with a reply that holds nothing but the code NoAnswer.
 */
#include "game/net/update/TAVHttpClient.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVResInfo.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/net/HttpClient.h"
#include "platform/engine/net/HttpRequest.h"
#include "platform/engine/net/HttpResponse.h"

using engine::log;

namespace {

/// Fields that are missing at the end of the bytes stay 0 or empty.
TAVResInfo readReply(const std::vector<uint8_t>& body) {
    // The fields must be read in the order in which the server writes them.
    TAVResInfo reply;
    QVDataBlock in(&body);
    reply.rtCode = in.readShort();
    reply.rtText = in.readString();
    reply.resVersion = in.readInt();
    reply.downloadURL1 = in.readString();
    reply.clientDownloadURL = in.readString();
    // Two limits apply, so a count that is too large does no harm: with a count of 3 and bytes for
    // only two names, the list gets two.
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left)
        reply.fileList.push_back(in.readString());
    reply.downloadURL2 = in.readString();
    return reply;
}

/// Whether this is a web page, as the network of a hotel sends it in place of the server's answer. Read as a
/// reply, it would say that the resources are current. A real reply has zero bytes in its numbers.
bool isPage(const std::vector<uint8_t>& body, const TAVResInfo& reply) {
    // The text of a page starts with two characters below 128, which make a positive number in
    // either byte order, while a version such as 300 has zero bytes among its four. Both
    // conditions must hold for a page.
    return reply.rtCode > 0 && std::ranges::find(body, 0) == body.end();
}

void send(const std::string& url, engine::Object* target, const engine::HttpRequest::Handler& handler) {
    const auto request = engine::adopt(new engine::HttpRequest);
    request->setUrl(url);
    request->setTarget(target, handler);
    engine::HttpClient::instance()->send(request);
}

}  // namespace

// Created at the first call and then kept by the static reference until the program ends.
TAVHttpClient* TAVHttpClient::instance() {
    static const engine::Ref<TAVHttpClient> client = engine::adopt(new TAVHttpClient);
    return client;
}

// The address is a copy, so a later change of the configuration takes effect only after another
// call.
void TAVHttpClient::setupURL() {
    m_checkUrl = TAVConfig::CHECK_RES_URL;
}

void TAVHttpClient::requestResInfo(int rv, int cv, int ch, const std::string& cp, engine::Object* target,
                                   const TAVHttpRequest::Callback& callback) {
    // The question mark is added here, so the configured address must come without a query. `cp`
    // goes in as it stands. Versions 12 and 3, channel 1 and seller x give
    // `?rv=12&cv=3&ch=1&cp=x`.
    const std::string query = engine::formatted("?rv=%d&cv=%d&ch=%d&cp=%s", rv, cv, ch, cp.c_str());
    requestResInfo(m_checkUrl + query, target, callback);
}

void TAVHttpClient::requestResInfo(const std::string& url, engine::Object* target,
                                   const TAVHttpRequest::Callback& callback) {
    const auto request = engine::adopt(new TAVHttpRequest(url, target, callback));
    // The handler holds a reference to the request, and the request holds the asker, so both live
    // until the answer has been handled. The HTTP request itself gets this client as its target.
    send(url, this,
         [request](engine::HttpClient*, engine::HttpResponse* response) { onResInfo(request, response); });
}

void TAVHttpClient::onResInfo(TAVHttpRequest* request, engine::HttpResponse* response) {
    constexpr int kHttpOk = 200;
    TAVResInfo reply = readReply(response->body());
    // The page check needs the decoded code, so the body is read before it is known whether it is
    // a reply at all.
    const bool success = response->status() == kHttpOk && !isPage(response->body(), reply);
    if (!success) {
        // Clears whatever was decoded, so that the callback doesn't see fields made from an error
        // page.
        reply = {};
        reply.rtCode = TAVResInfo::NoAnswer;
    }
    request->setReply(&reply);
    request->doCallback(success, success ? 0 : -1);
    // The reply is a local variable, so the pointer must not outlive this method. A callback that
    // needs the data later has to copy it.
    request->setReply(nullptr);
}

void TAVHttpClient::requestURL(const std::string& url, engine::Object* /*target*/,
                               const TAVHttpRequest::Callback& /*callback*/) {
    log("sending request %s", url.c_str());
    // The bytes are logged whatever the status is.
    send(url, this, [](engine::HttpClient*, engine::HttpResponse* response) {
        log("%s", QVDataBlock(&response->body()).toString().c_str());
    });
}

void TAVHttpClient::requestRegionInfo(engine::Object* target, const TAVHttpRequest::Callback& callback) {
    requestURL(TAVConfig::REGION_URL, target, callback);
}
