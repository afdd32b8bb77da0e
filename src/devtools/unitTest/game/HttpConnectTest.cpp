#include <UnitTest++/UnitTest++.h>

#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVResInfo.h"
#include "game/net/update/TAVHttpClient.h"
#include "platform/engine/base/Log.h"

using engine::log;

// The resource check. Its answers come with a later frame.
SUITE(HttpConnect) {
    class RequestCallback : public engine::Object {
    public:
        void callbackResInfo(bool /*success*/, int /*code*/, TAVHttpRequest* request, TAVResInfo* reply) {
            log("ResInfo is callback!");
            log("url:%s", request->address().c_str());
            log("info:%s", reply->toString().c_str());
        }

        TAVHttpRequest::Callback callback() {
            return std::bind_front(&RequestCallback::callbackResInfo, this);
        }
    };

    void _donTestResInfo() {
        const auto target = engine::adopt(new RequestCallback);
        TAVHttpClient::instance()->requestResInfo(TAVConfig::CHECK_RES_URL + "?rv=600&cv=30&ch=0&cp=0",
                                                  target, target->callback());
    }

    TEST(Hello) {
        log("Hello HttpConnector");
    }

    TEST(ResInfo2) {
        struct Versions {
            int resources;
            int client;
        };
        constexpr int kChannel = 0;
        constexpr const char* kSeller = "0";
        const auto target = engine::adopt(new RequestCallback);
        for (const auto& [resources, client] : {Versions{200, 1}, Versions{200, 300}, Versions{354, 300}}) {
            log("input: resVer=%d clientVer=%d channelID=%d cpID=%s", resources, client, kChannel, kSeller);
            TAVHttpClient::instance()->requestResInfo(resources, client, kChannel, kSeller, target,
                                                      target->callback());
        }
    }
}
