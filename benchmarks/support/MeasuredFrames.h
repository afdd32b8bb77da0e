#pragma once

#include <GLES2/gl2.h>
#include <benchmark/benchmark.h>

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

/// Such frames, one after the other, and what each asks of GL.
template <class Draw>
void measureFrames(benchmark::State& state, Draw draw) {
    drawFrame(draw);  // the first one decodes the images
    const long before = counted_gl::calls();
    for (auto _ : state) drawFrame(draw);
    state.counters["GL calls"] = static_cast<double>(counted_gl::calls() - before) / state.iterations();
    state.counters["commands"] = engine::Renderer::instance()->commandsDrawn();
}
