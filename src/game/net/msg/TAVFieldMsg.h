#pragma once

#include <concepts>
#include <cstdint>
#include <memory>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/util/QVStringUtil.h"
#include "game/net/TAVMsg.h"

/// A request that consists of its type and a few fields. Its class says in which order the fields travel:
///
///     class TAVMsgSkill : public TAVFieldMsg<TAVMsgSkill, 14> {
///     public:
///         static Ptr createPetLearnSkill(int32_t petID, int32_t skillID) { return make(2, petID, skillID); }
///     };
///
/// Numbers travel in decimal, a bool as "true" or "false", a list as one field for each of its numbers, and a
/// text as `hex` or `raw` writes it.
template <class Msg, int TYPE>
class TAVFieldMsg : public TAVMsg {
public:
    using Ptr = std::unique_ptr<Msg>;

    int getType() const override { return TYPE; }
    std::string toMessage() const override { return m_message; }

protected:
    template <class... Fields>
    explicit TAVFieldMsg(const Fields&... fields) {
        setFields(fields...);
    }

    template <class... Fields>
    static Ptr make(const Fields&... fields) {
        auto msg = std::make_unique<Msg>();
        msg->setFields(fields...);
        return msg;
    }

    template <class... Fields>
    void setFields(const Fields&... fields) {
        m_message = join(fields...);
    }

    /// For a class that keeps its values and builds the text only in `toMessage`.
    template <class... Fields>
    static std::string join(const Fields&... fields) {
        std::vector<std::string> texts = {std::to_string(TYPE)};
        (add(texts, fields), ...);
        return buildMessage(texts);
    }

    struct Text {
        std::string value;
    };
    /// For texts that players type: the server can't take any of their characters for a separator.
    static Text hex(const std::string& text) { return {QVStringUtil::encodeHexString(text)}; }
    /// The text as it is, without the characters that would end the request or begin another part of it.
    static Text raw(std::string text) {
        std::erase_if(text,
                      [](char c) { return c == '&' || static_cast<unsigned char>(c) < ' ' || c == 127; });
        return {std::move(text)};
    }

private:
    using Texts = std::vector<std::string>;
    template <class Number>
    requires std::integral<Number> || std::is_enum_v<Number>
    static void add(Texts& texts, Number number) { texts.push_back(std::to_string(number)); }
    static void add(Texts& texts, bool yes) { texts.emplace_back(yes ? "true" : "false"); }
    static void add(Texts& texts, const Text& text) { texts.push_back(text.value); }
    static void add(Texts& texts, const std::vector<int32_t>& numbers) {
        for (const int32_t number : numbers) add(texts, number);
    }

    std::string m_message;
};
