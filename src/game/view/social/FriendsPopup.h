#pragma once

#include <string>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/MenuPopupListener.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellRelationTable;
class TAVPlayerRelation;

/// The base of the windows that list friends. A tap on a friend opens a menu, where the player can write to
/// him or remove him.
class FriendsPopup : public TAVBasePopupView,
                     public QVCellDataGroupListener,
                     public MenuPopupListener,
                     public PanelConfirmListener {
public:
    ~FriendsPopup() override;

    void refreshRelationList();  ///< Call it when the server has sent the list of friends.

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void onMenuSelected(MenuPopupView* menu, const std::string& text) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

protected:
    explicit FriendsPopup(bool hasTab);

    PanelCellRelationTable* getFriends() const { return m_friends; }
    void writeTo(TAVPlayerRelation* receiver);

private:
    engine::Ref<PanelCellRelationTable> m_friends;
};
