/*
 * Takes a hex reply apart by hand, to show how controls and regions are nested. The Response case
 * reads the number of controls, then the size and bytes of each, and gives those bytes to
 * SimpleTAVResponse, which reads a type, a count and that many regions. Each level logs what it
 * finds, and nothing is checked.
 */
#include "game/net/TAVControl.h"

#include <UnitTest++/UnitTest++.h>

#include <memory>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/answers/TAVResponse.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TAVControl) {
    namespace {

    /// A whole reply: one control, which lists five regions. Each has a code, a name, two addresses and a
    /// status.
    constexpr const char* kRegionList =
        "00010000014100010005"
        "000000450001610016E5BC80E58F91E69C8DE58AA1E599A8E9A38EE9938331"  // 开发服务器风铃1
        "0017687474703A2F2F3132372E302E302E313A393130302F65000E3132372E302E302E313A3932303000"
        "0000003B000162000CE5B1B1E8B0B7E6B58BE8AF95"  // 山谷测试
        "0017687474703A2F2F3132372E302E302E313A393130302F65000E3132372E302E302E313A3932303003"
        "000000370001630008E6B58BE8AF953032"  // 测试02
        "0017687474703A2F2F3132372E302E302E313A393130302F65000E3132372E302E302E313A3932303003"
        "0000003D000164000EE58685E983A8E6B58BE8AF953033"  // 内部测试03
        "0017687474703A2F2F3132372E302E302E313A393130302F65000E3132372E302E302E313A3932303003"
        "000000350001650006E6BC94E7A4BA"  // 演示
        "0017687474703A2F2F3132372E302E302E313A393130302F65000E3132372E302E302E313A3932303003";

    /// Shows the regions instead of keeping them.
    class SimpleTAVResponse : public TAVResponse {
    public:
        void execute() override {}

        void parseDataBlock(QVDataBlock* in) override {
            type = in->readShort();
            const int16_t count = in->readShort();
            log("type=%d numRegion=%d", type, count);
            for (int i = 0; i < count; ++i) {
                // Each region comes with its own byte length and gets a block of its own, so
                // reading its fields can't move the position of the next. The first one has 0x45 =
                // 69 bytes: 3 for the code, 24 for the name, 25 and 16 for the addresses and 1 for
                // the status.
                int32_t length = 0;
                const uint8_t* bytes = in->readDataBlock(&length);
                QVDataBlock region(bytes, static_cast<uint32_t>(length));
                logRegion(region);
            }
        }

    private:
        static void logRegion(QVDataBlock& in) {
            // The fields are read into variables in the order of the reply, because C++ doesn't
            // fix the order in which the arguments of log() would be evaluated.
            const std::string code = in.readString();
            const std::string name = in.readString();
            const std::string http = in.readString();
            const std::string socket = in.readString();
            const int status = in.readByte();
            log("code=%s name=%s http=%s socket=%s status=%d", code.c_str(), name.c_str(), http.c_str(),
                socket.c_str(), status);
        }
    };

    }  // namespace

    TEST(Hello) {
        log("Hello TAVControl");
        log("%s", kRegionList);
    }

    TEST(Response) {
        int length = 0;
        const std::unique_ptr<unsigned char[]> bytes(QVStringUtil::hexToByte(kRegionList, length));
        QVDataBlock in(bytes.get(), static_cast<uint32_t>(length));
        log("dataLen=%d", length);
        const int16_t count = in.readShort();
        log("numControl=%d", count);
        for (int i = 0; i < count; ++i) {
            // For kRegionList this is 0x141 = 321: 2 bytes each for the type and the count of 5,
            // and 317 for the regions with their length fields.
            const int32_t size = in.readInt();
            log("controlSize=%d", size);
            QVDataBlock control(in.readData(static_cast<uint32_t>(size)), static_cast<uint32_t>(size));
            const auto response = engine::adopt(new SimpleTAVResponse);
            response->parseDataBlock(&control);
            log("resp=%s", response->toString().c_str());
        }
    }
}
