#pragma once

#include "devtools/navigator/BaseTest.h"

/// Particles made by code, and by layouts. One emitter shows at a time.
class ParticleTest : public BaseTest {
public:
    static const char* getName() { return "engine.ParticleTest"; }
    static ParticleTest* create() { return new ParticleTest; }

    ParticleTest();

private:
    void showMenu(const std::vector<SubTest>& emitters);
    void showSnow();
    void showMovingFire();
    void showLayout(const char* layout, float x, float y);
    void place(engine::Node* emitter, const engine::Point& position);

    engine::Weak<engine::Node> m_emitter;
};
