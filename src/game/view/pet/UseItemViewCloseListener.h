#pragma once

/// Told that the player wants the list of a pet's potions closed.
class UseItemViewCloseListener {
public:
    virtual ~UseItemViewCloseListener() = default;
    virtual void closeWindowPressed() = 0;
};
