/*
 * Looks up the path of a panel file and reads a table of sound effects, logging both.
 */
#include <UnitTest++/UnitTest++.h>

#include <memory>

#include "engine/phone/QVAndroidUtil.h"
#include "engine/resource/CSVReader.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(PanelFile) {
    TEST(AndroidPanel) {
        // Builds the map that the lookup on the next line reads, so it has to come first.
        QVAndroidUtil::initPanelFilePathMap();
        log("InitPanelFileMap path2=%s", QVAndroidUtil::getPanelFilePath("cellItemList.paneli").c_str());
    }

    TEST(Libproperties) {}

    TEST(readCVS) {
        constexpr int kFirstRow = 1;  // below the heading
        size_t size = 0;
        // The array is owned here and freed with delete[]. The call also sets size, which the loop
        // needs.
        const std::unique_ptr<unsigned char[]> bytes(engine::Files::read("sound_effect_sp.csv", "rb", size));
        // Without the file the case ends here and still passes.
        if (!bytes) return;
        int i = 0;
        for (const std::vector<std::string>& row : CSVReader::dataTo2DArray(bytes.get(), size, kFirstRow)) {
            // Makes sure that both cells exist before they are read. Other rows are logged with
            // their cell count and still numbered.
            if (row.size() == 2)
                log(" %d (spId = %d, soundId = %d)", i, QVStringUtil::intValue(row[0].c_str()),
                    QVStringUtil::intValue(row[1].c_str()));
            else
                log("Load VIPBillBouns, i=%d wrong count:%lu", i, row.size());
            i++;
        }
    }
}
