/*
 * Feeds replies to TAVControlDecoder::createControlWithData() and logs the control that comes
 * back. The replies are named samples in text files, read through TestHelper, or hex texts in the
 * code. Nothing is checked, so a reply that is no longer understood shows only as "control is
 * NULL" in the log.
 */
#include "game/answers/TAVControlDecoder.h"

#include <UnitTest++/UnitTest++.h>

#include <memory>

#include "devtools/TestHelper.h"
#include "engine/util/QVStringUtil.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Log.h"

using engine::log;

// Replies as the servers send them. Each case shows how the client reads one.
SUITE(TAVControlDecoder) {
    namespace {

    constexpr const char* kRegionLogin = "test/data/loginRegionData.txt";
    // Login, sync, mail, chat, notify and system message samples share this file, so their names
    // must stay as the cases spell them.
    constexpr const char* kGameLogin = "test/data/loginGameData.txt";
    constexpr const char* kPlayers = "test/data/createDeletePlayer.txt";
    constexpr const char* kResponses = "test/data/response.txt";

    /// Id 2, result -47 and "帐号不能含有特殊字符".
    constexpr const char* kRegionLoginFailure =
        "0002FFD1001EE5B890E58FB7E4B88DE883BDE590ABE69C89E789B9E6AE8AE5AD97E7ACA6";

    /// Id 1 and three regions: a name and two addresses each.
    constexpr const char* kRegionInfo =
        "00010003"
        "0000002D00000006E9A38EE99383"  // 风铃
        "00103132372E302E302E313A393130302F65000E3132372E302E302E313A3932303000"
        "0000002D00000006E7A997E5AE89"  // 穗安
        "00103132372E302E302E313A393130302F65000E3132372E302E302E313A3932303000"
        "0000002D00000006E5B1B1E8B0B7"  // 山谷
        "00103132372E302E302E313A393130302F65000E3132372E302E302E313A3932303000";

    using Bytes = std::unique_ptr<unsigned char[]>;

    void decodeSampleControl(const char* file, const char* name) {
        int length = 0;
        // getSampleData() hands over an array and sets length, so this line has to come before the
        // decoding. The array is freed with delete[] after control has been released, as locals go
        // in reverse order.
        const Bytes bytes(TestHelper::getSampleData(file, name, length));
        const engine::Ref<TAVControl> control = TAVControlDecoder::createControlWithData(bytes.get(), length);
        if (control) {
            // The count includes the reference that control itself holds, so more than 1 means
            // that something else keeps the object too.
            log("control.rc=%d", control->referenceCount());
            log("%s", control->toString().c_str());
        } else {
            log("control is NULL");
            // The bytes are printed as hex, so that they can be compared with the format the
            // decoder expects.
            log("raw data\n%s", QVStringUtil::byteToHex(bytes.get(), length).c_str());
        }
    }

    // Turns each pair of hex digits into a byte and decodes the result. In kRegionLoginFailure,
    // 0002 is the id 2, and FFD1, read as a signed 16-bit number, is 65489 - 65536 = -47.
    void decodeHexControl(const char* text) {
        int length = 0;
        const Bytes bytes(QVStringUtil::hexToByte(text, length));
        const engine::Ref<TAVControl> control = TAVControlDecoder::createControlWithData(bytes.get(), length);
        // The string from toString() is a temporary that lives until log() has returned, so its
        // c_str() stays valid.
        log("%s", control ? control->toString().c_str() : "control is NULL");
    }

    // Not a TEST, so the runner doesn't start it; call it by hand from a case to see the region
    // list decoded.
    [[maybe_unused]] void _donTestGetRegionInfo() {
        decodeHexControl(kRegionInfo);
    }

    }  // namespace

    TEST(Hello) {
        log("Hello TAVControlDecoder");
    }

    TEST(RegionLoginFail) {
        decodeHexControl(kRegionLoginFailure);
    }

    TEST(RegionLoginSuccess) {
        log("Testing Success Region Login");
        decodeSampleControl(kRegionLogin, "success");
    }

    TEST(LoginGame) {
        decodeSampleControl(kGameLogin, "LoginGame");
    }

    TEST(Sync) {
        decodeSampleControl(kGameLogin, "Sync");
    }

    TEST(WorldUpdate) {
        decodeSampleControl(kResponses, "respUpdate");
    }

    TEST(Mail) {
        decodeSampleControl(kGameLogin, "Mail");
    }

    TEST(Chat) {
        decodeSampleControl(kGameLogin, "Chat");
    }

    TEST(Notify) {
        decodeSampleControl(kGameLogin, "Notify");
    }

    TEST(SystemMsg) {
        decodeSampleControl(kGameLogin, "SystemMsg");
    }

    TEST(CreatePlayer) {
        decodeSampleControl(kPlayers, "createPlayer");
    }

    TEST(DeletePlayer) {
        decodeSampleControl(kPlayers, "deletePlayer");
    }

    // The three samples are decoded in one case, and the headings tell their output apart.
    TEST(ResponseMission) {
        log("~~~~~~~~ test1 ~~~~~~ ");
        decodeSampleControl(kResponses, "respMission");
        log("~~~~~~~~ test2 ~~~~~~ ");
        decodeSampleControl(kResponses, "respMission2");
        log("~~~~~~~~ test3 ~~~~~~ ");
        decodeSampleControl(kResponses, "respMission3");
    }

    TEST(ResponseBrowseNotice) {
        decodeSampleControl(kResponses, "respBrowseNotice");
    }

    TEST(battleStart) {
        decodeSampleControl(kResponses, "battleStart");
    }

    TEST(battleAnim) {
        decodeSampleControl(kResponses, "battleAnim2");
    }

    TEST(battleNextGroup) {
        decodeSampleControl(kResponses, "battleNextGroup");
    }

    TEST(battlePlanOK) {
        decodeSampleControl(kResponses, "battlePlanOK");
    }

    TEST(battleResult) {
        decodeSampleControl(kResponses, "battleResult");
    }

    TEST(respReborn) {
        decodeSampleControl(kResponses, "respReborn");
    }
}
