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
    /// Also forgets which files were missing: they are only looked for again after this, not in every frame.
    void releaseUnusedObject() override;

protected:
    /// Not in use: fragment files have no names.
    engine::Object* loadResource(const std::string& name) override;

private:
    std::set<int> m_missing;
};
