#include <UnitTest++/UnitTest++.h>
#include <curl/curl.h>

#include <cstdio>

#include "devtools/TestHelper.h"
#include "engine/net/QVFileDownloader.h"
#include "engine/resource/QVFileUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Files.h"

SUITE(curl) {
    void downloadFile() {
        constexpr int kStallSeconds = 5;
        const std::string name = "res_c_newbie_10.zip";
        QVFileDownloader downloader;
        downloader.setTimeout(kStallSeconds);
        downloader.download(TestHelper::getDownloadURL(name), TAVConfig::WORK_FULLPATH + name, nullptr);
    }

    TEST(download) {
        downloadFile();
    }

    // ---- For a download with libcurl alone: the size of the file, and the bytes read so far

    int readSize = 0;
    int totalSize = -1;  // includes the bytes from an earlier run; below 1 while unknown

    int getLocalFileLenth(const std::string& name) {
        return QVFileUtil::fileSizeInWritePath(engine::Files::writableFolder() + name);
    }

    /// -1 when the server doesn't answer.
    int64_t getContentSize(const std::string& url) {
        curl_off_t size = -1;
        CURL* curl = curl_easy_init();
        curl_easy_setopt(curl, CURLOPT_URL, url.c_str());
        curl_easy_setopt(curl, CURLOPT_HEADER, 1L);
        curl_easy_setopt(curl, CURLOPT_NOBODY, 1L);
        if (curl_easy_perform(curl) == CURLE_OK)
            curl_easy_getinfo(curl, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &size);
        curl_easy_cleanup(curl);
        return size;
    }

    size_t downLoadPackage(const void* data, size_t size, size_t count, FILE* file) {
        const size_t written = std::fwrite(data, size, count, file);
        readSize += static_cast<int>(written);
        return written;
    }

    int progressFunc(void* /*clientData*/, double downloadTotal, double /*downloadNow*/,
                     double /*uploadTotal*/, double /*uploadNow*/) {
        if (totalSize <= 0) totalSize = readSize + static_cast<int>(downloadTotal);
        return 0;
    }
}
