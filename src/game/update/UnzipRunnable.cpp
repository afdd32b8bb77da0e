#include "game/update/UnzipRunnable.h"

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVZipUtil.h"
#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

void UnzipRunnable::doUnzipFullRes() const {
    if (TAVConfig::RES_VERSION < 1) {
        const std::string name = engine::formatted("res_c_%d.zip", TAVConfig::RES_FULL_VERSION);
        QVZipUtil::unzipInAssets(QVFileUtil::getFullResPath(name), TAVConfig::RES_FULLPATH);
        QVFileUtil::copySDFile(TAVConfig::DB_FILE_UPDATE, TAVConfig::DB_FILE_RUNTIME);
    }
    TAVActionManager::instance()->addAction(TAVActionType::PackageUnpacked);
}
