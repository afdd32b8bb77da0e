#pragma once

#include <deque>
#include <vector>

#include "game/battle/TAVBattle.h"
#include "platform/engine/base/Ref.h"

class QVAnim;
class TAVBattleSceneLayer;
class TAVControl;

/// Plays a battle again from what the server sent when it was fought: how it began, its rounds, and the
/// result. Each begins when all that came before has played.
///
/// It ends with an action of type ReplayEnded.
class BattleAniPlay {
public:
    using ControlList = std::vector<engine::Ref<TAVControl>>;

    BattleAniPlay();
    ~BattleAniPlay();
    BattleAniPlay(const BattleAniPlay&) = delete;
    BattleAniPlay& operator=(const BattleAniPlay&) = delete;

    bool initWithControlList(const ControlList& controls);  ///< False when there is nothing to play.
    void start();
    void update();  ///< Once a frame.

    TAVBattleSceneLayer* getStage() const;  ///< For the scene to show; null before there is a list.
    bool isWon() const { return m_isWon; }  ///< Known at the end.

    void executeControl(TAVControl* control);  ///< Nothing happens with one that isn't of a battle.
    // What the controls call when it is their turn
    void executeBattleStart(TAVBattleData* battle);
    void executeBattleAnim(int8_t nextRound, const std::vector<engine::Ref<QVAnim>>& round);
    void executeBattleResult(TAVBattle::ResultType result);

private:
    enum class State { Empty, Loaded, Playing, ResultShown, Stopped };

    void init();
    void clean();

    State m_state = State::Empty;
    std::deque<engine::Ref<TAVControl>> m_controls;  // still to be played
    bool m_isWon = false;
    engine::Ref<TAVBattleSceneLayer> m_stage;
};
