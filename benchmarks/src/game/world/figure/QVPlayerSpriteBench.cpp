/*
 * Measures the drawing of dressed figures, first for 60 players at once and then for one seen for
 * the first time. writeClothes makes plain pictures and a sprite that refers to them, and
 * createPlayer picks a make for each slot. The counterparts use the same sizes without the sprite
 * code: Players60_oneArray computes the same places and turns in advance, and
 * FirstSight_imagesAlone loads as many images as a figure has pictures. Each benchmark needs a
 * Stage, which opens the window and must outlive what is drawn in it.
 */
#include "game/world/figure/QVPlayerSprite.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/MeasuredFrames.h"
#include "engine/graphics/QVBatchRenderer.h"
#include "engine/graphics/QVCamera.h"
#include "game/data/player/QVIcon.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/tree/Window.h"
#include "tests/support/SpriteFiles.h"

using namespace engine;

// A market: 60 players on the screen, each drawn from 10 fragment files, which come in a dozen makes. Beside
// it, as many quads of one texture, ready to draw, in one array. Goal: at most twice its time.
//
// And the first sight of one player, whose files lie on the disk, beside decoding their images alone.

namespace {

constexpr int kWidth = 480, kHeight = 800;
constexpr int kPlayers = 60, kMakes = 12;
constexpr int kSide = 40;

/// The appearance slots that dress a figure, and the first make of each.
constexpr std::pair<int, int> kClothes[] = {{1, 10001}, {2, 20001}, {3, 30001}, {4, 45001},  {5, 50001},
                                            {6, 60001}, {7, 70001}, {9, 80001}, {11, 100001}};
constexpr int kSecondPictureOfSlot9 = 90001;
// Nine slots and the second picture of slot 9 make ten.
constexpr int kPictures = std::size(kClothes) + 1;

/// Three in a row, overlapping by half, and a little turned.
PlacedPicture placed(int picture) {
    // Positions are in tenths of a pixel: columns at -200, 0 and 200 lie 20 pixels apart, half of
    // kSide. Picture 4 lands at x 0 and y -400, turned by 4.
    return {.slot = picture,
            .x = (picture % 3 - 1) * kSide * 5,
            .y = -(picture / 3 + 1) * kSide * 5,
            .turn = picture};
}

Point placeOf(int player) {
    // Scattered, yet the same in every run and in both benchmarks of the crowd: player 5 stands at
    // 655 % 480 = 175 and 1385 % 800 = 585.
    return {static_cast<float>(player * 131 % kWidth), static_cast<float>(player * 277 % kHeight)};
}

Image plain(int shade) {
    Image image(kSide, kSide);
    std::fill_n(image.pixels(), kSide * kSide * 4, static_cast<uint8_t>(shade));
    return image;
}

// The order of numbers matters: a picture's slot is its index in this list, so the second picture
// of slot 9 comes last, as number 9. Shades go from 255 down to 255 - 11 * 9 = 156 and so fit into
// a byte.
void writeClothes(const SpriteFiles& files) {
    std::vector<PlacedPicture> figure;
    for (int i = 0; i < kPictures; ++i) figure.push_back(placed(i));
    std::vector<int> numbers;
    for (const auto& [slot, first] : kClothes) {
        numbers.push_back(first);
        for (int make = 0; make < kMakes; ++make)
            files.writeFragmentFile(first + make, plain(255 - make * 9));
    }
    numbers.push_back(kSecondPictureOfSlot9);
    files.writeFragmentFile(kSecondPictureOfSlot9, plain(255));
    files.writeSprite("man_sword_m", numbers, {frameOf(figure), frameOf(figure)},
                      {animationOf(0, {0, 1}, 5)});
}

QVSprite* createPlayer(int number) {
    QVIcon icon;
    // Player 8 wears in slot 3 the make (24 + 1) % 12 = 1, which is file 30002.
    for (const auto& [slot, first] : kClothes) icon.set(slot, first + (number * slot + number / 7) % kMakes);
    QVSprite* player = QVPlayerSprite::createPlayerSprite(icon, false);
    player->setDrawSpace(QVSpace::World);
    player->setPosition(placeOf(number));
    return player;
}

class Stage {
public:
    Stage() {
        Window::instance()->open(Window::Kind::OffScreen, kWidth, kHeight);
        QVCamera::instance()->setViewport(0, 0, kWidth, kHeight);
        // The camera looks at the middle of the area over which placeOf spreads the players.
        QVCamera::instance()->setX(kWidth / 2);
        QVCamera::instance()->setY(kHeight / 2);
    }
    ~Stage() {
        // The shared renderer outlives the stage, so it has to give up its image while the window
        // is still open.
        QVBatchRenderer::instance()->setImage(nullptr);
        Window::instance()->close();
    }
};

void Players60(benchmark::State& state) {
    const Stage stage;
    const SpriteFiles files;
    writeClothes(files);
    std::vector<Ref<QVSprite>> players;
    for (int i = 0; i < kPlayers; ++i) players.emplace_back(createPlayer(i));
    measureFrames(state, [&] {
        for (const Ref<QVSprite>& player : players) player->draw();
    });
}

Quad readyToDraw(const Point& foot, const PlacedPicture& placed) {
    // A full turn has 256 parts, counted in the negative direction: a turn of 4 is about -5.6
    // degrees.
    constexpr float kTurn = -2 * 3.1415927f / 256;
    Transform transform;
    QVQuad::updateTransformByScaleAndRotation(transform, 1, 1, placed.turn * kTurn);
    Quad quad;
    QVQuad::setupQuadTransform(transform, quad, foot.x + placed.x / 10.f, foot.y + placed.y / 10.f, kSide,
                               kSide, QVSpace::World);
    QVQuad::setQuadDefaultTexCoord(quad);
    return quad;
}

void Players60_oneArray(benchmark::State& state) {
    const Stage stage;
    const Ref<Texture> texture = Texture::create(adopt(new Image(plain(255))));
    std::vector<Quad> quads;
    for (int player = 0; player < kPlayers; ++player) {
        for (int i = 0; i < kPictures; ++i) quads.push_back(readyToDraw(placeOf(player), placed(i)));
    }
    measureFrames(state, [&] { Renderer::instance()->draw(texture->glName(), quads); });
}

void FirstSight(benchmark::State& state) {
    const Stage stage;
    const SpriteFiles files;
    writeClothes(files);
    // Drawn before the measurement, so that the setup for a first drawing isn't charged to player
    // 1. Player 0 wears make 0 everywhere and player 1 the make equal to the slot's number, never
    // 0, so they share no file of kClothes.
    const Ref<QVSprite> somebodyElse = createPlayer(0);
    drawFrame([&] { somebodyElse->draw(); });
    for (auto _ : state) {
        {
            // The scope ends before the release below, so that player 1 no longer holds its files
            // and the next pass has to load them again.
            const AutoreleaseScope scope;
            drawFrame([] { createPlayer(1)->draw(); });
        }
        state.PauseTiming();
        QVResourceManager::instance()->releaseUnusedResource();
        state.ResumeTiming();
    }
}

void FirstSight_imagesAlone(benchmark::State& state) {
    const Stage stage;
    const std::string file = std::filesystem::temp_directory_path() / "QVPlayerSpriteBench.png";
    // Written once, outside the measured time; each pass then loads this file ten times.
    plain(255).savePng(file);
    for (auto _ : state) {
        const AutoreleaseScope scope;
        drawFrame([&] {
            for (int i = 0; i < kPictures; ++i) {
                const auto image = adopt(new Image);
                image->load(file);
                Texture::create(image)->drawAt({});
            }
        });
    }
    std::filesystem::remove(file);
}

}  // namespace

BENCHMARK(Players60)->Apply(compared);
BENCHMARK(Players60_oneArray)->Apply(compared);
BENCHMARK(FirstSight)->Apply(compared);
BENCHMARK(FirstSight_imagesAlone)->Apply(compared);
