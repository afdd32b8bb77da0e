#pragma once

class TAVPlayerItem;

/// Told which item the player chooses from a PlayerItemPopup. That closes by itself afterwards.
class PlayerItemClickListener {
public:
    virtual ~PlayerItemClickListener() = default;
    virtual void onPlayerItemClick(TAVPlayerItem* item) = 0;
};
