/*
 * Keeps what is needed to answer one request, and calls the asker back if there is one.
 */
#include "game/net/update/TAVHttpRequest.h"

#include <utility>

// Without a callback no target is kept. `m_target` is declared before `m_callback`, so `callback`
// is tested before it is moved from.
TAVHttpRequest::TAVHttpRequest(std::string address, engine::Object* target, Callback callback)
    : m_address(std::move(address)), m_target(callback ? target : nullptr), m_callback(std::move(callback)) {}

void TAVHttpRequest::doCallback(bool success, int code) {
    if (m_callback && m_target) m_callback(success, code, this, m_reply);
}
