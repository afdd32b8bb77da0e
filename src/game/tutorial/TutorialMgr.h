#pragma once

/// Shows new players how the game is played, and remembers what they have seen.
class TutorialMgr {
public:
    static TutorialMgr* instance();

    void startTutorial(int id);
    void loadTutorialDoneData();  ///< What this player has been shown already.
};
