#pragma once

#include <array>

#include "devtools/navigator/BaseTest.h"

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
        float x = 0;  ///< In the world.
        float y = 0;
        int8_t code = 0;  ///< A QVTrans.
    };

    void addName(const Entry& entry);

    engine::Ref<engine::Texture> m_texture;
    std::array<Entry, 8> m_entries;
};
