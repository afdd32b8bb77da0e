#pragma once

#include <cstdint>
#include <string>

#include "game/view/story/IconString.h"
#include "game/view/story/PanelMugshotDialog.h"
#include "platform/engine/base/NodeCall.h"

/// Opens the views of a story. A new dialog replaces the last one. The functions return false when there is
/// nothing to show, so that the story doesn't wait for a view.
class TAVGameEventHelper {
public:
    enum ViewType { Mugshot = 1, BlackScreen = 2, Basic = 3 };

    static int getDialogTag() { return 88888; }
    static ViewType getViewType(int32_t dialogType);  ///< By a QVDialogEvent::DialogType.

    /// In the view that fits the type.
    static bool showDialog(engine::Node* parent, int32_t dialogType, int32_t icon, const std::string& name,
                           const std::string& message, const std::string& reply,
                           const engine::NodeCall& onSelect, const engine::NodeCall& onClose);
    /// Shows the speaker as a small figure, or with a portrait on one side.
    static bool showMugshotDialog(engine::Node* parent, bool asSprite, int32_t icon, const std::string& name,
                                  const std::string& message, PanelMugshotDialog::Side side,
                                  const engine::NodeCall& onSelect);
    static bool showBlackScreen(engine::Node* parent, const std::string& message,
                                const engine::NodeCall& onSelect);
    static bool showBasicDialog(engine::Node* parent, const std::string& name, const std::string& message,
                                const std::string& reply, const engine::NodeCall& onSelect,
                                const engine::NodeCall& onClose);
    static bool showMCDialog(engine::Node* parent, const std::string& name, const std::string& prompt,
                             const TAVChoiceMenuParam& options, const engine::NodeCall& onSelect,
                             const engine::NodeCall& onClose);
    /// A mission that completes at once is handed in without a question.
    static bool showMissionDialog(engine::Node* parent, int32_t missionID, int32_t npcID,
                                  const engine::NodeCall& onOk);
};
