#pragma once

#include <vector>

#include "game/view/tutorial/TutorialData.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Node;
}
class PanelTutorials;

/// Shows new players how the game is played, and remembers what they have seen.
///
/// Whoever has something to teach asks for it when it could be time, even in every frame. One tutorial runs
/// at once. It ends with its last step, or unseen when its view leaves the stage.
class TutorialMgr {
public:
    static TutorialMgr* instance();
    TutorialMgr();

    /// The tutorial, over this node; null when it isn't time for it. Without a node, over the running scene.
    TutorialData* startTutorial(engine::Node* node, int id);
    TutorialData* startTutorial(int id);

    // On the map it waits while anything lies over what it shows, also when it has begun.
    void startOnMap(int id);
    int getDueOnMap() const { return isTimeFor(m_dueOnMap) ? m_dueOnMap : 0; }  ///< 0 for none.
    void updateOnMap(engine::Node* map, bool isFree);  ///< Once a frame, if one is due.

    void setStep(int index);  ///< Behind the last, the tutorial is done.
    void nextStep();
    void endTutorial();
    bool isInTutorial() const { return m_curTutorial; }
    TutorialData* getCurTutorial() const { return m_curTutorial; }
    void setCurTutorial(TutorialData* tutorial) { m_curTutorial = tutorial; }
    void viewHasLeft(const PanelTutorials* view);  ///< The stage.

    // What the character in play has seen. What the story has left behind counts as seen: it may have been on
    // another phone, and it isn't true any more.
    bool isTutorialDone(int id) const;
    void doneTutorial(int id);
    void loadTutorialDoneData();
    void saveTutorialDoneData();

    /// Shows who stands about for five seconds how to walk on. In seconds; 0 begins to count anew.
    void update5SecondAutoFindPath(double now);
    void setHintEnabled(bool enabled) { m_isHintEnabled = enabled; }

private:
    bool isTimeFor(int id) const;
    bool show(engine::Node* node, TutorialData* tutorial);
    void close();  ///< Takes the view away, and forgets which tutorial it was.

    std::vector<int> m_done;
    int m_dueOnMap = 0;
    engine::Ref<TutorialData> m_curTutorial;
    engine::Ref<PanelTutorials> m_view;
    double m_idleSince = 0;  // 0: not yet
    bool m_isHintEnabled = false;
    bool m_isHintShown = false;  // the tutorial that runs is the hint for idle players
};
