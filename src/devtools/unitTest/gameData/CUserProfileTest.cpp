#include "game/data/config/CUserProfile.h"

#include <UnitTest++/UnitTest++.h>

#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(CUserProfile) {
    CUserProfile* profile() {
        return CUserProfile::instance();
    }

    void setupSampleKeys() {
        profile()->saveKeyValue("key1", "Hello this is key1");
        profile()->saveKeyValue("key2", "1");
        profile()->saveKeyValue("key3", "567");
    }

    /// The content of the file without the password, which no log may have.
    std::string getPublicContent() {
        std::string text;
        for (const std::string& line : QVStringUtil::splitString(profile()->getContent(), '\n'))
            if (!line.starts_with("password=")) text += line + "\n";
        return text;
    }

    TEST(Hello) {
        log("Hello UnitTest");
    }

    TEST(SaveKey) {
        log("SaveKey");
        setupSampleKeys();
        profile()->saveKeyValue("keyX", "Sample Phone 1");
        log("UserProfile\n%s\n", profile()->toString().c_str());
    }

    TEST(numberForKey) {
        log("numberForKey");
        setupSampleKeys();
        log("value=%d", profile()->numberForKey("key2", 999));
    }

    TEST(valueForKey) {
        log("valueForKey");
        setupSampleKeys();
        log("value=%s", profile()->valueForKey("key1").c_str());
    }

    TEST(GetPath) {
        log("PATH=%s", profile()->filePath.c_str());
    }

    TEST(GetContent) {
        setupSampleKeys();
        log("Content\n%s\n", getPublicContent().c_str());
    }

    TEST(ParseContent) {
        log("ParseContent");
        setupSampleKeys();
        std::map<std::string, std::string> entries;
        CUserProfile::parseContent(getPublicContent(), entries);
        std::string text;
        for (const auto& [key, value] : entries) text += key + "=" + value + "\n";
        log("result\n%s\n", text.c_str());
    }

    TEST(WriteToFile) {
        log("WriteToFile");
        setupSampleKeys();
        profile()->writeToFile();
        log("output=%s", profile()->filePath.c_str());
    }

    TEST(ReadFromFile) {
        log("ReadFromFile");
        profile()->readFromFile();
        log("output=%s", profile()->toString().c_str());
    }

    TEST(SavePlayerID) {
        log("SavePlayerID");
        profile()->savePlayerID(10001);
        profile()->writeToFile();
    }

    TEST(ReadPlayerID) {
        log("ReadPlayerID");
        profile()->readFromFile();
        log("ReadPlayerID %d", profile()->getPlayerID());
    }

    TEST(SaveRegionCode) {
        log("SaveRegionCode");
        profile()->saveRegion("A", "regionA");
        profile()->writeToFile();
    }

    TEST(ReadRegionCode) {
        log("ReadRegionCode");
        profile()->readFromFile();
        log("ReadRegionCode code:%s", profile()->getRegionCode().c_str());
    }
}
