#pragma once

#include <deque>
#include <vector>

#include "game/battle/TAVBattle.h"
#include "platform/engine/base/Ref.h"

class QVAnim;
class TAVBattleSceneLayer;
class TAVControl;

/// Plays a recorded battle again. The record is a list of the server's controls: the start, the rounds and
/// the result. Each control begins when the one before it has played to its end.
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

    TAVBattleSceneLayer* getStage() const;  ///< The scene shows it. Null before `initWithControlList`.
    bool isWon() const { return m_isWon; }  ///< Known at the end.

    void executeControl(TAVControl* control);  ///< Ignores a control that doesn't belong to a battle.
    // Each control calls one of these when its turn comes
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
