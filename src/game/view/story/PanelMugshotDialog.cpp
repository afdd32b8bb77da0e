/*
 * Shows a speaker's name and words in one of two layouts: with a portrait on the left or right, or
 * with a small figure. The four-argument setMugshot and the three-argument setSprite first choose
 * the mode, then fill the parts, because the mode decides which message label is written. While
 * the dialog is in the scene, the tutorial hints are off. A tap removes it and then completes the
 * running event or, without one, calls the touch action.
 */
#include "game/view/story/PanelMugshotDialog.h"

#include "game/data/style/CRes.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

// Where the name stands, beside the portrait
constexpr engine::Point kNameOfLeft{325, 244}, kNameOfRight{200, 244};

constexpr engine::Point kFigurePlace{25, 200};
constexpr float kFigureScale = 1.5F;

}  // namespace

const LayoutBindings<PanelMugshotDialog> PanelMugshotDialog::s_bindings = {
    member("labelName", &PanelMugshotDialog::m_labelName),
    member("nameBg", &PanelMugshotDialog::m_nameBg),
    member("spriteDownArrow", &PanelMugshotDialog::m_spriteDownArrow),
    member("layerMugshotMode", &PanelMugshotDialog::m_layerMugshotMode),
    member("spriteMugshotLeft", &PanelMugshotDialog::m_spriteMugshotLeft),
    member("spriteMugshotRight", &PanelMugshotDialog::m_spriteMugshotRight),
    member("labelMsgMugshot", &PanelMugshotDialog::m_labelMsgMugshot),
    member("layerSpriteMode", &PanelMugshotDialog::m_layerSpriteMode),
    member("layerSprite", &PanelMugshotDialog::m_layerSprite),
    member("labelMsgSprite", &PanelMugshotDialog::m_labelMsgSprite),
};

PanelMugshotDialog* PanelMugshotDialog::createView() {
    // Logged before loading, so the path is in the log even when the result is null.
    engine::log("path=%s", engine::Files::fullPath("game/gui/mugshotDialog.paneli").c_str());
    return LayoutView::createView();
}

void PanelMugshotDialog::setSprite(const std::string& name, const std::string& message,
                                   int32_t spriteIconID) {
    setMode(SpriteMode);
    setName(name);
    setMessage(message);
    setSpriteIcon(spriteIconID);
}

void PanelMugshotDialog::setMugshot(const std::string& name, const std::string& message, int32_t portraitID,
                                    Side side) {
    setMode(MugshotMode);
    setName(name);
    setMessage(message);
    setMugshot(portraitID, side);
}

void PanelMugshotDialog::setMode(Mode mode) {
    // m_mode starts as 0, which is neither mode, so the first call from onLoadCompleted gets past
    // this check and really sets both layers.
    if (mode == m_mode) return;
    m_mode = mode;
    setShown(m_layerMugshotMode, mode == MugshotMode);
    setShown(m_layerSpriteMode, mode != MugshotMode);
    if (mode == MugshotMode) return;
    // Going back to MugshotMode doesn't show the portraits again. That is left to setMugshot,
    // which knows the side.
    setShown(m_spriteMugshotLeft, false);
    setShown(m_spriteMugshotRight, false);
}

void PanelMugshotDialog::setName(const std::string& text) {
    setText(m_labelName, text);
}

void PanelMugshotDialog::setMessage(const std::string& text) {
    setText(m_mode == MugshotMode ? m_labelMsgMugshot : m_labelMsgSprite, text);
}

// The figure view is made on first use and then reused with a new icon. Without m_layerSprite
// there is no place for it, and the call does nothing.
void PanelMugshotDialog::setSpriteIcon(int32_t iconID) {
    if (!m_spriteImageView) setupSpriteImageView();
    if (m_spriteImageView) m_spriteImageView->setWithIconID(iconID);
}

void PanelMugshotDialog::setupSpriteImageView() {
    if (!m_layerSprite) return;
    m_layerSprite->setOpacity(0);
    m_spriteImageView = QVSpriteImageView::create();
    m_spriteImageView->setSpriteType(QVSpriteImageView::ICON);
    m_spriteImageView->setPosition(kFigurePlace);
    m_spriteImageView->setScale(kFigureScale);
    // The layer holds the figure from here on, as m_spriteImageView is only a weak reference.
    m_layerSprite->addChild(m_spriteImageView);
}

// Shows one portrait at most. With a known portrait and side Right, the left sprite is hidden, the
// right one gets the texture, and m_nameBg moves to (200, 244). With an unknown one both are
// hidden and m_nameBg stays where it was.
void PanelMugshotDialog::setMugshot(int32_t portraitID, Side side) {
    engine::Texture* portrait = CRes::getMugshotTexture(portraitID);
    setShown(m_spriteMugshotLeft, portrait && side == Left);
    setShown(m_spriteMugshotRight, portrait && side == Right);
    if (!portrait) return;
    engine::Sprite* shown = side == Left ? m_spriteMugshotLeft : m_spriteMugshotRight;
    if (shown) shown->setTexture(portrait);
    if (m_nameBg) m_nameBg->setPosition(side == Left ? kNameOfLeft : kNameOfRight);
}

void PanelMugshotDialog::onLoadCompleted() {
    setMode(MugshotMode);
    setTouchEnabled(true);
}

void PanelMugshotDialog::onEnter() {
    LayoutView::onEnter();
    // Paired with onExit, which turns the hints on again. A change to one needs the same change in
    // the other.
    TutorialMgr::instance()->setHintEnabled(false);
}

void PanelMugshotDialog::onExit() {
    TutorialMgr::instance()->setHintEnabled(true);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
    LayoutView::onExit();
}

void PanelMugshotDialog::onTouchEnded(engine::Touch* /*touch*/) {
    engine::log("PanelMugshotDialog::touchEnded");
    removeFromParent();
    TAVGameEventManager* story = TAVGameEventManager::instance();
    if (story->isEventStarted())
        story->completeEvent(story->getCurrentEvent());
    else
        m_onTouch(this);
}
