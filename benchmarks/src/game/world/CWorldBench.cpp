/*
 * Measures a crowded world in two ways: the steady frame with 60 walking players, and the frame
 * that changes the map. Feast owns the players, moves them from map to map and drives world,
 * camera and scene by hand. Each of the two has a counterpart for the bare minimum of work: the
 * quads of one such frame drawn as a single array, and the pictures of both maps decoded without
 * anything else. The helpers in between find out which pictures a drawn map has needed.
 */
#include "game/world/CWorld.h"

#include <set>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/MeasuredFrames.h"
#include "benchmarks/support/SilentLog.h"
#include "engine/graphics/QVCamera.h"
#include "engine/map/QVGameMap.h"
#include "engine/map/QVMapImageCache.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/sprite/QVFragmentFile.h"
#include "engine/sprite/QVSpriteData.h"
#include "engine/util/QVDataBlock.h"
#include "game/TAVSetup.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/view/scene/TAVBaseScene.h"
#include "game/world/CModel.h"
#include "game/world/CModelMover.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "tests/support/OpenWorld.h"

using namespace engine;

// A feast in the village: 60 dressed players on the screen, all walking, with their names over them. The same
// after a dozen changes of maps and scenes. Beside it, the quads of such a frame in one array. Goal: at most
// twice its time.
//
// And the frame that changes the map, beside decoding alone what it shows: so long does the game stand still.

