#pragma once

class TAVPlayerItem;

/// Told which item the player chooses in a PlayerItemPopup. Afterwards the popup closes itself.
class PlayerItemClickListener {
public:
    virtual ~PlayerItemClickListener() = default;
    virtual void onPlayerItemClick(TAVPlayerItem* item) = 0;
};
