/*
 * Logs how QVDataUtil turns an int into four bytes and back, with the bytes shown in hex.
 */
#include <UnitTest++/UnitTest++.h>

#include <array>

#include "engine/util/QVDataUtil.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(DataUtil) {
    std::string toHex(const std::array<uint8_t, 4>& bytes) {
        return QVStringUtil::byteToHex(bytes.data(), bytes.size());
    }

    TEST(Hello) {
        log("Hello DataUtil");
    }

    TEST(writeInt) {
        constexpr int kInput = 100;
        std::array<uint8_t, 4> bytes{};
        QVDataUtil::writeInt(kInput, bytes.data());
        log("input=%d hex=%s", kInput, toHex(bytes).c_str());
    }

    TEST(readInt) {
        // The log tells the byte order: high byte first gives 0x1ff = 511, low byte first gives
        // 0xff010000 = -16711680.
        const std::array<uint8_t, 4> bytes = {0x00, 0x00, 0x01, 0xff};
        log("input=%s result=%d", toHex(bytes).c_str(), QVDataUtil::readInt(bytes.data(), 0));
    }
}
