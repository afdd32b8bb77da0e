#pragma once

#include "engine/resource/QVObjectManager.h"

/// The fragment files that sprites draw from, by their number.
class QVFragmentFileManager : public QVObjectManager {
public:
    engine::Object* getIntObject(int number) override;  ///< Loads the file when it isn't there yet.
    engine::Object* addFragmentFile(int number);

protected:
    engine::Object* loadResource(const std::string& name) override;  ///< Not in use: these have no names.
};
