/*
 * Moves a queue of three over a small map and checks cells, pixels, directions and states frame by
 * frame. The leader gets his ways through initMove(), and the followers' lists of steps change
 * along with it. Most tests drive the movers directly through frames(), so a step is an exact
 * number of calls; one goes through update() to bring in real time. The path finder and the queue
 * manager are shared by the whole program, so the fixture fills them before each test and empties
 * them afterwards.
 */
#include "game/world/CModelMover.h"

#include <gmock/gmock.h>

#include <random>

#include "engine/map/QVPathFinder.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/CMapPlayer.h"
#include "game/world/CModelQueue.h"
#include "game/world/CModelQueueMgr.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/DrawnBlocks.h"

using engine::Ref;
using testing::ElementsAre;

namespace {

// At 60 frames a second, one cell takes a tenth of a second.
constexpr int kFramesPerStep = 6;
using Cell = std::pair<int, int>;

/// A leader and two who follow him, on a map with a wall.
class CModelMoverTest : public testing::Test {
protected:
    CModelMoverTest() {
        engine::TestDriver::start();
        QVPathFinder::instance()->setBlockLayer(blocks);
        const Ref<CModelQueue> queue = engine::adopt(new CModelQueue);
        // All three start on the same cell, with the ids 100 to 102. The first one added leads,
        // and the order of adding is the order in the queue.
        for (int place = 0; place < 3; ++place) {
            const Ref<TAVMapPlayer> record = engine::adopt(new TAVMapPlayer);
            record->m_id = 100 + place;
            people.push_back(engine::adopt(new CMapPlayer(record)));
            people.back()->setModelSprite(QVPlayerSprite::create());
            people.back()->setPositionByGrid(1, 1);
            queue->addModel(people.back());
        }
        CModelQueueMgr::instance()->addModelQueue(queue);
    }
    // The blocks belong to the fixture and go with it, so the path finder has to let go of them
    // here.
    ~CModelMoverTest() override {
        CModelQueueMgr::instance()->clean();
        QVPathFinder::instance()->setBlockLayer(nullptr);
    }

    // Moves everybody once per frame, the leader before those behind him.
    void frames(int count) {
        for (int frame = 0; frame < count; ++frame) {
            for (const Ref<CMapPlayer>& each : people) each->getMover()->moveUpdate(0);
        }
    }
    static Cell cellOf(CModel* model) { return {model->get(TAVAttrID::GridX), model->get(TAVAttrID::GridY)}; }
    // Compares the pixels as well as the cell, so somebody who has stopped a little beside the
    // middle of his cell is noticed.
    static void expectToStandIn(CModel* model, const Cell& cell) {
        EXPECT_EQ(cellOf(model), cell);
        EXPECT_EQ(model->getWorldX(), CModel::gridXToPixelX(cell.first));
        EXPECT_EQ(model->getWorldY(), CModel::gridYToPixelY(cell.second));
    }

    // A # can't be entered. Column 6 is closed in rows 0 to 4, which leaves row 5 as the only way
    // to the right side.
    const Ref<QVBlockLayer> blocks = drawnBlocks({
        "......#.....",
        "......#.....",
        "......#..##.",
        "......#..##.",
        "......#.....",
        "............",
    });
    std::vector<Ref<CMapPlayer>> people;
};

}  // namespace

TEST_F(CModelMoverTest, EndsEachStepExactlyOnItsCell) {
    CMapPlayer* walker = people[0];
    const std::vector<Cell> goals = {{4, 1}, {4, 3}, {1, 3}, {1, 1}, {3, 3}, {1, 1}, {1, 3}, {3, 1}};
    for (const auto& [x, y] : goals) {
        SCOPED_TRACE(testing::Message() << "to " << x << ", " << y);
        ASSERT_TRUE(walker->getMover()->initMove(x, y));
        const int steps = static_cast<int>(walker->getMover()->getMoveList().size());
        // One frame short of the end he must still be walking. The first way has 3 steps: not done
        // after 17 frames, done after 18.
        frames(steps * kFramesPerStep - 1);
        EXPECT_FALSE(walker->getMover()->isMoveDone());
        frames(1);
        EXPECT_TRUE(walker->getMover()->isMoveDone());
        expectToStandIn(walker, {x, y});
    }
    EXPECT_FALSE(walker->getMover()->initMove(6, 0)) << "into the wall";
}

