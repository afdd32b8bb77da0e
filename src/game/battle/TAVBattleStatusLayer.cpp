/*
 * Shows a name, a bar and status icons for each fighter in battle, on a layer that exists only
 * while the overlay is shown. Showing creates the layer and one entry for each fighter, and
 * updateLayer() then compares the entries with TAVBattle and refreshes them. Hiding throws both
 * away, so the next show starts from the fighters of that moment. The single instance outlives the
 * stages, so a new stage has to hide it before it can show it on its own node.
 */
#include "game/battle/TAVBattleStatusLayer.h"

#include "game/battle/TAVAniControl.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleAniHelper.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Layer.h"

namespace {

/// Nodes with the same picture are drawn together.
enum Depth { BlankBars, Bars, Icons, Texts };

}  // namespace

TAVBattleStatusLayer* TAVBattleStatusLayer::instance() {
    static TAVBattleStatusLayer layer;
    return &layer;
}

TAVBattleStatusLayer::TAVBattleStatusLayer() = default;
TAVBattleStatusLayer::~TAVBattleStatusLayer() = default;

void TAVBattleStatusLayer::showLayer(engine::Node* parent) {
    if (!m_layer) createLayer();
    // A layer that already has a parent stays there, even when another parent is passed.
    if (!m_layer->parent()) parent->addChild(m_layer);
    updateLayer();
}

void TAVBattleStatusLayer::showLayer() {
    const TAVBattleSceneLayer* stage = TAVAniControlProcessor::instance()->getLayer();
    if (stage) showLayer(stage->getOverlayNode());
}

void TAVBattleStatusLayer::hideLayer() {
    if (m_layer) m_layer->removeFromParent();
    // The entries must go together with the layer: they hold nodes that were its children, and
    // updateLayer() relies on an empty list while nothing is shown.
    m_layer = nullptr;
    m_entries.clear();
}

void TAVBattleStatusLayer::createLayer() {
    m_layer = engine::Layer::create();
    for (int position = 0; position < TAVBattle::POSITIONS; ++position) {
        const CBattleModel* model = TAVBattle::instance()->getModel(position);
        if (!model) continue;
        engine::log("createLayer battleModel=%s, dead=%d, catched=%d", model->getName().c_str(),
                    model->isDead(), model->isCatched());
        // Fighters who aren't in battle at this moment get no entry, and updateLayer() doesn't add
        // one later.
        if (TAVBattle::isModelInBattle(model)) createInfo(position);
    }
}

void TAVBattleStatusLayer::createInfo(int position) {
    constexpr float kNameAboveBar = 10;
    CBattleModel* fighter = TAVBattle::instance()->getModel(position);
    float x = 0, y = 0;
    // Fills x and y, which the bars and the name then share.
    TAVAniControl::getScreenPosition(position, x, y);
    auto* blank = TAVAniControl::createHorizontalBar("game/gui/panelResources/bar/bar_hp_blank.png", x, y, 1);
    auto* bar = TAVAniControl::createHorizontalBar("game/gui/panelResources/bar/bar_hp_player.png", x, y, 1);
    // Checked before anything is added, so a missing picture leaves no half-built entry behind.
    if (!fighter || !blank || !bar) return;
    engine::Node* name = createName(*fighter, {x, y + bar->contentSize().height + kNameAboveBar});
    m_layer->addChild(blank, BlankBars);
    m_layer->addChild(bar, Bars);
    m_layer->addChild(name, Texts);
    Entry& entry = m_entries[position];
    entry.fighter = fighter;
    entry.bar = bar;
    // The status icons aren't among the parts, because updateStatusIcons() replaces them on its
    // own.
    entry.parts = {blank, bar, name};
}

engine::Node* TAVBattleStatusLayer::createName(const CBattleModel& model, const engine::Point& place) {
    constexpr float kFontSize = 20, kStroke = 0.5f;
    // With the default grid a position is 96 wide, so a box of 92 leaves a little room between two
    // names.
    constexpr engine::Size kBox{92, 26};  // neighbours stand next to it
    constexpr engine::Color3 kSide1{255, 50, 50}, kSide2{50, 50, 255};
    auto* name = engine::Label::create(model.getName(), engine::kGameFont, kFontSize, kBox);
    name->setShrinks(true);
    name->setOutline(TAVBattle::getSide(model.getPos()) == 1 ? kSide1 : kSide2, kStroke);
    name->setPosition(place);
    return name;
}

void TAVBattleStatusLayer::updateLayer() {
    for (auto& [position, entry] : m_entries) {
        // An entry that removeInfo() has emptied stays in the map, since erasing it inside this
        // loop would break the iteration.
        if (!entry.fighter) continue;
        if (entry.fighter != TAVBattle::instance()->getModel(position)) {
            removeInfo(entry);  // the next pet must not show the old name
            continue;
        }
        // The bar shows the display value of the hit points, which TAVBattle updates separately
        // from the model's own.
        entry.bar->setScaleX(entry.fighter->getBarScale(entry.fighter->getDisplayHP()));
        updateStatusIcons(entry, getBuffString(*entry.fighter));
    }
}

void TAVBattleStatusLayer::removeInfo(Entry& entry) {
    for (engine::Node* part : entry.parts) part->removeFromParent();
    if (entry.statusIcons) entry.statusIcons->removeFromParent();
    // Resetting the entry also clears the fighter, and that is how updateLayer() knows to skip it
    // from now on.
    entry = {};
}

void TAVBattleStatusLayer::updateStatusIcons(Entry& entry, const std::string& text) const {
    constexpr float kIconHeight = 24;
    // updateLayer() may run often, so the icons are only rebuilt when the statuses have changed. A
    // new entry has an empty text, so a fighter without statuses gets no icons at all.
    if (text == entry.statusText) return;
    entry.statusText = text;
    if (entry.statusIcons) entry.statusIcons->removeFromParent();
    entry.statusIcons = TAVBattleAniHelper::createBuffGroup(text);
    // No group was made for this text. The old icons are gone already, and the remembered text
    // keeps this from being tried again until it changes.
    if (!entry.statusIcons) return;
    const engine::Sprite& bar = *entry.bar;
    // Below the bar, while the name stands above it.
    entry.statusIcons->setPosition(bar.x(), bar.y() - bar.contentSize().height - kIconHeight);
    m_layer->addChild(entry.statusIcons, Icons);
}

std::string TAVBattleStatusLayer::getBuffString(const CBattleModel& model) {
    std::string text;
    if (!model.getData()) return text;
    for (const auto* slots : {&model.getData()->buffs, &model.getData()->debuffs}) {
        for (const int8_t status : *slots) {
            // Slots up to 0 are free. Buffs come first, each list in slot order, so two buffs and
            // one debuff give three characters with the debuff last.
            if (status > 0) text += TAVBattleAniHelper::getStatusCharacter(status);
        }
    }
    return text;
}
