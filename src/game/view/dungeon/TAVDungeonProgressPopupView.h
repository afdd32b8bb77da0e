#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelDungeonProgress;

/// How far the player is in a dungeon.
class TAVDungeonProgressPopupView : public TAVBasePopupView {
public:
    static void openForThisDungeon();  ///< Opens it over the running scene. Does nothing outside a dungeon.
    static TAVDungeonProgressPopupView* create(int32_t dungeonID);  ///< Null without its layout.
    explicit TAVDungeonProgressPopupView(PanelDungeonProgress* content);
    ~TAVDungeonProgressPopupView() override;

    void setDungeonID(int32_t dungeonID);

private:
    engine::Ref<PanelDungeonProgress> m_content;
};
