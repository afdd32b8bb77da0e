/*
 * Measures what a frame costs for a tree of empty nodes, without GL, by running frames over one
 * scene that is built beforehand.
 */
#include <benchmark/benchmark.h>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using namespace engine;

/// A whole frame over 3,000 nodes that do nothing, in views of ten. Goal: under 1 ms.
static void frameOfIdleNodes(benchmark::State& state) {
    constexpr int kViews = 300, kPartsPerView = 9;
    TestDriver::start(480, 800, Window::Kind::NoGl);
    Scene* scene = Scene::create();
    for (int i = 0; i < kViews; ++i) {
        Node* view = Node::create();
        for (int part = 0; part < kPartsPerView; ++part) view->addChild(Node::create());
        scene->addChild(view);
    }
    Director::instance()->runFirstScene(scene);
    // Keeps work that just the first frame has to do out of the measurement.
    TestDriver::frame();
    for (auto _ : state) TestDriver::frame();
}
BENCHMARK(frameOfIdleNodes)->Unit(benchmark::kMillisecond);
