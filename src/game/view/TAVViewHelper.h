#pragma once

/// What views are made of, and what shows over any scene.
class TAVViewHelper {
public:
    static void showToastText(const char* text);  ///< For a moment, in the upper half. "" shows nothing.
};
