/*
 * Wraps the words in a chat line from a herald and hands it to World::tellAll.
 */
#include "services/Horn.h"

#include "services/World.h"

namespace services {

void blowHorn(const std::string& words, World& world) {
    constexpr int kChatLine = 111, kToAll = 3, kHerald = 11, kHorn = 1;
    ByteWriter line;
    line.byte(kToAll);
    line.integer(kHerald);
    line.text("号角");
    line.byte(0);  // neither man nor woman
    line.text(words);
    line.byte(kHorn);
    ByteWriter out;
    out.shortInt(kChatLine);
    // The line is built apart, because it goes in as one section behind its number.
    out.section(line);
    world.tellAll(out);
}

}  // namespace services
