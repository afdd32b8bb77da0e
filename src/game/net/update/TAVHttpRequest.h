#pragma once

#include <functional>
#include <string>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

struct TAVResInfo;

/// A request of TAVHttpClient. It keeps the object that asks alive until the answer has come.
class TAVHttpRequest : public engine::Object {
public:
    /// Without success the code is below 0, and the reply says `TAVResInfo::NoAnswer`.
    using Callback = std::function<void(bool success, int code, TAVHttpRequest* request, TAVResInfo* reply)>;

    TAVHttpRequest(std::string address, engine::Object* target, Callback callback);

    void doCallback(bool success, int code);

    const std::string& address() const { return m_address; }
    TAVResInfo* reply() const { return m_reply; }  ///< During the callback; null otherwise.
    void setReply(TAVResInfo* reply) { m_reply = reply; }

private:
    const std::string m_address;
    const engine::Ref<engine::Object> m_target;
    const Callback m_callback;
    TAVResInfo* m_reply = nullptr;
};
