#pragma once

#include <algorithm>
#include <cstdint>
#include <iterator>

/// An action that only sends a request to the server. Each scene lists such actions in a table.
struct ActionRequest {
    int action;
    void (*send)(int32_t id);
};

/// False when the table lacks the action.
template <class Requests>
bool sendRequest(const Requests& requests, int action, int32_t id) {
    const auto found = std::ranges::find(requests, action, &ActionRequest::action);
    if (found == std::end(requests)) return false;
    found->send(id);
    return true;
}
