/*
 * Joins a request's fields with colons, so "8", "2" and "3" become "8:2:3"; its log text shows the
 * type.
 */
#include "game/net/TAVMsg.h"

std::string TAVMsg::toString() const {
    return "type=" + std::to_string(getType());
}

std::string TAVMsg::buildMessage(const std::vector<std::string>& fields) {
    std::string message;
    for (const std::string& field : fields) {
        if (!message.empty()) message += ":";
        message += field;
    }
    return message;
}
