#pragma once

#include <array>
#include <cstdint>
#include <string>

/// A piece of work for the main thread, posted to TAVActionManager from any thread. A subclass does its work
/// in `execute`. A plain TAVAction is a message to the running scene.
class TAVAction {
public:
    explicit TAVAction(int type, int firstParam = 0) : type(type), intParams{firstParam} {}
    virtual ~TAVAction() = default;
    virtual void execute() {}

    std::string toString() const { return "type=" + std::to_string(type); }

    int32_t type;  ///< A TAVActionType.
    std::array<int32_t, 9> intParams{};
    std::string text1;
    std::string text2;
};
