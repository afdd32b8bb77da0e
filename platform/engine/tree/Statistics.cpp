/*
 * Counts frames and their time, and shows the averages in a label. The label is drawn in every
 * frame, but its text changes only once at least half a second has gathered. Then both counters
 * start again, so each figure covers just its own stretch.
 */
#include "platform/engine/tree/Statistics.h"

#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "platform/engine/tree/Window.h"

namespace engine {

namespace {

// Counts the node itself too, so a scene without children gives 1.
int countNodes(const Node* node) {
    int count = 1;
    for (const Node* child : node->children()) count += countNodes(child);
    return count;
}

}  // namespace

Statistics::Statistics() : m_label(Label::create("", kGameFont, 14)) {
    m_label->setAnchor({0, 0});
    m_label->setOutline({0, 0, 0}, 1);
}

Statistics::~Statistics() = default;

void Statistics::draw() {
    constexpr float kRefreshInterval = 0.5f;
    ++m_frames;
    m_seconds += Director::instance()->frameTime();
    if (m_seconds >= kRefreshInterval) refresh();
    m_label->visit();
}

void Statistics::refresh() {
    constexpr Point kMargin{4, 4};
    m_label->setPosition(Window::instance()->visibleOrigin() + kMargin);
    Renderer* renderer = Renderer::instance();
    renderer->flush();  // what the scene has issued becomes draw calls only now
    const Scene* scene = Director::instance()->runningScene();
    // 30 frames in 0.5 seconds show as 60 fps. The divisor can't be zero, as `draw` refreshes only
    // from half a second on.
    m_label->setString(formatted("%.0f fps, %d draw calls, %d nodes",
                                 static_cast<float>(m_frames) / m_seconds, renderer->glCallsDrawn(),
                                 scene ? countNodes(scene) : 0));
    m_frames = 0;
    m_seconds = 0;
}

}  // namespace engine
