/*
 * Times the map renderer on a map generated for the run. Map writes pictures and a map file into a
 * temporary folder, loads the file through QVMapReader, hands the result to the renderer and puts
 * the camera in the middle; all this is over before measureFrames begins. The two DrawMap runs
 * differ just in the side of the map, and DrawMap_oneArray draws ready quads in a single call for
 * comparison.
 */
#include "engine/map/QVGameMapRenderer.h"

#include <filesystem>
#include <fstream>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/MeasuredFrames.h"
#include "engine/graphics/QVCamera.h"
#include "engine/graphics/QVQuad.h"
#include "engine/map/QVMapReader.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/WireBytes.h"

using namespace engine;

// A frame in the middle of a map with trees everywhere: of the largest one, of one that is hardly larger than
// the screen, and the quads of that frame ready to draw in one array. What isn't visible should cost nothing.

namespace {

constexpr int kWidth = 480, kHeight = 800;
constexpr int kTile = 32;

class Map {
public:
    explicit Map(int side) {
        TestDriver::start(kWidth, kHeight);
        QVConfigManager::instance()->setInverseContentScale(1);
        Files::setPackageRoot(m_folder);
        std::filesystem::create_directories(m_folder + "map/png");
        for (const char* name : {"ground.png", "tree.png"}) {
            const Ref<Image> image = adopt(new Image(kTile * 2, kTile * 2));
            std::fill_n(image->pixels(), image->width() * image->height() * 4, uint8_t{200});
            image->savePng(m_folder + "map/png/" + name);
        }
        // The temporary stream closes at the end of this statement, so the file is complete when
        // the reader opens it.
        std::ofstream(m_folder + "map.m") << fileOf(side);
        reader.read("map.m");
        renderer->setGameMap(reader.getGameMap());

        QVCamera* camera = QVCamera::instance();
        camera->reset();
        camera->setViewport(0, 0, kWidth, kHeight);
        // Half of the map in pixels: 127 * 32 / 2 = 2032 for the large map, 432 for the small one,
        // which at 27 * 32 = 864 is little more than the 800 of the screen.
        camera->setX(static_cast<float>(side * kTile) / 2);
        camera->setY(static_cast<float>(side * kTile) / 2);
    }
    ~Map() {
        Files::setPackageRoot(".");
        std::filesystem::remove_all(m_folder);
    }

    QVMapReader reader;
    // Declared after reader and so destroyed before it, as its map comes from there.
    Ref<QVGameMapRenderer> renderer = adopt(new QVGameMapRenderer);

private:
    /// Ground everywhere, and a tree on every fourth cell of every fourth row.
    static std::string fileOf(int side) {
        const WireBytes properties =
            WireBytes().i32(1).text("").i8(kTile).i8(kTile).i8(side).i8(side).i32(0).i8(1).i8(1).zeros(3);
        const WireBytes images = WireBytes().i8(2).text("ground.png").text("").text("tree.png").text("");
        const WireBytes tileSets = WireBytes().i8(1).i8(0).i8(2).i8(2).i8(0);
        WireBytes trees;
        // The number of trees stands before them in the file, so they are gathered on their own
        // first. A side of 127 gives x = 0, 4 and so on up to 124, 32 in a row, and 32 * 32 = 1024
        // trees; a side of 27 gives 7 * 7 = 49.
        int count = 0;
        for (int y = 0; y < side; y += 4) {
            for (int x = 0; x < side; x += 4, ++count)
                trees.i8(2).i16(x * kTile).i16(y * kTile).i16(64).i16(64).i8(1).i8(0);
        }
        const WireBytes layers = WireBytes()
                                     .i8(3)
                                     .add(WireBytes().i8(2).i16(0).i8(side).i8(side).zeros(side * side))
                                     .add(WireBytes().i8(3).i16(count).add(trees))
                                     .add(WireBytes().i8(4).i16(0));
        return WireBytes()
            .object(properties)
            .object(images)
            .object(tileSets)
            .object(layers)
            .object(WireBytes().i8(0))
            .string();
    }

    // Ends in a slash because file names are appended to it as they are.
    const std::string m_folder = std::filesystem::temp_directory_path() / "QVGameMapRendererBench/";
};

void DrawMap(benchmark::State& state) {
    const Map map(static_cast<int>(state.range(0)));
    measureFrames(state, [&] { map.renderer->render(); });
}

void DrawMap_oneArray(benchmark::State& state) {
    const Map map(27);
    const Ref<Image> image = adopt(new Image(kTile, kTile));
    const Ref<Texture> texture = Texture::create(image);
    std::vector<Quad> quads;
    // Both ends are included: 800 / 32 = 25 gives 26 rows and 480 / 32 = 15 gives 16 columns, 416
    // quads in all, one row and one column beyond the screen.
    for (int y = 0; y <= kHeight / kTile; ++y) {
        for (int x = 0; x <= kWidth / kTile; ++x) {
            Quad quad;
            QVQuad::setQuadDefaultTexCoord(quad);
            QVQuad::upadateQuadByTransform({}, quad, x * kTile, (y + 1) * kTile, (x + 1) * kTile, y * kTile);
            quads.push_back(quad);
        }
    }
    measureFrames(state, [&] { Renderer::instance()->draw(texture->glName(), quads); });
}

}  // namespace

BENCHMARK(DrawMap)->ArgName("cells a side")->Arg(127)->Arg(27)->Apply(compared);
BENCHMARK(DrawMap_oneArray)->Apply(compared);
