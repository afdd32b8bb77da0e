/*
 * Shows Poco threads at work: three counters side by side, and a queue that the case fills while a
 * second thread empties it. A mutex guards the deque, and an event wakes the thread that takes the
 * texts. The Runnable objects are local to the cases, so each case joins its threads before it
 * ends. The order of the log lines from different threads isn't fixed.
 */
#include <Poco/Event.h>
#include <Poco/Mutex.h>
#include <Poco/Runnable.h>
#include <Poco/Thread.h>
#include <UnitTest++/UnitTest++.h>

#include <deque>

#include "platform/engine/base/Log.h"

using engine::log;

SUITE(PocoThread) {
    namespace {

    constexpr int kPause = 100;  // milliseconds

    class TestLogic : public Poco::Runnable {
    public:
        explicit TestLogic(int id = -1) : m_id(id) {}

        void run() override {
            // Ten pauses of 100 milliseconds, so a run takes about a second.
            for (int count = 1; count <= 10; count++) {
                Poco::Thread::sleep(kPause);
                log("TestLogic-%d: count=%d", m_id, count);
            }
        }

    private:
        int m_id;
    };

    /// Runs ten passes, and takes at most one text in each. The event only ends the wait of a pass early.
    class TestBlockingQueue : public Poco::Runnable {
    public:
        void add(const std::string& item) {
            {
                const Poco::Mutex::ScopedLock lock(m_mutex);
                m_queue.push_back(item);
            }
            // Set after the lock is released, so the woken thread doesn't have to wait for the
            // mutex at once. The event resets itself after a wait, and several calls before the
            // next wait count as one.
            m_event.set();
        }

        void run() override {
            log("Testing Queue started");
            for (int pass = 1; pass <= 10; pass++) {
                constexpr int kLongestWait = 1000;  // milliseconds
                log("Run Loop %d", pass);
                // Returns after a second even without an event, and the queue is looked at in both
                // cases. If two texts share one event, the second is therefore taken a pass later.
                m_event.tryWait(kLongestWait);
                if (hasItem()) processItem();
            }
            log("Testing Queue ended");
        }

    private:
        bool hasItem() {
            const Poco::Mutex::ScopedLock lock(m_mutex);
            return !m_queue.empty();
        }

        // Needs a queue that isn't empty, as front has no defined result otherwise. The check in
        // hasItem uses a lock of its own, which is enough while a single thread removes texts.
        void processItem() {
            log("Process Queue!");
            std::string item;
            {
                const Poco::Mutex::ScopedLock lock(m_mutex);
                item = m_queue.front();
                m_queue.pop_front();
            }
            // Logged after the lock is released, so add doesn't wait for the output.
            log("queueItem: %s", item.c_str());
        }

        std::deque<std::string> m_queue;
        Poco::Event m_event;
        Poco::Mutex m_mutex;
    };

    [[maybe_unused]] void _donTestSleep() {
        constexpr int kSleep = 500;  // milliseconds
        log("Before Thread sleep");
        Poco::Thread::sleep(kSleep);
        log("After Thread sleep");
    }

    }  // namespace

    TEST(Hello) {
        log("Hello UnitTest");
    }

    TEST(Thread) {
        // Declared before the threads because start keeps a reference to the object it runs.
        TestLogic logics[] = {TestLogic(0), TestLogic(1), TestLogic(2)};
        Poco::Thread threads[std::size(logics)];
        for (size_t i = 0; i < std::size(logics); i++) threads[i].start(logics[i]);
        // The counters run at the same time, so this takes about one second and not three.
        for (Poco::Thread& thread : threads) thread.join();
        log("All Thread finished!");
    }

    TEST(Queue) {
        log("Queue Test Start");
        TestBlockingQueue queue;
        Poco::Thread thread;
        thread.start(queue);
        // Five texts for ten passes. They come about 100 milliseconds apart, so normally each gets
        // a pass of its own.
        for (int i = 0; i < 5; i++) {
            queue.add(engine::formatted("request %d", i));
            Poco::Thread::sleep(kPause);
        }
        // The passes without a text wait their full second, so about five seconds go by here.
        thread.join();
        log("Queue Test End");
    }
}
