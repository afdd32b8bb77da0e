/*
 * Draws game maps with figures standing where the map's NPC objects are. page packs a map number,
 * render mode, centre and zoom into a function that creates a MapView on the stage. MapView loads
 * the map, wraps a sprite from createFigure in a Passerby for each NPC object, hands it to the
 * renderer and aims the shared QVCamera, which it moves on in update and resets when destroyed.
 * Looks are derived from a running number, so a map gets the same figures each time.
 */
#include "engine/graphics/QVCamera.h"
#include "engine/map/QVMapRenderable.h"
#include "engine/map/QVNPCMapObject.h"
#include "game/data/player/QVIcon.h"
#include "game/world/QVMapRenderNode.h"
#include "game/world/figure/MountSprite.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "tests/gallery/Gallery.h"

namespace {

/// Somebody who stands on the map.
class Passerby : public engine::Object, public QVMapRenderable {
public:
    Passerby(QVSprite* sprite, const engine::Point& place) : m_sprite(sprite) {
        // World space makes the sprite follow the map under the camera; the position set next is
        // in map coordinates too.
        m_sprite->setDrawSpace(QVSpace::World);
        m_sprite->setPosition(place);
    }

    void update() override {}
    // The elapsed time is dropped and update is empty, so nothing in this class advances the
    // sprite's animation.
    void render(float) override { m_sprite->draw(); }
    engine::Rect getBoundingBox() override { return m_sprite->getBoundingBox(); }
    engine::Point getReferencePoint() override { return m_sprite->position(); }
    float getWorldX() override { return m_sprite->x(); }
    float getWorldY() override { return m_sprite->y(); }

private:
    engine::Ref<QVSprite> m_sprite;
};

/// The clothes of the people in resources/looks.txt.
QVIcon clothes(int number) {
    constexpr int kMen[] = {11, 13, 14, 17}, kWomen[] = {5012, 5015, 5016, 5019};
    const int sex = number % 2;
    QVIcon icon;
    // Defaults go first because the loop replaces slots 1, 3, 5 and 6 and leaves the others as set
    // here.
    QVPlayerSprite::setIconToDefault(icon, sex);
    // For number 3 the sex is 1 and 3 / 2 % 4 is 1, which picks 5015, so slot 5 gets 50000 + 5015
    // = 55015. The number must not be negative, as it ends up as an array index.
    for (const int slot : {1, 3, 5, 6})
        icon.set(slot, slot * 10'000 + (sex == 1 ? kWomen : kMen)[number / 2 % 4]);
    return icon;
}

/// Everybody in turn: on foot, riding, and a monster.
QVSprite* createFigure(int number) {
    constexpr int kMount = 1, kMonster = 10'003;
    // Of five numbers in a row, remainders 0 to 2 walk, 3 rides and 4 is the monster; number 8
    // therefore rides, in the clothes of number 8.
    if (number % 5 == 3) return MountSprite::createMountSpriteByPlayerIcon(kMount, clothes(number));
    if (number % 5 == 4) return QVPlayerSprite::createPlayerSpriteByNPCIconID(kMonster);
    return QVPlayerSprite::createPlayerSprite(clothes(number), false);
}

/// A map with somebody in the place of each NPC. The camera walks the last steps to where it looks.
class MapView : public engine::Node {
public:
    MapView(int map, QVGameMapRenderer::RenderMode mode, const engine::Point& centre, float zoom) {
        addChild(m_map);
        // Has to come before the NPC list and the pixel size are read, since both belong to the
        // loaded map.
        m_map->loadMap("map/map/" + std::to_string(map) + ".m");
        for (const auto& each : m_map->getGameMap()->getNPCObjectList()) {
            const engine::Rect& cell = static_cast<const QVNPCMapObject&>(*each).getCell();
            // Middle of the cell across, and 4 short of its far edge down: a cell at 64, 96 of
            // size 32 by 32 gives 80, 124.
            const engine::Point foot{cell.origin.x + cell.size.width / 2, cell.maxY() - 4};
            // The size is read before the push, so the first figure gets number 0.
            m_people.push_back(
                engine::adopt(new Passerby(createFigure(static_cast<int>(m_people.size())), foot)));
            m_map->getRenderer()->addPlayerRenderable(m_people.back(), false);
        }
        QVCamera* camera = QVCamera::instance();
        camera->setViewport(0, 0, 480, 800);
        camera->setZoom(zoom);
        // Starts short of the goal, so there is a way left to go: for map-village with centre 700,
        // 500 the camera begins at 600, 440.
        camera->setX(centre.x - 100);
        camera->setY(centre.y - 60);
        camera->setMinPoint(0, 0);
        // Together with the minimum of 0, 0 this bounds the camera by the map's size in pixels.
        camera->setMaxPoint(static_cast<float>(m_map->getGameMap()->pixelWidth),
                            static_cast<float>(m_map->getGameMap()->pixelHeight));
        // m_goal is a bare node that is not added to the tree; it just gives the camera a point to
        // follow.
        m_goal->setPosition(centre);
        camera->setTarget(m_goal);
        m_map->getRenderer()->setRenderMode(mode);
        // Asks for update to be called on each frame; without it the camera would stay at its
        // starting point.
        scheduleUpdate();
    }
    ~MapView() override {
        // The camera outlives the view, so it must let go of m_goal here, while the member still
        // exists.
        QVCamera::instance()->setTarget(nullptr);
        QVCamera::instance()->reset();
    }

    void update(float seconds) override { QVCamera::instance()->update(seconds); }

private:
    engine::Ref<QVMapRenderNode> m_map = QVMapRenderNode::create();
    std::vector<engine::Ref<Passerby>> m_people;
    engine::Ref<engine::Node> m_goal = engine::Node::create();
};

GalleryPage page(const std::string& name, int map, QVGameMapRenderer::RenderMode mode,
                 const engine::Point& centre, float zoom = 1) {
    // Captured by value because the function runs after page has returned, when references to its
    // arguments may no longer hold.
    const auto show = [=](engine::Scene* stage) {
        stage->addChild(engine::autoreleased(new MapView(map, mode, centre, zoom)));
    };
    return {name, show, 3};
}

/// All of a level.
GalleryPage dungeon(int map) {
    // dungeon(10101) becomes map-dungeon-10101; the fifteen levels share one centre and zoom.
    return page("map-dungeon-" + std::to_string(map), map, QVGameMapRenderer::CameraDepth, {464, 656}, 0.5f);
}

const GalleryPages kPages = {
    page("map-village", 1001, QVGameMapRenderer::CameraDepth, {700, 500}),
    page("map-forest", 1006, QVGameMapRenderer::SingleBuffer, {480, 800}),
    page("map-town", 1009, QVGameMapRenderer::Carmarck, {600, 900}, 1.5f),
    page("map-village-whole", 1001, QVGameMapRenderer::CameraDepth, {700, 800}, 0.33f),
    page("map-forest-whole", 1006, QVGameMapRenderer::CameraDepth, {750, 900}, 0.31f),
    page("map-town-whole", 1009, QVGameMapRenderer::CameraDepth, {800, 800}, 0.29f),
    dungeon(10101),
    dungeon(10102),
    dungeon(10103),
    dungeon(10201),
    dungeon(10202),
    dungeon(10203),
    dungeon(10301),
    dungeon(10302),
    dungeon(10303),
    dungeon(10401),
    dungeon(10402),
    dungeon(10403),
    dungeon(10501),
    dungeon(10502),
    dungeon(10503),
};

}  // namespace
