/*
 * Ties a web page of the platform to the popup's time on the stage: entering opens the page,
 * leaving closes it, and a shared flag is true in between. The page is reached through static Java
 * methods, found by name and signature.
 */
#include "game/view/popup/WebView.h"

#include "game/data/config/TAVGameCfg.h"
#include "platform/engine/phone/Jni.h"

using engine::Jni;

namespace {

constexpr const char* kJavaClass = "com/tav/TAVHelper";

}  // namespace

WebView* WebView::createView() {
    return engine::createWithInit<WebView>();
}

WebView::WebView() : TAVBasePopupView(PopupType::Middle) {}

void WebView::onClose() {
    engine::StaticMethod closeWebView;
    // This only looks the method up. The page itself is closed in onExit, once the popup leaves
    // the stage.
    if (Jni::find(kJavaClass, "closeWebView", "()V", closeWebView)) TAVBasePopupView::onClose();
}

void WebView::onEnter() {
    TAVBasePopupView::onEnter();
    // Without a URL no page is opened, but the flag below is set all the same.
    if (!m_url.empty()) Jni::callVoid(Jni::find(kJavaClass, "openWebView", "(Ljava/lang/String;)V"), {m_url});
    TAVGameCfg::NOTINCE_IS_SHOWING = true;
}

void WebView::onExit() {
    Jni::callVoid(Jni::find(kJavaClass, "closeWebView", "()V"));
    TAVGameCfg::NOTINCE_IS_SHOWING = false;
    TAVBasePopupView::onExit();
}
