#pragma once

#include <vector>

#include "devtools/navigator/BaseTest.h"

namespace engine {
class Texture;
}

/// Any number of turning pictures, drawn by the batch renderer.
class BatchRendererTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.BatchRenderer"; }
    static BatchRendererTest* create() { return new BatchRendererTest; }

    BatchRendererTest();
    ~BatchRendererTest() override;
    void draw() override;

private:
    struct Instance {
        float x = 0;
        float y = 0;
        float scaleX = 1;
        float scaleY = 1;
        float rotation = 0;       ///< Radians.
        float rotationSpeed = 0;  ///< Radians a second.
        float alpha = 1;
    };

    void addControls();
    static void toggleRotation(engine::Object* item);
    void addInstances(int count);
    void removeInstances(int count);
    void showCount();

    static inline bool s_rotates = true;  // static, so that the next scene has the same setting

    engine::Ref<engine::Texture> m_texture;
    std::vector<Instance> m_instances;
    engine::Weak<engine::Label> m_countLabel;
};
