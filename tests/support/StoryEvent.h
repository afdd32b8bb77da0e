#pragma once

#include <string>
#include <vector>

#include "game/world/event/QVGameEvent.h"
#include "tests/support/WireBytes.h"

/// An event of a story with what lies below it, as the file of the NPCs has it:
///
///     const StoryEvent story{QVGameEvent::Root, "", {{QVGameEvent::Dialog, "hello"}, {QVGameEvent::Break}}};
struct StoryEvent {
    int type;
    std::string title = {};
    std::vector<StoryEvent> below = {};
    int fromLevel = 0;    ///< Open for players of this level; 0 for all.
    WireBytes data = {};  ///< The fields that only this type of event has. Unless given, they are 0 or "".

    WireBytes bytes() const {
        WireBytes wire;
        wire.i16(type);
        if (fromLevel > 0) {
            constexpr int kLevel = 1, kAtLeast = 3;
            wire.i8(1).i8(1).i16(kLevel).i8(kAtLeast).i32(fromLevel);
        } else {
            wire.i8(0);
        }
        wire.text(title);
        if (data.size() > 0) {
            wire.add(data);
        } else {
            wire.zeros(sizeOfData());
        }
        wire.i16(static_cast<int>(below.size()));
        for (const StoryEvent& event : below) wire.add(event.bytes());
        return wire;
    }

private:
    int sizeOfData() const {
        constexpr int kSizes[] = {0, 0, 7, 0, 4, 5, 7, 6, 2, 0, 0, 0, 2, 2, 0};
        return kSizes[type];
    }
};
