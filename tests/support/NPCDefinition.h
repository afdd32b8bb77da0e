#pragma once

#include <string>

#include "tests/support/WireBytes.h"

/// Somebody as the file of the NPCs has him. His story is one of tests/support/StoryEvent.h.
struct NPCDefinition {
    int id;
    std::string name = "Rose";
    WireBytes story = {};
    int type = 1;
    int icon = 20001;
    int rangeX = 0;
    int rangeY = 0;
    int viewType = 1;

    WireBytes bytes() const {
        constexpr int kWhenTapped = 1;
        WireBytes wire;
        wire.i16(id).i8(type).i16(icon).i8(rangeX).i8(rangeY).i8(kWhenTapped).i8(viewType);
        wire.text(name).text("hello").text("psst").text("");
        wire.i8(6).i16(651).i8(8).i16(2).i8(7).i8(19);
        return wire.i8(story.size() > 0).add(story);
    }
};
