/*
 * Holds the decoded controls of one reply and runs them in list order when the action is executed.
 * setControlArray() has to come before execute(); without it the list is empty and nothing
 * happens.
 */
#include "game/answers/TAVNetworkControlAction.h"

#include "game/data/TAVActionType.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Log.h"

using engine::log;

TAVNetworkControlAction::TAVNetworkControlAction() : TAVAction(TAVActionType::NetworkControls) {}

TAVNetworkControlAction::~TAVNetworkControlAction() = default;

void TAVNetworkControlAction::setControlArray(TAVControlDecoder::ControlList controls) {
    m_controls = std::move(controls);
}

void TAVNetworkControlAction::execute() {
    // A null entry is logged and passed over, so the controls behind it still run.
    for (const engine::Ref<TAVControl>& control : m_controls) {
        if (control) {
            control->execute();
        } else {
            log("NetworkControlAction: control is NULL");
        }
    }
}

void TAVNetworkControlAction::showControlArray() const {
    log("numOfControl=%zu", m_controls.size());
    for (const engine::Ref<TAVControl>& control : m_controls) log("control: %s", control->toString().c_str());
}
