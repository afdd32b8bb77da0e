/*
 * Compares the engine's renderer with SDL's on one scene: small textured squares at random places,
 * each passed in a draw call of its own. places and picture give both sides equal input, and
 * measure times both in the same way. Each side opens its window first, since textures need a GL
 * context, and gives up its textures before that window goes.
 */
#include <GLES2/gl2.h>
#include <SDL.h>

#include <random>
#include <vector>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/CountedGl.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/tree/Window.h"

using namespace engine;

// 10,000 small quads a frame, each issued by itself, as sprites and map tiles do. The argument is the number
// of textures that take turns.

namespace {

constexpr int kWidth = 480, kHeight = 800, kQuads = 10000;
constexpr float kSide = 8;
constexpr int kPicture = 32;

std::vector<Point> places() {
    // The default seed is the same in each run, so both renderers get the same 10,000 places. The
    // upper limits leave room for a whole quad: x goes up to 480 - 8 = 472.
    std::minstd_rand random;
    std::uniform_real_distribution<float> x(0, kWidth - kSide), y(0, kHeight - kSide);
    std::vector<Point> all(kQuads);
    for (Point& place : all) place = {x(random), y(random)};
    return all;
}

Ref<Image> picture(int number) {
    const Ref<Image> image = adopt(new Image(kPicture, kPicture));
    // The cast keeps the lowest 8 bits, which gives each number a pattern of its own: at i = 100
    // picture 1 has 100 and picture 3 has 300 - 256 = 44.
    for (int i = 0; i < kPicture * kPicture * 4; ++i) image->pixels()[i] = static_cast<uint8_t>(i * number);
    return image;
}

/// Runs the frames, until GL is done with each, and counts its calls.
template <class Frame>
void measure(benchmark::State& state, Frame drawFrame) {
    drawFrame();  // the first one makes room
    const long before = counted_gl::calls();
    for (auto _ : state) {
        drawFrame();
        glFinish();
    }
    state.counters["GL calls"] = static_cast<double>(counted_gl::calls() - before) / state.iterations();
}

void QuadsByEngine(benchmark::State& state) {
    Window::instance()->open(Window::Kind::OffScreen, kWidth, kHeight);
    std::vector<Ref<Texture>> textures;
    for (int i = 0; i < state.range(0); ++i) textures.push_back(Texture::create(picture(i + 1)));
    const std::vector<Point> all = places();

    Renderer* renderer = Renderer::instance();
    measure(state, [&] {
        renderer->beginFrame();
        for (size_t i = 0; i < all.size(); ++i) {
            const Quad quad = Quad::of({all[i], {kSide, kSide}}, {0, 0, 1, 1}, {});
            // With one texture all quads share it; with 40, quad 41 takes texture 1, and each quad
            // needs another texture than the one before.
            renderer->draw(textures[i % textures.size()]->glName(), {&quad, 1});
        }
        renderer->flush();
    });
    // Textures are freed while the window's GL context still exists; left to the end of the
    // function, they would go after close.
    textures.clear();
    Window::instance()->close();
}

void QuadsBySdl(benchmark::State& state) {
    // SDL's video starts with the engine's window and stays up after it.
    Window::instance()->open(Window::Kind::OffScreen, kWidth, kHeight);
    Window::instance()->close();
    SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");
    // SDL stops batching when a driver is named by a hint, as above, unless this one asks for it.
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");  // as the engine's
    SDL_Window* window = SDL_CreateWindow("", 0, 0, kWidth, kHeight, SDL_WINDOW_OPENGL | SDL_WINDOW_HIDDEN);
    SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED);
    if (!renderer) {
        state.SkipWithError(SDL_GetError());
        return;
    }
    std::vector<SDL_Texture*> textures;
    for (int i = 0; i < state.range(0); ++i) {
        textures.push_back(SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC,
                                             kPicture, kPicture));
        SDL_UpdateTexture(textures.back(), nullptr, picture(i + 1)->pixels(), kPicture * 4);
        SDL_SetTextureBlendMode(textures.back(), SDL_BLENDMODE_BLEND);
    }
    const std::vector<Point> all = places();

    measure(state, [&] {
        // Two triangles, 0-1-2 and 2-1-3, share the edge between corners 1 and 2 and so cover the
        // square.
        constexpr int kCorners[] = {0, 1, 2, 2, 1, 3};
        constexpr SDL_Color kWhite{255, 255, 255, 255};
        SDL_RenderClear(renderer);
        for (size_t i = 0; i < all.size(); ++i) {
            const auto [x, y] = all[i];
            const SDL_Vertex corners[] = {{{x, y}, kWhite, {0, 0}},
                                          {{x, y + kSide}, kWhite, {0, 1}},
                                          {{x + kSide, y}, kWhite, {1, 0}},
                                          {{x + kSide, y + kSide}, kWhite, {1, 1}}};
            SDL_RenderGeometry(renderer, textures[i % textures.size()], corners, 4, kCorners, 6);
        }
        // Sends what is still batched to GL, so that the glFinish in measure waits for the whole
        // frame.
        SDL_RenderFlush(renderer);
    });
    // This frees the renderer's textures too, so the vector needs no loop of its own.
    SDL_DestroyRenderer(renderer);
    SDL_DestroyWindow(window);
}

}  // namespace

BENCHMARK(QuadsByEngine)->Arg(1)->Arg(40)->Apply(compared);
BENCHMARK(QuadsBySdl)->Arg(1)->Arg(40)->Apply(compared);
