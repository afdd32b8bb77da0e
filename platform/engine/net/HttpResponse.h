#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/net/HttpRequest.h"

namespace engine {

/// The answer to a request. The handler also gets one when the server didn't answer.
class HttpResponse : public Object {
public:
    HttpRequest* request() const { return m_request; }
    int status() const { return m_status; }  ///< 0 when no whole answer came.
    const std::vector<uint8_t>& body() const { return m_body; }

private:
    friend class HttpClient;

    explicit HttpResponse(Ref<HttpRequest> request) : m_request(std::move(request)) {}

    Ref<HttpRequest> m_request;
    int m_status = 0;
    std::vector<uint8_t> m_body;
};

}  // namespace engine
