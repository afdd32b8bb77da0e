#pragma once

/// A window that lists dungeons. It hears what has changed for the player while it is open, see OpenViews.h.
class DungeonListener {
public:
    virtual ~DungeonListener() = default;
    virtual void onDungeonsChanged() = 0;  ///< His tries, his energy, or which rewards wait.
};
