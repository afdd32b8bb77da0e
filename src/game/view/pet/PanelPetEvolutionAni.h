#pragma once

#include <string>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

namespace engine {
class ColorLayer;
}
class QVSprite;
class QVSpriteImageView;

/// The animation of a pet that turns into its next form. It covers the whole scene, takes all touches, and
/// removes itself at the end.
///
///     ani->setpet(pet);
///     ani->setPetEvolutionInfo(next->m_spriteID, next->m_rLevel, next->m_name);
///     ani->movePetAni();
class PanelPetEvolutionAni : public LayoutView<PanelPetEvolutionAni> {
public:
    static constexpr const char* LAYOUT = "petEvolutionAniView";
    static const LayoutBindings<PanelPetEvolutionAni> s_bindings;

    virtual TAVPet* getpet() const { return m_pet; }
    virtual void setpet(TAVPet* pet) { m_pet = pet; }  ///< The pet before its evolution.
    void setPetEvolutionInfo(int spriteID, int rLevel, const std::string& name);
    /// A figure below the animation that already shows the new form. It is hidden until the end.
    virtual QVSpriteImageView* getspriteIcon() const { return m_coveredFigure; }
    virtual void setspriteIcon(QVSpriteImageView* figure);
    void movePetAni();  ///< Starts the animation.

    void onLoadCompleted() override;
    bool onTouchBegan(engine::Touch*) override { return true; }
    void update(float seconds) override;

private:
    enum class Stage { Darkening, Trembling, Rushing, Changing, Changed };

    // The steps of the animation, in their order
    void changeBgAni();
    void playShakeCircleAni();
    void playFlyStripAni();
    void playChangeCircleAni();
    void playFlyStarAni();
    void showEvolutionPet();
    void setRLevelIcon();
    void removeAll();

    QVSprite* createSprite(const std::string& file, int z);

    engine::Weak<engine::ColorLayer> m_background;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Label> m_petName;
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<QVSpriteImageView> m_figure;
    engine::Weak<QVSpriteImageView> m_coveredFigure;
    engine::Weak<QVSprite> m_shakeCircle;
    engine::Weak<QVSprite> m_flyStrip;
    engine::Weak<QVSprite> m_changeCircle;

    engine::Ref<TAVPet> m_pet;
    int m_nextSpriteID = 0;
    int m_nextRLevel = 0;
    std::string m_nextName;
    Stage m_stage = Stage::Darkening;
};
