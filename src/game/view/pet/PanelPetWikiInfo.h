#pragma once

#include <string>

#include "game/data/pet/TAVPetModel.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetStars.h"

class QVSpriteImageView;

/// The card of a kind of pet, over the whole screen. When the player doesn't know this kind yet, the card
/// hides the figure and the story.
class PanelPetWikiInfo : public LayoutView<PanelPetWikiInfo> {
public:
    static constexpr const char* LAYOUT = "petWikiInfo";
    static const LayoutBindings<PanelPetWikiInfo> s_bindings;

    void setData(TAVPetModel* model, bool isOpened, int petNum);
    virtual TAVPetModel* getPetModel() const { return m_model; }
    virtual void setPetModel(TAVPetModel* model) { m_model = model; }
    virtual bool getIsOpenned() const { return m_isOpened; }
    virtual void setIsOpenned(bool isOpened) { m_isOpened = isOpened; }
    /// The number in the encyclopaedia. The card doesn't show it.
    virtual int getPetNum() const { return m_petNum; }
    virtual void setPetNum(int petNum) { m_petNum = petNum; }
    void refreshView();

    void onLoadCompleted() override;
    bool onTouchBegan(engine::Touch*) override { return true; }

private:
    void refreshSprite(int icon);
    void onPressed();

    engine::Weak<engine::Label> m_description;
    engine::Weak<engine::Label> m_dialog;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_leadership;
    engine::Weak<engine::Layer> m_spriteLayer;
    engine::Weak<engine::Sprite> m_race;
    engine::Weak<engine::Node> m_background;
    engine::Weak<QVSpriteImageView> m_figure;
    PetStars m_stars;
    engine::Ref<TAVPetModel> m_model;
    bool m_isOpened = false;
    int m_petNum = 0;
};
