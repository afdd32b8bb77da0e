/*
 * Binds the parts of a server's row, names its button as the state control and sets the server's
 * name.
 */
#include "game/view/login/PanelCellServer.h"

#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::log;

const LayoutBindings<PanelCellServer> PanelCellServer::s_bindings = {
    member("imageStatus", &PanelCellServer::m_imageStatus),
    member("labelName", &PanelCellServer::m_labelName),
    member("btnCell", &PanelCellServer::m_btnCell),
};

void PanelCellServer::onLoadCompleted() {
    // Done here because the button is bound by the layout, not by the constructor.
    m_stateControl = m_btnCell.get();
}

void PanelCellServer::setName(const std::string& name) {
    log("SetName: %s", name.c_str());
    // Without the label the name isn't kept for later.
    if (!m_labelName) return log("SetName is NULL");
    m_labelName->setString(name);
}
