/*
 * Follows reference counts through a manager that keeps objects by name and by number. Names makes
 * a fresh object for any name but "absent". The request that loads an object leaves its caller
 * with a reference to give back, and the tests check who still holds what after each release.
 */
#include "engine/resource/QVObjectManager.h"

#include <gtest/gtest.h>

#include "engine/util/QVLogger.h"
#include "platform/engine/testing/LogCapture.h"

using engine::Object;

namespace {

class Names : public QVObjectManager {
protected:
    Object* loadResource(const std::string& name) override { return name == "absent" ? nullptr : new Object; }
};

}  // namespace

TEST(QVObjectManager, WhoCausesTheLoadingHoldsTheObjectToo) {
    Names names;
    Object* loaded = names.getObject("a");
    EXPECT_EQ(names.getObject("a"), loaded);
    // One reference is the manager's, the other belongs to the caller whose request loaded the
    // object. The second request added none.
    EXPECT_EQ(loaded->referenceCount(), 2);
    names.releaseUnusedObject();
    EXPECT_EQ(names.getObjectCount(), 1);
    loaded->release();
    names.releaseUnusedObject();
    EXPECT_EQ(names.getObjectCount(), 0);

    EXPECT_FALSE(names.getObject("absent"));
    EXPECT_EQ(names.getObjectCount(), 0) << "the next request tries again";
    EXPECT_EQ(QVLogger::instance()->getStringList().back(),
              "QVObjectManager::getObject, failed to load:absent");
}

TEST(QVObjectManager, KeepsTheFirstObjectOfANumber) {
    Names names;
    const engine::Ref<Object> first = engine::adopt(new Object), second = engine::adopt(new Object);
    names.setIntObject(7, first);
    names.setIntObject(7, second);
    names.insertIntObject(7, second);
    names.insertIntObject(8, nullptr);
    EXPECT_EQ(names.getIntObject(7), first.get());
    EXPECT_EQ(names.getIntObjectCount(), 1);
    EXPECT_EQ(second->referenceCount(), 1);
    names.releaseUnusedObject();
    // It stays because `first` still holds it beside the manager.
    EXPECT_EQ(names.getIntObjectCount(), 1);
    names.releaseAllObject();
    EXPECT_EQ(first->referenceCount(), 1);
}

TEST(QVObjectManager, NamesWhatOthersStillHoldInTheEnd) {
    Names names;
    // Takes over the reference that loading gave the caller, so the count stays at the 2 that the
    // message below names.
    const engine::Ref<Object> held = engine::adopt(names.getObject("held"));
    names.getObject("free")->release();
    names.getObject("removed")->release();
    names.removeObjectForKey("removed");
    const engine::LogCapture log;
    names.releaseAllObject();
    EXPECT_EQ(log.texts(),
              std::vector<std::string>{"[MEM]Invalid retain count when releasing:held, refCount:2"});
    EXPECT_EQ(names.getObjectCount(), 0);
}
