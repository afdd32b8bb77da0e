#pragma once

/// Told which face the player picks, counted from 0; -1 for none.
class ChatEmotionListener {
public:
    virtual ~ChatEmotionListener() = default;
    virtual void onFaceIndexPressed(int index) = 0;
};
