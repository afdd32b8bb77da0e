#pragma once

/// Shows new players how the game is played, and remembers what they have seen.
class TutorialMgr {
public:
    static TutorialMgr* instance();

    void startTutorial(int id);
    /// Shows who stands about for five seconds how to walk on. 0 begins to count anew.
    void update5SecondAutoFindPath(double now);
    void setHintEnabled(bool enabled);
    void loadTutorialDoneData();  ///< What this player has been shown already.
};
