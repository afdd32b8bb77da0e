/*
 * Builds the name label inside an info node and changes it later through a weak reference. The
 * node owns the label, and the guild's label is a child of the name's label, so both go when the
 * node does. A new node starts without guild or red colour, so these must be set again.
 */
#include "game/world/NameLabel.h"

#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/style/CStyle.h"

using engine::Label;

namespace {

constexpr int kNameTag = 1;
constexpr int kGuildTag = 2;
constexpr float kFontSize = 25;
constexpr float kOutlineWidth = 0.75F;
constexpr float kGuildHeight = 45;
constexpr engine::Color3 kBlack{0, 0, 0};
constexpr engine::Color3 kYellow{255, 255, 0};
constexpr engine::Color3 kRed{255, 0, 0};

Label* createLabel(const std::string& text) {
    Label* label = Label::create(text, CStyle::instance()->fontName, kFontSize);
    label->setOutline(kBlack, kOutlineWidth);
    return label;
}

}  // namespace

engine::Node* NameLabel::makeInfoNode(const std::string& name, float height) {
    engine::Node* node = engine::Node::create();
    Label* label = createLabel(name);
    label->setPosition(0, height);
    node->addChild(label, 0, kNameTag);
    m_label = label;
    return node;
}

void NameLabel::setName(const std::string& name) {
    if (m_label) m_label->setString(name);
}

void NameLabel::setGuild(const TAVMyGuildData* guild) {
    if (!m_label) return;
    // The old guild label goes first, so a change of guild doesn't leave two.
    m_label->removeChildByTag(kGuildTag);
    if (!guild) return;
    Label* label = createLabel("<" + guild->name + ">");
    label->setColor(kYellow);
    // Reckoned from the name's present width: 120 wide puts the guild at x = 60. A later setName()
    // doesn't move it.
    label->setPosition(m_label->contentSize().width / 2, kGuildHeight);
    m_label->addChild(label, 0, kGuildTag);
}

void NameLabel::showEnemy() {
    if (m_label) m_label->setColor(kRed);
}
