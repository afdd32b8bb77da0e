/*
 * Draws a list row as a picture with a name beside it, and logs touches.
 */
#include "devtools/widget/TestCellData.h"

#include <utility>

#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

TestCellData::TestCellData(std::string image, std::string name, int value)
    : m_image(std::move(image)), m_name(std::move(name)), m_value(value) {}

void TestCellData::fillTableViewCell(engine::TableCell* cell) {
    engine::Sprite* sprite = engine::Sprite::create(m_image);
    // Without its picture the row stays empty, and the name is left out too.
    if (!sprite) return;
    const engine::Size size = sprite->contentSize();
    sprite->setPosition(size.width / 2, size.height / 2);
    cell->addChild(sprite);

    engine::Label* label = engine::Label::create(m_name, "Helvetica", 20);
    // For a picture of 100 x 80 the picture goes to (50, 40) and the name to (150, 40).
    label->setPosition(size.width * 1.5F, size.height / 2);
    cell->addChild(label);
}

void TestCellData::onCellTouched(unsigned index) {
    engine::log("Cell %d is touched (Name: %s, Value: %i)", static_cast<int>(index), m_name.c_str(), m_value);
}
