/*
 * Declares the speech step, a special effect with a label that ends by time.
 */
#pragma once

#include "game/battle/TAVAniControlShowSpecialEffectAni.h"

/// A fighter says something.
class TAVAniControlBattleDialog : public TAVAniControlShowSpecialEffectAni {
public:
    static TAVAniControlBattleDialog* create(int8_t position, const std::string& text);

    void init() override;
    // Adds the time limit to the base update, which still starts the step and may end it earlier.
    void update(float seconds) override;

protected:
    const char* getName() const override { return "TAVAniControlBattleDialog"; }
    void addFields(RecordText& text) const override;

private:
    TAVAniControlBattleDialog(int8_t position, const std::string& text);

    const std::string m_text;
    float m_seconds = 0;  // since the text appeared
};
