#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelDungeonProgress;

/// How far the player is in a dungeon.
class TAVDungeonProgressPopupView : public TAVBasePopupView {
public:
    static void openForThisDungeon();  ///< Over the running scene. Outside a dungeon nothing opens.
    static TAVDungeonProgressPopupView* create(int32_t dungeonID);  ///< Null without its layout.
    explicit TAVDungeonProgressPopupView(PanelDungeonProgress* content);
    ~TAVDungeonProgressPopupView() override;

    void setDungeonID(int32_t dungeonID);

private:
    engine::Ref<PanelDungeonProgress> m_content;
};
