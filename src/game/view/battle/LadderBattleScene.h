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
    /// `controls` is the server's record of the battle, in its order.
    void initWith(TAVBattleReward* reward, const std::vector<engine::Ref<TAVControl>>& controls);

    virtual TAVBattleReward* getBattleReward() { return m_battleReward; }  ///< Null when nothing was won.
    virtual void setBattleReward(TAVBattleReward* reward);
    virtual int getTabFlag() { return m_tabFlag; }
    /// The tab of the ladder that has opened this battle: 0 challenge, 2 records.
    virtual void setTabFlag(int tab) { m_tabFlag = tab; }

    /// The server has refused to send the ladder, and a toast says why. After the toast, the ladder opens
    /// without new data. Its tabs ask the server again.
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
    /// Waits until the player has read the toast: it disappears with this scene.
    void runAfterToast(std::function<void()> next);
    void gotoLadderScene();

    BattleAniPlay m_replay;
    engine::Ref<TAVBattleReward> m_battleReward;
    int m_tabFlag = 0;
};
