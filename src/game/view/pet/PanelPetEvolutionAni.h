#pragma once

#include <string>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

namespace engine {
class ColorLayer;
}
class QVSprite;
class QVSpriteImageView;

/// A pet turns into its next form, over the whole scene, and nothing can be touched meanwhile. It goes by
/// itself.
///
///     ani->setpet(pet);
///     ani->setPetEvolutionInfo(next->m_spriteID, next->m_rLevel, next->m_name);
///     ani->movePetAni();
class PanelPetEvolutionAni : public LayoutView<PanelPetEvolutionAni> {
public:
    static constexpr const char* LAYOUT = "petEvolutionAniView";
    static const LayoutBindings<PanelPetEvolutionAni> s_bindings;

    virtual TAVPet* getpet() const { return m_pet; }
    virtual void setpet(TAVPet* pet) { m_pet = pet; }  ///< As it was before.
    void setPetEvolutionInfo(int spriteID, int rLevel, const std::string& name);
    /// A figure beneath that already shows what comes: hidden until the end.
    virtual QVSpriteImageView* getspriteIcon() const { return m_coveredFigure; }
    virtual void setspriteIcon(QVSpriteImageView* figure);
    void movePetAni();  ///< Starts it.

    void onLoadCompleted() override;
    bool onTouchBegan(engine::Touch*, engine::Event*) override { return true; }
    void update(float seconds) override;

private:
    enum class Stage { Darkening, Trembling, Rushing, Changing, Changed };

    // In this order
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
