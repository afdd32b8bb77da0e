#pragma once

#include <string>

#include "game/net/update/TAVHttpRequest.h"

namespace engine {
class HttpResponse;
}

/// Asks the resource check whether the installed resources are current. On the main thread. Several requests
/// may run at once.
class TAVHttpClient : public engine::Object {
public:
    static TAVHttpClient* instance();
    TAVHttpClient() { setupURL(); }

    void setupURL();  ///< Takes the address of the check from the configuration, as the constructor does.

    /// `rv` and `cv` are the versions of resources and client, `ch` is the channel, `cp` the seller. Returns
    /// at once.
    void requestResInfo(int rv, int cv, int ch, const std::string& cp, engine::Object* target,
                        const TAVHttpRequest::Callback& callback);
    void requestResInfo(const std::string& url, engine::Object* target,
                        const TAVHttpRequest::Callback& callback);

    // For developers: the answer is only logged, in hexadecimal. The callback is never called.
    void requestURL(const std::string& url, engine::Object* target, const TAVHttpRequest::Callback& callback);
    void requestRegionInfo(engine::Object* target, const TAVHttpRequest::Callback& callback);

private:
    static void onResInfo(TAVHttpRequest* request, engine::HttpResponse* response);

    std::string m_checkUrl;
};
