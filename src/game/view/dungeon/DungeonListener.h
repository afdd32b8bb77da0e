#pragma once

/// The base of windows that list dungeons. While such a window is open, it is told about changes for the
/// player. See OpenViews.h.
class DungeonListener {
public:
    virtual ~DungeonListener() = default;
    virtual void onDungeonsChanged() = 0;  ///< The player's tries, energy or rewards have changed.
};
