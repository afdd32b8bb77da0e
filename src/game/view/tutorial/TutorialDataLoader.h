#pragma once

class TutorialData;

/// Knows all tutorials.
class TutorialDataLoader {
public:
    static TutorialDataLoader* instance();

    /// A new one, autoreleased, at its first step; null when there is none with this number.
    TutorialData* createTutorialData(int id) const;
};
