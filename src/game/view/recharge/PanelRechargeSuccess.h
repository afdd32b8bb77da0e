/*
 * Declares a panel with a count text set from outside and a button that closes its popup; the
 * layout binds both labels by name.
 */
#pragma once

#include <string>

#include "game/view/LayoutView.h"

/// The content of TAVRechargeSuccessView.
class PanelRechargeSuccess : public LayoutView<PanelRechargeSuccess> {
public:
    static constexpr const char* LAYOUT = "rechargeSuccess";
    static const LayoutBindings<PanelRechargeSuccess> s_bindings;

    void setDiamondCountStr(const std::string& text);

    void onLoadCompleted() override;

private:
    void onSurePressed();

    engine::Weak<engine::Label> m_countLabel;
    engine::Weak<engine::Label> m_textLabel;
};
