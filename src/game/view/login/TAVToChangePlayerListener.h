#pragma once

/// Told whether the last character shall play again.
class TAVToChangePlayerListener {
public:
    virtual ~TAVToChangePlayerListener() = default;
    virtual void onChangePlayerPressed() = 0;
    virtual void onLoginGame() = 0;  ///< Nobody has objected. Comes in every frame until the panel closes.
};
