#pragma once

#include <array>

#include "game/data/player/QVIcon.h"
#include "game/view/LayoutView.h"
#include "game/view/item/PlayerItemClickListener.h"

class PanelBufferIconScroll;
class PanelItemIcon;
class PanelPlayerItemInfo;
class QVSpriteImageView;
class TAVPlayer;

/// The own player: his figure, his equipment, his buffs and his values. A press on a place for equipment
/// shows details of the item there. For an empty place, the player can choose a fitting item from the bag.
class PanelPlayerStatNew : public LayoutView<PanelPlayerStatNew>, public PlayerItemClickListener {
public:
    static constexpr const char* LAYOUT = "playerStatView";
    static const LayoutBindings<PanelPlayerStatNew> s_bindings;

    void refreshView();
    /// The blacksmith has changed the item at the place that was pressed last. `work` is a
    /// PanelForgeItemInfo::Kind.
    void refreshPlayerItemInfoAndPlayerForgeView(int work);

    /// A null item gives an empty icon.
    static PanelItemIcon* createItemIcon(const TAVPlayerItem* item, bool showCount);

    void onEnter() override;
    void onPlayerItemClick(TAVPlayerItem* item) override;  ///< Puts it on.

private:
    static constexpr size_t PLACES = 14;

    void prepare();  ///< Runs once, when the page is on stage for the first time.
    void updatePlayerInfo();
    void showAttack(const TAVPlayer& player);
    void showBuffs(const TAVPlayer& player);
    void updateSprite();
    void refreshMyEquip();
    void showItemInfo(TAVPlayerItem* item);

    void onEquipPressed(engine::Object* sender);
    void onBufferInfoPressed();
    void onRestrictionPressed();

    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_rank;
    engine::Weak<engine::Label> m_leadership;
    engine::Weak<engine::Label> m_attackCaption;
    engine::Weak<engine::Label> m_attack;
    std::array<engine::Weak<engine::Label>, 9> m_values;
    engine::Weak<engine::Label> m_hint;  // stays as the layout has it
    engine::Weak<engine::Label> m_expValue;
    engine::Weak<engine::Label> m_energyValue;
    engine::Weak<engine::Sprite> m_expBar;
    engine::Weak<engine::Sprite> m_energyBar;
    engine::Weak<engine::Sprite> m_jobIcon;
    engine::Weak<engine::Layer> m_valueLayer;
    engine::Weak<engine::Layer> m_buffLayer;
    engine::Weak<engine::Layer> m_noBuffs;
    engine::Weak<engine::Layer> m_itemInfoLayer;
    std::array<engine::Weak<engine::Layer>, PLACES> m_places;

    engine::Weak<PanelBufferIconScroll> m_buffs;
    engine::Weak<PanelPlayerItemInfo> m_itemInfo;
    engine::Weak<QVSpriteImageView> m_figure;
    QVIcon m_shownLook;  // the figure is built again only for a new look, as that takes long
    bool m_isFirstEntry = true;
    int16_t m_selectedSlot = -1;
};
