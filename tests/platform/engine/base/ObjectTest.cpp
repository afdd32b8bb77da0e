/*
 * Checks the lifetime of counted objects: the count itself, the strong Ref, the Weak that becomes
 * null, and the pools that release later. Mortal reports its own death through a function, and
 * Object::liveObjects() before and after shows whether anything leaked. The shutdown tests run in
 * a child process, since they close the main thread's pool for good, and they hand the final count
 * back as the exit code.
 */
#include "platform/engine/base/Object.h"

#include <gmock/gmock.h>

#include <thread>

#include "platform/engine/base/Ref.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/testing/LogCapture.h"
#include "platform/engine/tree/Node.h"

using namespace engine;

namespace {

/// Calls a function when it dies, and keeps another object until then.
class Mortal : public Object {
public:
    explicit Mortal(std::function<void(Mortal*)> atEnd = {}) : m_atEnd(std::move(atEnd)) {}
    ~Mortal() override {
        if (m_atEnd) m_atEnd(this);
    }

    Ref<Mortal> next;

private:
    std::function<void(Mortal*)> m_atEnd;
};

}  // namespace

TEST(Object, IsCountedFromOneOnTheHeapOnTheStackAndAsACopy) {
    const int before = Object::liveObjects();
    {
        Mortal onStack;
        onStack.retain();
        // A copy starts with a count of its own, 1, whatever the count of the original. Dying with
        // a count of 2, as onStack and deletedByHand do, must still lower the number of live
        // objects.
        const Mortal copy = onStack;
        EXPECT_EQ(onStack.referenceCount(), 2);
        EXPECT_EQ(copy.referenceCount(), 1);
        auto* deletedByHand = new Mortal;
        deletedByHand->retain();
        delete deletedByHand;
    }
    EXPECT_EQ(Object::liveObjects(), before);
}

TEST(Object, DiesOnceWhenItsDestructorKeepsItForAMoment) {
    int deaths = 0;
    adopt(new Mortal([&deaths](Mortal* self) {
        ++deaths;
        // This raises the count of a dying object and lowers it to zero again, which must not
        // delete it a second time.
        const Ref<Mortal> kept = self;
    }));
    EXPECT_EQ(deaths, 1);
}

TEST(Ref, TakesWhatOnlyTheOldObjectHolds) {
    int deaths = 0;
    Ref<Mortal> list = adopt(new Mortal([&deaths](Mortal*) { ++deaths; }));
    list->next = adopt(new Mortal);
    // The old object is the only owner of the new one. The Ref must retain the new one before it
    // releases the old, or both would die here.
    list = list->next;
    EXPECT_EQ(deaths, 1);
    EXPECT_EQ(list->referenceCount(), 1);
    list = list.get();
    EXPECT_EQ(list->referenceCount(), 1);
}

TEST(Weak, IsNullBeforeTheDestructorOfWhatItWatches) {
    Weak<Mortal> watched;
    // Starts as true, so only the dying object's function can make it false.
    bool sawItself = true;
    Ref<Mortal> object = adopt(new Mortal([&](Mortal*) { sawItself = watched; }));
    watched = object.get();
    const Weak<Mortal> copy = watched;
    EXPECT_EQ(watched, object.get());
    object = nullptr;
    EXPECT_FALSE(sawItself);
    EXPECT_EQ(copy, nullptr);

    Weak<Mortal> ofLocal;
    {
        Mortal onStack;
        ofLocal = &onStack;
        EXPECT_EQ(ofLocal, &onStack);
    }
    EXPECT_EQ(ofLocal, nullptr);
}

TEST(Weak, WatchesAListenerThroughItsObject) {
    // Listener is no Object itself, so Weak has to find the Object that the same instance also is.
    struct Listener {
        virtual ~Listener() = default;
    };
    struct View : Object, Listener {};
    struct Plain : Listener {};

    Ref<View> view = adopt(new View);
    const Weak<Listener> watched = view.get();
    EXPECT_EQ(watched, static_cast<Listener*>(view.get()));
    view = nullptr;
    EXPECT_EQ(watched, nullptr);

    const LogCapture log;
    Plain plain;
    EXPECT_EQ(Weak<Listener>(&plain), nullptr) << "nobody would know when it goes";
    EXPECT_TRUE(log.has("is no Object"));
}

TEST(ReleasePool, DrainsWhatDyingObjectsAdd) {
    const int before = Object::liveObjects();
    // The second object enters the pool while drain() releases the first, so one call has to go on
    // until nothing is left.
    autoreleased(new Mortal([](Mortal*) { autoreleased(new Mortal); }));
    EXPECT_EQ(Object::liveObjects(), before + 1);
    ReleasePool::ofMainThread().drain();
    EXPECT_EQ(Object::liveObjects(), before);
}

TEST(ReleasePool, OfAWorkerNeedsAScopeAndEndsWithIt) {
    const LogCapture log;
    const int before = Object::liveObjects();
    Object* kept = nullptr;
    std::thread([&] {
        const AutoreleaseScope task;
        autoreleased(new Object);
        {
            const AutoreleaseScope step;
            autoreleased(new Object);
            // Both scopes hold one object each; the end of the inner one releases only its own.
            EXPECT_EQ(Object::liveObjects(), before + 2);
        }
        EXPECT_EQ(Object::liveObjects(), before + 1);
    }).join();
    EXPECT_EQ(Object::liveObjects(), before);
    EXPECT_THAT(log.texts(), testing::IsEmpty());

    // Without a scope nothing releases the object, so it outlives its thread and the test has to
    // release it.
    std::thread([&kept] { kept = autoreleased(new Object); }).join();
    EXPECT_EQ(kept->referenceCount(), 1);
    EXPECT_TRUE(log.has("without an AutoreleaseScope"));
    kept->release();
}

/// As static destructors do it: no frame follows that could release anything later.
TEST(ReleasePool, ReleasesAtOnceWhenTheProgramShutsDown) {
    const auto removeNode = [] {
        const Ref<Node> parent = adopt(new Node);
        const Ref<Node> child = adopt(new Node);
        parent->addChild(child);
        ReleasePool::ofMainThread().close();
        child->removeFromParent();
        // std::exit() doesn't destroy local variables, so child still counts as 1. A release put
        // off by the closed pool would make it 2.
        std::exit(child->referenceCount());
    };
    EXPECT_EXIT(removeNode(), testing::ExitedWithCode(1), "");
}

TEST(ReleasePool, LeavesNewObjectsAliveWhenTheProgramShutsDown) {
    const auto makeObject = [] {
        ReleasePool::ofMainThread().close();
        // The count is 2, one from new and one from this Ref. Releasing at once would destroy the
        // object before the caller got it.
        const Ref<Object> made = autoreleased(new Object);
        std::exit(made->referenceCount());
    };
    EXPECT_EXIT(makeObject(), testing::ExitedWithCode(2), "");
}