TEST_F(CModelMoverTest, WalksAsFastWhenFramesTakeLonger) {
    constexpr int kCells = 3;
    people[0]->getMover()->initMove(1 + kCells, 1);
    float seconds = 0;
    // Each frame lasts twice as long as usual, so the 3 cells that normally take 18 frames have to
    // be done in 9, after 0.3 seconds. The limit of one second ends the loop if he never arrives.
    for (; !people[0]->getMover()->isMoveDone(); seconds += 1.f / 30) {
        ASSERT_LT(seconds, 1);
        engine::TestDriver::frame(1.f / 30);
        people[0]->update();
    }
    EXPECT_FLOAT_EQ(seconds, kCells * kFramesPerStep / 60.f);
}

TEST_F(CModelMoverTest, LooksWhereItsStepLeadsWhenAnotherWayFollows) {
    CMapPlayer* walker = people[0];
    walker->getMover()->initMove(5, 1);
    // Two of the six frames of the first step are over, so the new way to the left comes in the
    // middle of it.
    frames(2);
    walker->getMover()->initMove(1, 1);
    // Even asking outright for the new direction must not turn him before the step is finished.
    walker->getMover()->changeDirection(walker->getMover()->getMoveList().back());
    frames(1);
    EXPECT_TRUE(walker->getModelSprite()->isMirroredX()) << "the step to the right isn't over";
    frames(kFramesPerStep);
    EXPECT_FALSE(walker->getModelSprite()->isMirroredX());
}

TEST_F(CModelMoverTest, PlacingSomebodyEndsItsWay) {
    CMapPlayer* walker = people[0];
    walker->getMover()->initMove(5, 5);
    // Eight frames are one whole step and two frames of the next, so he is moved away from between
    // two cells.
    frames(8);
    walker->setPositionByGrid(8, 4);
    // If anything of the old way were left, these frames would carry him off the new cell.
    frames(20);
    expectToStandIn(walker, {8, 4});
    EXPECT_EQ(walker->getState(), CModel::Stand);
}

TEST_F(CModelMoverTest, FollowersKeepTheirDistance) {
    people[0]->getMover()->initMove(4, 1);
    // 0 is a step of waiting and 1 a step to the right. Each place in the queue waits one step
    // longer, so after three steps the people stand at x 4, 3 and 2.
    EXPECT_THAT(people[1]->getMover()->getMoveList(), ElementsAre(0, 1, 1));
    EXPECT_THAT(people[2]->getMover()->getMoveList(), ElementsAre(0, 0, 1));
    frames(3 * kFramesPerStep);
    people[0]->getMover()->initMove(4, 3);
    // 3 is a step down. The first follower goes from (3, 1) by way of the corner to (4, 2), the
    // second from (2, 1) to the corner itself: they take the leader's trail, not a short cut.
    EXPECT_THAT(people[1]->getMover()->getMoveList(), ElementsAre(1, 3));
    EXPECT_THAT(people[2]->getMover()->getMoveList(), ElementsAre(1, 1));
    frames(2 * kFramesPerStep);
    expectToStandIn(people[0], {4, 3});
    expectToStandIn(people[1], {4, 2});
    expectToStandIn(people[2], {4, 1});
}

