#pragma once

#include <string>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/story/IconString.h"
#include "platform/engine/base/NodeCall.h"

namespace engine {
class ColorLayer;
}

/// What an NPC says, with the player's answers below it: the content of a TAVBasicDialogPopupView. An answer
/// closes the popup and goes on with the story.
class PanelBasicDialog : public LayoutView<PanelBasicDialog>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "basicDialog";
    static const LayoutBindings<PanelBasicDialog> s_bindings;

    /// `Plain` has one reply. `Choice` has several answers, and each leads to another event.
    enum ViewType { Plain = 0, Choice = 1 };

    void setNPCName(const std::string& text);
    void setMessage(const std::string& text);
    void setReplyMessage(const std::string& text);  ///< The only answer.
    void setOptions(const TAVChoiceMenuParam& options);
    void setViewType(ViewType type) { m_viewType = type; }
    /// Called after an answer when no story runs. The data points to the number of the answer, an int.
    void setOnOptionAction(const engine::NodeCall& action) { m_onOption = action; }

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* answer) override;

private:
    ViewType m_viewType = Plain;
    int m_selectedOption = -1;
    engine::NodeCall m_onOption;

    engine::Weak<engine::ColorLayer> m_bgColorLayer;
    engine::Weak<engine::Layer> m_optionsLayer;
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Label> m_labelMessage;
};
