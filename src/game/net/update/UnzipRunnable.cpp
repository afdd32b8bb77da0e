/*
 * Runs the first installation on a worker: unzipInAssets gets a callback that hands the archive to
 * TAVResLoader, and an action is queued afterwards.
 */
#include "game/net/update/UnzipRunnable.h"

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVZipUtil.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/update/TAVResLoader.h"
#include "platform/engine/base/Log.h"

void UnzipRunnable::doUnzipFullRes(const std::stop_token& stop) const {
    if (TAVConfig::RES_VERSION < 1) {
        // With RES_FULL_VERSION 12 the name is res_c_12.zip.
        const std::string name = engine::formatted("res_c_%d.zip", TAVConfig::RES_FULL_VERSION);
        const auto install = [&stop](const std::string& archive, const std::string& /*folder*/) {
            TAVResLoader* loader = TAVResLoader::instance();
            // updateDB runs only if install returned 0, so a failed or stopped install leaves the
            // database alone.
            return loader->install(archive, stop) == 0 && loader->updateDB() == 0;
        };
        // The result isn't looked at, so control reaches the stop check after a failure too.
        QVZipUtil::unzipInAssets(QVFileUtil::getFullResPath(name), TAVConfig::RES_FULLPATH,
                                 TAVConfig::WORK_FULLPATH, install);
    }
    if (stop.stop_requested()) return;
    TAVActionManager::instance()->addAction(TAVActionType::PackageUnpacked);
}
