#pragma once

#include "game/answers/TAVControlDecoder.h"
#include "game/data/TAVAction.h"

/// A reply on its way to the main thread, where its controls take effect one after the other.
class TAVNetworkControlAction : public TAVAction {
public:
    TAVNetworkControlAction();
    ~TAVNetworkControlAction() override;

    void setControlArray(TAVControlDecoder::ControlList controls);
    void execute() override;
    void showControlArray() const;  ///< Writes them to the log.

private:
    TAVControlDecoder::ControlList m_controls;
};
