#pragma once

#include <string>
#include <vector>

#include "engine/sprite/QVAnimation.h"
#include "engine/sprite/QVFragmentFile.h"
#include "engine/sprite/QVFrame.h"

/// How a figure is put together and moves: the fragment files that it is drawn from, its frames and its
/// animations.
///
/// All sprites of a file share one object. To dress a figure, make a clone and replace fragment files there.
class QVSpriteData : public engine::Object {
public:
    static constexpr const char* SPRITE_FILE_PATH = "ani/";
    static constexpr const char* SPRITE_FILE_SUFFIX = ".ani";
    static constexpr const char* FRAGMENT_FILE_PATH = "fra/";
    static constexpr const char* FRAGMENT_FILE_SUFFIX = ".fra";
    static constexpr int DEFAULT_EMPTY_FR_ID = 9999;  ///< The fragment file for a slot without clothes.

    static std::string getFragmentFullPathByID(int number);
    static int getFragmentFileIDByPath(const std::string& path);

    bool initWithFile(const std::string& path);  ///< False when there is no such file.
    bool initWithBytes(QVDataBlock& in);
    engine::Ref<QVSpriteData> clone() const;
    void clean();

    // The fragment files, by their slot in the list.
    int getFragmentFileCount() const { return static_cast<int>(m_fragmentFiles.size()); }
    int getFragmentID(int slot) const;  ///< The file's number; -1 outside the list.
    int getFragmentIDByIndex(int slot) const { return getFragmentID(slot); }
    int getFragmentIndexByFragmentFileID(int number) const;  ///< The first slot that has it, or -1.
    void setFragmentFile(int slot, int number);
    /// Null for an empty slot and for a missing file. Keeps a file that it has found, also when the cache
    /// drops the file.
    QVFragmentFile* getFragmentFile(int slot);
    const QVFragment* getFragment(int slot, int fragmentId);

    int getFrameCount() const { return static_cast<int>(m_frames.size()); }
    const QVFrame* getFrame(int index) const;  ///< Null outside the list.
    float getMaxWidth() const { return m_maxSize.width; }
    float getMaxHeight() const { return m_maxSize.height; }

    int getAnimationCount() const { return static_cast<int>(m_animations.size()); }
    const QVAnimation* getAnimationByIndex(int index) const;  ///< Null outside the list.
    const QVAnimation* getAnimationByID(int id) const;        ///< The first with this id, or null.

    /// The number in the file's name, 20000 higher for NPCs and monsters; -1 for people.
    int getIcon() const;

private:
    struct FragmentFileSlot {
        int number = 0;
        engine::Ref<QVFragmentFile> file;  // null until it is asked for
    };

    void readFragmentPart(QVDataBlock& in);
    void readFramePart(QVDataBlock& in);
    void readAnimationPart(QVDataBlock& in);
    void calculateBoundingBox();
    engine::Rect boundsOf(const QVFrame& frame);

    std::string m_path;
    std::vector<FragmentFileSlot> m_fragmentFiles;
    std::vector<QVFrame> m_frames;
    std::vector<QVAnimation> m_animations;
    engine::Size m_maxSize;
};
