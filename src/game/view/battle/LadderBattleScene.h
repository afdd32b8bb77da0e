#pragma once

#include <functional>
#include <vector>

#include "game/battle/BattleAniPlay.h"
#include "game/view/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVBattleReward;
class TAVControl;

/// Plays a battle of the ladder that is already decided.
class LadderBattleScene : public TAVBaseScene {
public:
    static LadderBattleScene* create();
    LadderBattleScene();
    ~LadderBattleScene() override;
    /// The controls are what the server recorded, in its order.
    void initWith(TAVBattleReward* reward, const std::vector<engine::Ref<TAVControl>>& controls);

    virtual TAVBattleReward* getBattleReward() { return m_battleReward; }  ///< Null when nothing was won.
    virtual void setBattleReward(TAVBattleReward* reward);
    virtual int getTabFlag() { return m_tabFlag; }
    virtual void setTabFlag(int tab) { m_tabFlag = tab; }  ///< The page that asked: 0 challenge, 2 records.

    /// The server doesn't fill the ladder, and a toast says why: it opens as it is. Its tabs ask again.
    void onLadderRefused();

    void onEnter() override;
    void update(float seconds) override;
    void backToPreviousScene() override {}
    void actionDidExecute(TAVAction* action) override;

private:
    void addSkipButton();
    void skipBattle() { gotoLadderScene(); }
    void onEndBattle();
    std::string getRewardText() const;
    void runAfterToast(std::function<void()> next);  ///< A toast goes with the scene that it shows in.
    void gotoLadderScene();

    BattleAniPlay m_replay;
    engine::Ref<TAVBattleReward> m_battleReward;
    int m_tabFlag = 0;
};
