#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
class ColorLayer;
}  // namespace engine
class PanelCellDungeonListTable;

/// A list of dungeons, and below it the selected dungeon, with its costs and the buttons to enter it. The
/// view is a page of a popup. A button that leads to another place also closes the popup.
class PanelDungeonBase : public LayoutView<PanelDungeonBase>,
                         public QVCellDataGroupListener,
                         public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "dungeonBaseView";
    static const LayoutBindings<PanelDungeonBase> s_bindings;

    /// Where the player is. Away from the entrance, he can't enter a dungeon, but only walk to its entrance.
    enum Mode { Elsewhere = 0, AtEntrance = 1 };

    PanelDungeonBase();
    ~PanelDungeonBase() override;

    void initDungeonList(const TableRows<TAVDungeon>& dungeons, Mode mode);  ///< Selects the first one.
    TAVDungeon* getSelectedDungeon() const;                                  ///< Null when there are none.
    void setSelectIndex(int index);
    void refreshView();  ///< After the player's tries, energy or rewards have changed.

    void update(float seconds) override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    /// The energy on the screen, and the time until the player gets the next point.
    struct Energy {
        int32_t points = 0;
        int minutes = 0;
        int seconds = 0;
        bool operator==(const Energy&) const = default;
    };

    void refreshChallengeCount(const TAVDungeon& dungeon);
    void refreshButtonAction(const TAVDungeon& dungeon);
    static bool canSweep(const TAVDungeon& dungeon);
    void updateEnergyUI();

    void onGoPressed();
    void onGetRewardPressed();
    void onEnterButtonPressed();
    void onAddPressed();
    void onBuyPressed();
    void onRaidsPressed();

    engine::Weak<engine::Layer> m_infoLayer;
    engine::Weak<engine::Label> m_challengeCount;
    engine::Weak<engine::Label> m_costEnergy;
    engine::Weak<engine::Label> m_dungeonDesc;
    engine::Weak<engine::Label> m_energyInfo;
    engine::Weak<engine::Label> m_nameAndLv;
    engine::Weak<engine::Label> m_timeInfo;
    engine::Weak<engine::Label> m_vipText;
    engine::Weak<engine::Sprite> m_dungeonIcon;
    engine::Weak<engine::ColorLayer> m_listLayer;
    engine::Weak<engine::Button> m_goButton;
    engine::Weak<engine::Button> m_getRewardButton;
    engine::Weak<engine::Button> m_enterButton;
    engine::Weak<engine::Button> m_buyButton;
    engine::Weak<engine::Button> m_raidsButton;

    engine::Weak<PanelCellDungeonListTable> m_list;
    Mode m_mode = Elsewhere;
    Energy m_shownEnergy{.points = -1};  // nothing on the screen yet
};