/// A leader who often changes his direction must not lose his followers, nor lead them through a wall.
TEST_F(CModelMoverTest, FollowersStayOnTheTrailWhereverTheLeaderTurns) {
    // The seed is fixed and this generator gives the same numbers everywhere. With the plain
    // remainder below, a failure comes back at the same turn.
    std::mt19937 random(7);
    const auto below = [&random](int limit) {
        return static_cast<int>(random() % static_cast<unsigned>(limit));
    };
    std::vector<Cell> trail = {{1, 1}};
    for (int turn = 0; turn < 400; ++turn) {
        const Cell goal{below(12), below(6)};
        if (blocks->isBlock(goal.first, goal.second)) continue;
        // About one turn in four cancels the old way first; the others replace it while it may
        // still be running.
        if (below(4) == 0) people[0]->getMover()->cancelMove();
        people[0]->getMover()->initMove(goal.first, goal.second);
        // From 0 to 39 frames pass before the next turn, so many turns fall in the middle of a
        // step.
        for (int left = below(40); left > 0; --left) {
            frames(1);
            const CModelMover::Cell cell = people[0]->getMover()->getCell();
            if (trail.back() != Cell{cell.x, cell.y}) trail.emplace_back(cell.x, cell.y);
            for (size_t place = 1; place < people.size(); ++place) {
                const CModelMover::Cell own = people[place]->getMover()->getCell();
                // The allowed stretch of trail grows with the place: the last 3 cells for the
                // first follower and 4 for the second. At the start the trail may be shorter, and
                // then all of it counts.
                const auto recent = trail.end() - static_cast<ptrdiff_t>(std::min(trail.size(), place + 2));
                ASSERT_NE(std::find(recent, trail.end(), Cell{own.x, own.y}), trail.end())
                    << "turn " << turn << ", place " << place;
            }
        }
    }
}

TEST_F(CModelMoverTest, AResetQueueGathersWhereTheLeaderGoes) {
    people[0]->getMover()->initMove(4, 1);
    // Six frames bring him to (2, 1), and two more start the step towards (3, 1).
    frames(8);  // on the way to the third cell
    const float x = people[0]->getWorldX();
    CModelQueueMgr::instance()->resetAllModelQueueModel();
    EXPECT_EQ(people[0]->getWorldX(), x) << "a walking leader walks on";
    // The followers are gathered on the cell he is stepping to, not on the one he is leaving.
    expectToStandIn(people[1], {3, 1});
    frames(100);
    expectToStandIn(people[0], {4, 1});
    expectToStandIn(people[2], {3, 1});

    // Unlike the reset before, this one places the leader too, and everybody stands on the cell at
    // once.
    CModelQueueMgr::instance()->getModelQueueByModel(people[2])->resetAllModelPotionTo(8, 5);
    for (CMapPlayer* each : people) expectToStandIn(each, {8, 5});
}

TEST_F(CModelMoverTest, WhoLeavesTheMapIsInNoQueue) {
    const Ref<CModelQueue> ownPeople = engine::adopt(new CModelQueue);
    // These two are now in two queues, their own and the one from the fixture. Leaving the map has
    // to take the person out of both, or the search below would still find one.
    for (const int place : {1, 2}) ownPeople->addModel(people.at(place));
    CModelQueueMgr* queues = CModelQueueMgr::instance();
    queues->addModelQueue(ownPeople);
    // She has to be in the world first, or there would be nobody to remove.
    CWorld::instance()->addModel(people[1]);
    CWorld::instance()->removePlayer(people[1]->getFullModelID(), true);
    EXPECT_EQ(queues->getModelQueueByModel(people[1]), nullptr);
    EXPECT_NE(queues->getModelQueueByModel(people[0]), nullptr) << "the others walk on";
}

TEST_F(CModelMoverTest, LooksAroundWhileItStands) {
    CMapPlayer* walker = people[0];
    walker->updateIdleAction(0.1F);
    // Updating a mover without a way must not end the looking around.
    frames(5);
    EXPECT_EQ(walker->getState(), CModel::Idle);
    walker->getMover()->initMove(3, 1);
    frames(1);
    EXPECT_EQ(walker->getState(), CModel::Walk);
    // Long enough to arrive, since two cells take 12 frames. Afterwards he stands and doesn't go
    // back to what he did before the walk.
    frames(100);
    EXPECT_EQ(walker->getState(), CModel::Stand);
}
