#pragma once

class TutorialData;

/// Knows all tutorials.
class TutorialDataLoader {
public:
    static TutorialDataLoader* instance();

    /// Creates the tutorial with this number, autoreleased, at its first step. Null for an unknown number.
    TutorialData* createTutorialData(int id) const;
};
