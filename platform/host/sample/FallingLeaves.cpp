/*
 * Moves up to 14 leaves along paths computed afresh from the total distance fallen, so no leaf
 * needs a state of its own.
 */
#include "platform/host/sample/FallingLeaves.h"

#include <cmath>

#include "platform/engine/draw/Sprite.h"

using namespace engine;

FallingLeaves* FallingLeaves::create(const std::string& picture) {
    auto* leaves = createWithInit<FallingLeaves>();
    for (int i = 0; i < 14; ++i) {
        Sprite* leaf = Sprite::create(picture);
        if (!leaf) break;
        leaf->setScale(0.5f + 0.13f * static_cast<float>(i % 5));
        if (i % 3 == 0) leaf->setColor({255, 200, 120});
        leaves->addChild(leaf);
    }
    // Gives the leaves their places before the first frame.
    leaves->update(0);
    leaves->scheduleUpdate();
    return leaves;
}

void FallingLeaves::update(float seconds) {
    constexpr float height = 860;  // a little more than the screen, so that none appears in the open
    m_fallen += 55 * seconds;
    float i = 0;
    for (Node* leaf : children()) {
        // Leaf 5 falls at 0.8 of the common speed and starts 1055 further on: after 100 units its
        // way is (80 + 1055) mod 860 = 275. At 860 it starts again from the top.
        const float way = std::fmod(m_fallen * (0.7f + 0.1f * std::fmod(i, 4.f)) + i * 211, height);
        const float swing = std::sin(way / 55 + i);
        leaf->setPosition(std::fmod(i * 173, 560.f) - way / 6 + 24 * swing, height - 30 - way);
        leaf->setRotation(50 * swing + i * 40);
        ++i;
    }
}
