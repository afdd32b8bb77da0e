#pragma once

#include <string>
#include <vector>

/// A request to the game server. It holds its values and writes them as text.
class TAVMsg {
public:
    virtual ~TAVMsg() = default;

    virtual std::string toString() const;  ///< For the log.
    virtual int getType() const = 0;
    virtual std::string toMessage() const = 0;  ///< "8:2:3:50030": the type, then the fields.

protected:
    static std::string buildMessage(const std::vector<std::string>& fields);
};
