#pragma once

#include <set>

#include "engine/resource/QVObjectManager.h"

class QVFragmentFile;

/// The fragment files that sprites draw from, by their number.
class QVFragmentFileManager : public QVObjectManager {
public:
    QVFragmentFile* getFragmentFile(int number);  ///< Null when it is missing.

    engine::Object* getIntObject(int number) override;  ///< Loads the file when it isn't there yet.
    engine::Object* addFragmentFile(int number);
    /// Files that were missing are looked for again after this, not in every frame before.
    void releaseUnusedObject() override;

protected:
    engine::Object* loadResource(const std::string& name) override;  ///< Not in use: these have no names.

private:
    std::set<int> m_missing;
};
