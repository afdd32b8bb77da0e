#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

class HttpClient;
class HttpResponse;

/// A GET request, with the handler that gets the answer. Don't change it after HttpClient::send.
class HttpRequest : public Object {
public:
    using Handler = std::function<void(HttpClient*, HttpResponse*)>;

    void setUrl(const std::string& url) { m_url = url; }
    const std::string& url() const { return m_url; }
    void setTag(const std::string& tag) { m_tag = tag; }  ///< For the caller's own use.
    const std::string& tag() const { return m_tag; }
    void setHeaders(const std::vector<std::string>& headers) { m_headers = headers; }  ///< "Name: value"
    const std::vector<std::string>& headers() const { return m_headers; }
    const char* requestData() const { return ""; }  ///< A GET has no body.

    /// The target is kept until it has got the answer.
    void setTarget(Object* target, Handler handler) {
        m_target = target;
        m_handler = std::move(handler);
    }

private:
    friend class HttpClient;

    std::string m_url;
    std::string m_tag;
    std::vector<std::string> m_headers;
    Ref<Object> m_target;
    Handler m_handler;
};

}  // namespace engine
