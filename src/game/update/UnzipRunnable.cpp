/*
 * Unpacks the resource archive from the application's assets when RES_VERSION is below 1, and then
 * adds the closing action on either path.
 */
#include "game/update/UnzipRunnable.h"

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVZipUtil.h"
#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/config/TAVConfig.h"
#include "game/update/TAVResLoader.h"
#include "platform/engine/base/Log.h"

void UnzipRunnable::doUnzipFullRes() const {
    if (TAVConfig::RES_VERSION < 1) {
        const std::string name = engine::formatted("res_c_%d.zip", TAVConfig::RES_FULL_VERSION);
        // Succeeds only when both calls return 0. When install gives anything else, the && skips
        // updateDB.
        const auto install = [](const std::string& archive, const std::string& /*folder*/) {
            TAVResLoader* loader = TAVResLoader::instance();
            return loader->install(archive) == 0 && loader->updateDB() == 0;
        };
        QVZipUtil::unzipInAssets(QVFileUtil::getFullResPath(name), TAVConfig::RES_FULLPATH, install);
    }
    TAVActionManager::instance()->addAction(TAVActionType::PackageUnpacked);
}
