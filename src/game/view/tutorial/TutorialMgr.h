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
/// Scenes and views ask for a tutorial whenever it may be time for it, even in every frame. Only one tutorial
/// runs at a time. It ends with its last step. When its view leaves the stage earlier, the tutorial doesn't
/// count as seen.
class TutorialMgr {
public:
    static TutorialMgr* instance();
    TutorialMgr();

    /// Starts a tutorial over this node. The form without a node starts it over the running scene. Null when
    /// it isn't time for this tutorial.
    TutorialData* startTutorial(engine::Node* node, int id);
    TutorialData* startTutorial(int id);

    // A tutorial on the map waits while a window covers the map, even when it has already begun.
    void startOnMap(int id);
    int getDueOnMap() const { return isTimeFor(m_dueOnMap) ? m_dueOnMap : 0; }  ///< 0 for none.
    void updateOnMap(engine::Node* map, bool isFree);  ///< Once a frame, if one is due.

    void setStep(int index);  ///< After the last step, the tutorial is done.
    void nextStep();
    void endTutorial();
    /// Called when the back key has closed a window below the tutorial. If the current step asks for that,
    /// the next one follows. Otherwise the tutorial ends, and doesn't count as seen: what it shows is gone.
    void windowHasClosed();
    bool isInTutorial() const { return m_curTutorial; }
    TutorialData* getCurTutorial() const { return m_curTutorial; }
    void setCurTutorial(TutorialData* tutorial) { m_curTutorial = tutorial; }
    void viewHasLeft(const PanelTutorials* view);  ///< Called when the view leaves the stage.

    // The tutorials that the current character has seen. A tutorial that the story has already passed counts
    // as seen, too: the player may have seen it on another phone, and its text isn't true any more.
    bool isTutorialDone(int id) const;
    void doneTutorial(int id);
    void loadTutorialDoneData();
    void saveTutorialDoneData();

    /// Shows a player who hasn't moved for five seconds how to walk on. `now` is in seconds; 0 starts the
    /// count again.
    void update5SecondAutoFindPath(double now);
    void setHintEnabled(bool enabled) { m_isHintEnabled = enabled; }

private:
    bool isTimeFor(int id) const;
    bool show(engine::Node* node, TutorialData* tutorial);
    void close();  ///< Removes the view, and forgets the current tutorial.

    std::vector<int> m_done;
    int m_dueOnMap = 0;
    engine::Ref<TutorialData> m_curTutorial;
    engine::Ref<PanelTutorials> m_view;
    double m_idleSince = 0;  // in seconds; 0 when the count hasn't started
    bool m_isHintEnabled = false;
    bool m_isHintShown = false;  // the current tutorial is the hint for idle players
};
