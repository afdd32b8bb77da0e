#pragma once

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Ref.h"

class TAVDungeon;

/// The levels of a dungeon, and a button to leave the dungeon. The view is in a popup, and closes it.
class PanelDungeonProgress : public LayoutView<PanelDungeonProgress>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "dungeonProgressView";
    static const LayoutBindings<PanelDungeonProgress> s_bindings;

    PanelDungeonProgress();
    ~PanelDungeonProgress() override;

    void setDungeon(TAVDungeon* dungeon);
    TAVDungeon* getDungeon() const { return m_dungeon; }
    void refreshView();

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void onLevelDungeonPressed();
    void onClosePressed();

    engine::Weak<engine::Label> m_titleLabel;
    engine::Weak<engine::Layer> m_tableLayer;
    engine::Ref<TAVDungeon> m_dungeon;
};
