/*
 * Tries the file helpers on bundled test files and on copies in the writable folders. The cases
 * that touch the disk log their results, while the last four check pure path functions with
 * CHECK_EQUAL and need no file at all. Files turns relative paths into full ones, and
 * TAVConfig::WORK_FULLPATH is the base for most of the output.
 */
#include <UnitTest++/UnitTest++.h>

#include <cstdio>
#include <cstring>
#include <fstream>
#include <memory>

#include "engine/resource/QVFileUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

using engine::Files;
using engine::log;

SUITE(FileUtil) {
    // A relative path; isExists and getParent also use the full form that Files::fullPath makes of
    // it.
    const std::string kBigFile = "test/bigFile/newbie-map-big/data";

    TEST(pathMethod) {
        log("pathMethod");
        log("srcPng=%s", Files::fullPath("test.png").c_str());
        log("writePath=%s", Files::writableFolder().c_str());
        log("result=%s", Files::fullPathBeside("", "test.png").c_str());
    }

    TEST(copyFile) {
        const char* picture = "test/Map-pngtest.png";
        const std::string copy = engine::formatted("%s/test.png", Files::writableFolder().c_str());
        log("copyFile");
        log("copy %s -> %s", picture, copy.c_str());
        const int result = QVFileUtil::copyFile(picture, copy);
        log("rc=%d", result);
    }

    TEST(writeData) {
        const char* text = "Hello SDCard";
        // Leaves out the closing zero, so the file gets just the 12 characters of the text.
        const size_t length = std::strlen(text);
        log("writeData");
        log("strlen=%d", static_cast<int>(length));
        // "w+" creates the file or empties an old one, so repeated runs leave the same content.
        // fopen gives null where the folder is missing or can't be written to.
        FILE* file = std::fopen("/storage/sdcard0/hello.txt", "w+");
        // log() returns nothing, which is what lets a void test body log and leave in one
        // statement.
        if (!file) return log("writeData: fp is null");
        std::fwrite(text, 1, length, file);
        std::fclose(file);
    }

    TEST(getWritableRoot) {
        log("getWritableRoot:%s", TAVConfig::WORK_FULLPATH.c_str());
    }

    // Asks for the same data in three ways (exists, read, plain stream) under four paths:
    // relative, with "assets/" in front, full, and as a copy in the work folder. The log shows
    // which way copes with which kind of path.
    TEST(isExists) {
        const std::string source = Files::fullPath(kBigFile);
        const std::string copy = TAVConfig::WORK_FULLPATH + "/test.data";
        // Must come before the loop, whose last path is this copy.
        QVFileUtil::copyFile(source, copy);
        for (const std::string& path : {kBigFile, "assets/" + kBigFile, source, copy}) {
            size_t size = 0;
            log("isExist: result=%d path=%s", Files::exists(path), path.c_str());
            // The buffer is owned by the caller. The array form of unique_ptr frees it with
            // delete[] on each pass, and holds null when nothing was read.
            const std::unique_ptr<unsigned char[]> bytes(Files::read(path, "rb", size));
            log("getFileData: nSize=%ld isNull=%s", size, bytes ? "N" : "Y");
            // A standard stream asks the operating system directly and knows nothing of how Files
            // resolves a path.
            log("fileStream: result=%d", std::ifstream(path, std::ios::binary).is_open());
        }
    }

    TEST(getParent) {
        for (const std::string& path : {kBigFile, Files::fullPath(kBigFile), std::string("path/aa/bb")}) {
            log("path=%s", path.c_str());
            log("parent=%s", QVFileUtil::getParent(path).c_str());
        }
    }

    // The file names are relative to the source folder, so one call copies two pictures out of
    // "test".
    TEST(copyFiles) {
        const std::string source = Files::fullPath("test");
        const std::string copies = TAVConfig::WORK_FULLPATH + "/test.file";
        const bool result = QVFileUtil::copyFiles(source, {"icon_around1.png", "icon_arrow4.png"}, copies);
        log("result=%d", result);
        log("srcPath=%s", source.c_str());
        log("dstPath=%s", copies.c_str());
    }

    TEST(writeDataToFile) {
        const char* picture = "test/boa15_s.png";
        const std::string output = TAVConfig::WORK_FULLPATH + "/fileUtil-test.png";
        log("Test writeDataToFile");
        size_t size = 0;
        const std::unique_ptr<unsigned char[]> bytes(Files::read(picture, "rb", size));
        // Leaves before writing when the picture is missing or empty, so no empty output file is
        // made.
        if (!bytes || size == 0) return log("fail to read %s", picture);
        QVFileUtil::writeDataToFile(output, bytes.get(), static_cast<int64_t>(size));
        log("outputPath: %s", output.c_str());
    }

    TEST(fileSize) {
        // The first file is the one that DownloadFile in the HttpUtil suite writes, so its size
        // depends on whether that case has run.
        for (const char* name : {"tav.temp/test.png", "tav.temp/test-part.png"}) {
            const std::string file = TAVConfig::WORK_FULLPATH + name;
            log("file=%s size=%ld", file.c_str(), static_cast<long>(QVFileUtil::fileSizeInWritePath(file)));
        }
    }

    // Just the last extension goes: "10075.png.bak" keeps its ".png".
    TEST(GetFileNameFromPathTest) {
        CHECK_EQUAL("10075.png", QVFileUtil::getFileNameFromPathWithoutExtension("test/map/10075.png.bak"));
    }

    TEST(IsFileNameMatchExtension) {
        CHECK_EQUAL(true, QVFileUtil::isFileNameMatchExtension("test/map/10075.png", "png"));
    }

    // The folder "ver6.1" has a dot of its own, so cutting at the first dot would give
    // "1/10075.png" instead of "png".
    TEST(GetFileExtension) {
        CHECK_EQUAL("png", QVFileUtil::getFileExtension("test/map/ver6.1/10075.png"));
    }

    // The folders stay in the result; only ".png" is dropped.
    TEST(GetFilePathWithoutExtension) {
        CHECK_EQUAL("test/map/10075", QVFileUtil::getPathWithoutExtension("test/map/10075.png"));
    }
}
