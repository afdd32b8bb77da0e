#pragma once

/// Told whether the player goes on with his last character.
class TAVToChangePlayerListener {
public:
    virtual ~TAVToChangePlayerListener() = default;
    virtual void onChangePlayerPressed() = 0;
    /// The time for a change is over. Called in every frame until the panel closes.
    virtual void onLoginGame() = 0;
};
