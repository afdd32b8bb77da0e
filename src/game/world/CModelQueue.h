#pragma once

/// A leader and those who follow in single file.
class CModelQueue {
public:
    void resetAllModelPotionTo(int gx, int gy);  ///< At once.
};
