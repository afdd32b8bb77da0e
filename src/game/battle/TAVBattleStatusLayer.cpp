#include "game/battle/TAVBattleStatusLayer.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControl.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleAniHelper.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Layer.h"

namespace {

/// What has the same picture is drawn together.
enum Depth { BlankBars, Bars, Icons, Texts };

constexpr float kNameHeight = 20;

bool isOnStage(const CBattleModel* fighter) {
    const QVSprite* sprite = fighter ? fighter->getBattleSprite() : nullptr;
    return sprite && sprite->isOnStage() && sprite->isVisible();
}

}  // namespace

TAVBattleStatusLayer* TAVBattleStatusLayer::instance() {
    static TAVBattleStatusLayer layer;
    return &layer;
}

TAVBattleStatusLayer::TAVBattleStatusLayer() = default;
TAVBattleStatusLayer::~TAVBattleStatusLayer() = default;

void TAVBattleStatusLayer::showLayer(engine::Node* parent) {
    if (!m_layer) m_layer = engine::Layer::create();
    if (!m_layer->parent()) parent->addChild(m_layer);
    updateLayer();
}

void TAVBattleStatusLayer::showLayer() {
    const TAVBattleSceneLayer* stage = TAVAniControlProcessor::instance()->getLayer();
    if (stage) showLayer(stage->getOverlayNode());
}

void TAVBattleStatusLayer::hideLayer() {
    if (m_layer) m_layer->removeFromParent();
    m_layer = nullptr;
    m_entries.clear();
}

void TAVBattleStatusLayer::updateLayer() {
    if (!m_layer) return;
    for (int position = 0; position < TAVBattle::POSITIONS; ++position)
        updateEntry(m_entries[position], position);
}

/// A pet that is called back keeps its entry until it has left. The battle counts on the next one by then.
void TAVBattleStatusLayer::updateEntry(Entry& entry, int position) const {
    if (!isOnStage(entry.fighter)) {
        for (engine::Node* part : entry.parts) part->removeFromParent();
        if (entry.statusIcons) entry.statusIcons->removeFromParent();
        entry = {};
        createInfo(entry, position);
    }
    if (!entry.bar) return;
    entry.bar->setScaleX(entry.fighter->getBarScale(entry.fighter->getDisplayHP()));
    updateStatusIcons(entry, getBuffString(*entry.fighter));
}

void TAVBattleStatusLayer::createInfo(Entry& entry, int position) const {
    CBattleModel* fighter = TAVBattle::instance()->getModel(position);
    if (!isOnStage(fighter)) return;
    float x = 0, y = 0;
    TAVAniControl::getScreenPosition(position, x, y);
    auto* blank = TAVAniControl::createHorizontalBar("game/gui/panelResources/bar/bar_hp_blank.png", x, y, 1);
    auto* bar = TAVAniControl::createHorizontalBar("game/gui/panelResources/bar/bar_hp_player.png", x, y, 1);
    if (!blank || !bar) return;
    engine::Node* name = createName(*fighter, x, y - bar->contentSize().height / 2);
    m_layer->addChild(blank, BlankBars);
    m_layer->addChild(bar, Bars);
    m_layer->addChild(name, Texts);
    entry.fighter = fighter;
    entry.bar = bar;
    entry.parts = {blank, bar, name};
}

/// Below the bar: above it, the name would hide the face of a small animal.
engine::Node* TAVBattleStatusLayer::createName(const CBattleModel& model, float x, float top) {
    constexpr float kFontSize = 17, kStroke = 1.5f;
    constexpr engine::Size kBox{92, kNameHeight};  // neighbours stand next to it
    constexpr engine::Color3 kSide1{255, 50, 50}, kSide2{50, 50, 255};
    auto* name = engine::Label::create(model.getName(), engine::kGameFont, kFontSize, kBox);
    name->setShrinks(true);
    name->setOutline(TAVBattle::getSide(model.getPos()) == 1 ? kSide1 : kSide2, kStroke);
    name->setPosition(x, top - kBox.height / 2);
    return name;
}

void TAVBattleStatusLayer::updateStatusIcons(Entry& entry, const std::string& text) const {
    constexpr float kIconHeight = 24;
    if (text == entry.statusText) return;
    entry.statusText = text;
    if (entry.statusIcons) entry.statusIcons->removeFromParent();
    entry.statusIcons = TAVBattleAniHelper::createBuffGroup(text);
    if (!entry.statusIcons) return;
    const float belowTheName = entry.bar->y() - entry.bar->contentSize().height / 2 - kNameHeight;
    entry.statusIcons->setPosition(entry.bar->x(), belowTheName - kIconHeight);
    m_layer->addChild(entry.statusIcons, Icons);
}

std::string TAVBattleStatusLayer::getBuffString(const CBattleModel& model) {
    std::string text;
    if (!model.getData()) return text;
    for (const auto* slots : {&model.getData()->buffs, &model.getData()->debuffs}) {
        for (const int8_t status : *slots) {
            if (status > 0) text += TAVBattleAniHelper::getStatusCharacter(status);
        }
    }
    return text;
}
