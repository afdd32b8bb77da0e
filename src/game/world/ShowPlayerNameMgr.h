#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

/// Whether the names of players show over the map, as the settings say.
class ShowPlayerNameMgr {
public:
    static ShowPlayerNameMgr* ingstance();

    void initPlayerNameState();                         ///< From the saved profile.
    int getPlayerNameState() const { return m_state; }  ///< 1 to show them, 0 not to.
    void setPlayerNameState(int state) { m_state = state; }

    /// The layer of the names on the present map; null without one.
    engine::Node* getNamesNode() const { return m_namesNode; }
    void setNamesNode(engine::Node* node) { m_namesNode = node; }

private:
    ShowPlayerNameMgr() { initPlayerNameState(); }

    engine::Ref<engine::Node> m_namesNode;
    int m_state = 0;
};
