#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

/// Shows a web page, most often the announcement. The platform lays the page over the game for as long as
/// this popup is on the stage.
class WebView : public TAVBasePopupView {
public:
    static WebView* createView();
    WebView();

    void setURL(const std::string& url) { m_url = url; }  ///< Before it is shown.
    std::string getURL() const { return m_url; }

    void onClose() override;  ///< The popup stays open when the platform can't close the page.
    void onEnter() override;
    void onExit() override;

private:
    std::string m_url;
};