namespace {

constexpr int32_t kVillage = 1001, kForest = 1006, kTown = 1009;
constexpr int kPlayers = 60;
constexpr Point kSquare{21, 18};
constexpr int kColumns = 12, kRows = 20;  // of the cells on the screen
constexpr int kMakes = 5;                 // of each thing that can be worn

QVIcon clothesOf(int player) {
    constexpr int kWeapons[] = {100'000, 180'000, 190'000, 200'000};
    const int sex = player % 2;
    // Player 7 with first 60'000 and step 3: sex 1 adds 5000, 7 * 3 / 2 is 10, 10 % 5 is 0, and
    // the last 1 makes it 65'001. The different steps keep the pieces of clothing from changing in
    // the same rhythm.
    const auto make = [&](int first, int step) {
        return first + sex * 5000 + player * step / 2 % kMakes + 1;
    };
    QVIcon icon;
    // Halving the number first gives players 6 and 7, who differ in sex, the same make: 10'004 and
    // 15'004.
    icon.set(1, 10'001 + sex * 5000 + player / 2 % 4);
    icon.set(2, 20'001);
    icon.set(3, 30'001 + sex * 5000 + player / 2 % 4);
    icon.set(4, 45'001 + player / 3 % kMakes);
    icon.set(5, make(50'000, 1));
    icon.set(6, make(60'000, 3));
    icon.set(7, make(70'000, 5));
    icon.set(9, make(80'000, 7));
    // The weapon's kind changes with each player, its make after every four: player 7 gets 200'000
    // + 1 + 1.
    icon.set(QVIcon::Weapon1, kWeapons[player % 4] + player / 4 % kMakes + 1);
    icon.set(QVIcon::Sex, sex);
    return icon;
}

template <class Player>
Ref<Player> createPlayer(int number, int gx, int gy) {
    const Ref<Player> player = adopt(new Player);
    // The ids are unique, with 10'001 for the own player, number 0. goTo finds the own model by
    // this id.
    player->m_id = 10'001 + number;
    player->m_name = formatted("玩家%d", number);
    player->m_icon = clothesOf(number);
    player->set(TAVAttrID::GridX, gx);
    player->set(TAVAttrID::GridY, gy);
    return player;
}

class Stage : public TAVBaseScene {
public:
    // The world's root node is handed from stage to stage. It must leave its former parent before
    // it is added here.
    void onEnter() override {
        TAVBaseScene::onEnter();
        Node* root = CWorld::instance()->getRootNode();
        root->removeFromParent();
        addChild(root);
    }
};

class Feast {
public:
    Feast() {
        TestDriver::start();
        TAVSetup::setupEngine();
        TAVSetup::setupListeners();
        openPackedWorld();
        for (int i = 1; i < kPlayers; ++i) {
            // Columns 15 to 26 and rows 9 to 28. Since the pair of remainders repeats only after
            // 60 numbers, no two players start on the same cell, and none on kSquare. Player 13
            // gets column 15 + 1 and row 9 + 91 % 20, so (16, 20).
            m_others.push_back(createPlayer<TAVMapPlayer>(i, static_cast<int>(kSquare.x) - 6 + i % kColumns,
                                                          static_cast<int>(kSquare.y) - 9 + i * 7 % kRows));
        }
        goTo(kVillage);
        enterScene();
    }
    ~Feast() {
        // The stage that shows the world's root node goes first, then the world, and the files
        // they were read from last.
        Director::instance()->reset();
        CWorld::instance()->cleanWorld(false);
        closePackedWorld();
    }

    void goTo(int32_t map) {
        // The map number stands in both the upper and the lower part of the id: 1001 gives 1001 *
        // 65536 + 1001 = 65'602'537.
        CWorld::instance()->refreshWorld(int64_t{map} << 16 | map, m_own, kSquare, nullptr, m_others, {});
        // These are raw pointers to models of the world, so they are fetched anew after each
        // refresh. The own player is looked up and added separately.
        m_walkers = CWorld::instance()->getMapPlayerList();
        m_walkers.push_back(CWorld::instance()->getModel(m_own->m_id));
    }

    static void enterScene() {
        Director::instance()->replaceScene(adopt(new Stage));
        TestDriver::frame();
    }

    void showFrame() {
        for (CModel* walker : m_walkers) {
            constexpr int kRight = 1, kLeft = 2, kDown = 3, kUp = 4;
            CModelMover* mover = walker->getMover();
            // Two steps each to the right, down, left and up lead back to the starting cell.
            // Whoever has finished gets the same round again, so everybody keeps walking and
            // nobody drifts off the screen.
            if (mover->isMoveDone())
                mover->updateFollowerMoveList({kRight, kRight, kDown, kDown, kLeft, kLeft, kUp, kUp}, 0);
        }
        // A fixed time step, so that the distance walked in a frame doesn't depend on the speed of
        // the machine.
        CWorld::instance()->update(1.f / 60);
        QVCamera::instance()->update(1.f / 60);
        Director::instance()->runningScene()->visit();
    }

private:
    const SilentLog m_silence;
    const Ref<TAVPlayer> m_own =
        createPlayer<TAVPlayer>(0, static_cast<int>(kSquare.x), static_cast<int>(kSquare.y));
    std::vector<Ref<TAVMapPlayer>> m_others;
    std::vector<CModel*> m_walkers;
};

void Village60Players(benchmark::State& state) {
    Feast feast;
    for (int change = 0; change < state.range(0); ++change) {
        // Each change ends in the village, so the measured frames show the same map for any
        // argument. With 12 changes, 36 maps have been shown before. The frame drawn on each map
        // makes its pictures really get used.
        for (const int32_t map : {kForest, kTown, kVillage}) {
            feast.goTo(map);
            drawFrame([&] { feast.showFrame(); });
        }
        Feast::enterScene();
    }
    measureFrames(state, [&] { feast.showFrame(); });
    state.counters["draw calls"] = Renderer::instance()->glCallsDrawn();
}

void Village60Players_oneArray(benchmark::State& state) {
    Feast feast;
    drawFrame([&] { feast.showFrame(); });
    const std::vector<Quad> quads = quadsOf([&] { feast.showFrame(); });
    // All quads share this one texture, so a single call can draw them; what they show doesn't
    // matter here.
    const Ref<Image> image = adopt(new Image(40, 40));
    std::fill_n(image->pixels(), 40 * 40 * 4, uint8_t{200});
    const Ref<Texture> texture = Texture::create(image);
    measureFrames(state, [&] { Renderer::instance()->draw(texture->glName(), quads); });
    state.counters["quads"] = static_cast<double>(quads.size());
}

// ---- From one map to the next

void ChangeMap(benchmark::State& state) {
    Feast feast;
    // The feast begins in the village, so the forest comes first, and each pass truly changes the
    // map.
    int32_t next = kForest;
    for (auto _ : state) {
        feast.goTo(next);
        drawFrame([&] { feast.showFrame(); });
        // Part of the measured time: what the old map leaves in the pool is let go within the pass
        // that caused it.
        TestDriver::drainPool();
        next = next == kForest ? kVillage : kForest;
    }
}

using Encoded = std::vector<uint8_t>;

Encoded encodedImageOf(int fragmentFile) {
    const auto in =
        QVResourceReader::instance()->readBlock(QVSpriteData::getFragmentFullPathByID(fragmentFile));
    // A first byte other than 0 means that a short stands before the length, and it has to be read
    // past. Without a block the result is empty.
    if (in && in->readByte() != 0) in->readShort();
    return in ? in->readByteArray(in->readInt()) : Encoded();
}

/// What has been decoded to show the map and who is there.
std::vector<Encoded> picturesOnScreen() {
    std::vector<Encoded> pictures;
    const QVGameMap& map = *CWorld::instance()->getGameMap();
    const QVMapPicture* ground = map.getTileSetObject(0)->image;
    for (int id = 0; id < QVMapImageCache::instance()->getCount(); ++id) {
        const QVMapPicture* picture = QVMapImageCache::instance()->getImage(id);
        // Pictures of width 0 are passed over, except the one of the first tile set, which counts
        // whatever its width.
        if (!picture || (picture->getWidth() == 0 && picture != ground)) continue;
        const auto in = QVResourceReader::instance()->readBlock(QVMapImageCache::MAP_IMAGE_PREFIX +
                                                                std::string(map.getImageName(id)));
        pictures.push_back(in->readByteArray(in->available()));
    }
    // A set, because players who wear the same make share a file, which is to be counted once.
    std::set<int> files;
    for (CModel* model : CWorld::instance()->getModelInRange(0, 0, -1, -1)) {
        if (!model->isDrawn() || !model->getModelSprite()) continue;
        QVSpriteData* data = model->getModelSprite()->getSpriteData();
        for (int slot = 0; slot < data->getFragmentFileCount(); ++slot) {
            const QVFragmentFile* file = data->getFragmentFile(slot);
            if (file && file->getTextureX() > 0) files.insert(file->getNumber());
        }
    }
    for (const int number : files) pictures.push_back(encodedImageOf(number));
    return pictures;
}

void ChangeMap_picturesAlone(benchmark::State& state) {
    Feast feast;
    std::vector<Encoded> pictures[2];
    for (const int32_t map : {kForest, kVillage}) {
        feast.goTo(map);
        drawFrame([&] { feast.showFrame(); });
        // The comparison serves as index: 0 for the forest, 1 for the village. The frame before
        // must have been drawn, since the list is made from what is loaded by then.
        pictures[map == kVillage] = picturesOnScreen();
    }
    int map = 0;
    for (auto _ : state) {
        for (const Encoded& encoded : pictures[map]) {
            const Ref<Image> image = adopt(new Image);
            if (!image->decode(encoded.data(), encoded.size())) state.SkipWithError("no picture");
        }
        map = 1 - map;
    }
    // Passes alternate between the two maps, so the mean of both is the number decoded in a pass.
    state.counters["pictures"] = static_cast<double>(pictures[0].size() + pictures[1].size()) / 2;
}

}  // namespace

BENCHMARK(Village60Players)->ArgName("changes")->Arg(1)->Arg(12)->Apply(compared);
BENCHMARK(Village60Players_oneArray)->Apply(compared);
BENCHMARK(ChangeMap)->Apply(compared);
BENCHMARK(ChangeMap_picturesAlone)->Apply(compared);
