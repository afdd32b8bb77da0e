#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Dictionary.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Text.h"

using engine::adopt;
using engine::log;

SUITE(Dict) {
    constexpr const char* kKeys[] = {"data1", "data 2", "data - 3"};  // only the first one is known

    engine::Ref<engine::Dictionary> createSample() {
        const auto dictionary = adopt(new engine::Dictionary);
        dictionary->set("data1", adopt(new engine::Text("value 1")));
        return dictionary;
    }

    void logValue(const char* key, const char* value) {
        if (value)
            log("result=[%s] key=%s", value, key);
        else
            log("no result for key=%s", key);
    }

    TEST(Hello) {
        log("Hello Dict");
    }

    TEST(SetAndGet) {
        log("Test setObject & valueForKey");
        const auto dictionary = createSample();
        for (const char* key : kKeys) logValue(key, dictionary->textAt(key));
    }

    TEST(objectForKey) {
        log("Test setObject & objectForKey");
        const auto dictionary = createSample();
        for (const char* key : kKeys) {
            const auto* text = dynamic_cast<engine::Text*>(dictionary->get(key));
            logValue(key, text ? text->chars() : nullptr);
        }
    }
}
