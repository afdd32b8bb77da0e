#pragma once

#include "game/view/LayoutView.h"
#include "game/view/mail/PanelLetter.h"

/// A letter with goods in it. The letter is deleted when the player takes the goods.
class PanelReadAttachmentMail : public LayoutView<PanelReadAttachmentMail, PanelLetter> {
public:
    static constexpr const char* LAYOUT = "readAttachmentMailView";
    static const LayoutBindings<PanelReadAttachmentMail> s_bindings;

    void onLoadCompleted() override;  ///< Prints a draft for the names that aren't bound yet.
    void updateView() override;

private:
    void showItem(const TAVMailAttachment& goods);
    void showMoney(const TAVMailAttachment& goods);
    static void addMoneyInfo(engine::Layer* layer, float y, int32_t amount, const std::string& icon);
    void onGetAttachmentPressed();

    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Layer> m_moneyLayer;
};
