#pragma once

#include <GLES2/gl2.h>
#include <benchmark/benchmark.h>

#include <algorithm>
#include <vector>

#include "benchmarks/support/CountedGl.h"
#include "platform/engine/draw/Renderer.h"

/// One frame, until GL is done with it.
template <class Draw>
void drawFrame(Draw draw) {
    engine::Renderer::instance()->beginFrame();
    draw();
    engine::Renderer::instance()->flush();
    glFinish();
}

/// The quads that one frame draws, as GL gets them.
template <class Draw>
std::vector<engine::Quad> quadsOf(Draw draw) {
    std::vector<char> vertices;
    counted_gl::copyVerticesTo(&vertices);
    drawFrame(draw);
    counted_gl::copyVerticesTo(nullptr);
    std::vector<engine::Quad> quads(vertices.size() / sizeof(engine::Quad));
    std::copy_n(vertices.data(), quads.size() * sizeof(engine::Quad), reinterpret_cast<char*>(quads.data()));
    return quads;
}

/// Measures frames, one after the other, and counts the GL calls and the commands of each.
template <class Draw>
void measureFrames(benchmark::State& state, Draw draw) {
    drawFrame(draw);  // the first one decodes the images
    const long before = counted_gl::calls();
    for (auto _ : state) drawFrame(draw);
    state.counters["GL calls"] = static_cast<double>(counted_gl::calls() - before) / state.iterations();
    state.counters["commands"] = engine::Renderer::instance()->commandsDrawn();
}
