#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace services {

struct Letter {
    int32_t id = 0;
    int32_t sender = 0;  ///< From 10 to 100: the game itself, which reads no answers.
    std::string senderName = {};
    std::string title = {};
    std::string text = {};
    int64_t time = 0;  ///< In ms since 1970.
    bool isRead = false;

    // What lies in it
    int32_t item = 0;  ///< 0: none.
    int32_t itemCount = 0;
    int32_t diamonds = 0;
    int32_t gold = 0;
    int32_t silver = 0;

    bool hasGoods() const { return item != 0 || diamonds > 0 || gold > 0 || silver > 0; }

    void fields(auto&& visit) {
        visit("id", id);
        visit("sender", sender);
        visit("senderName", senderName);
        visit("title", title);
        visit("text", text);
        visit("time", time);
        visit("isRead", isRead);
        visit("item", item);
        visit("itemCount", itemCount);
        visit("diamonds", diamonds);
        visit("gold", gold);
        visit("silver", silver);
    }
};

struct Mailbox {
    std::vector<Letter> letters = {};  ///< The oldest first.
    int32_t lastLetter = 0;            ///< The id of the latest one, even if it is deleted.

    void fields(auto&& visit) {
        visit("letters", letters);
        visit("lastLetter", lastLetter);
    }
};

}  // namespace services
