#pragma once

#include <vector>

#include "devtools/navigator/BaseTest.h"
#include "engine/graphics/QVQuad.h"

namespace engine {
class Texture;
}

/// The same picture, flipped and turned in the eight ways that maps know.
class TransformTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.Transform"; }
    static TransformTest* create() { return new TransformTest; }

    TransformTest();
    ~TransformTest() override;
    void draw() override;

private:
    struct Entry {
        engine::Point corner;  ///< In the world.
        QVTrans code = kTransNone;
    };

    void addName(const char* name, engine::Point corner);

    engine::Ref<engine::Texture> m_texture;
    std::vector<Entry> m_entries;
};
