#pragma once

#include <string>
#include <vector>

#include "engine/resource/QVResourceManager.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteDataManager.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/base/Color.h"
#include "platform/engine/draw/Image.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/WireBytes.h"

/// How a frame places picture 1 of a fragment file. x and y are in tenths of a pixel, the scales in percent,
/// and `turn` is in 1/256 of a full turn.
struct PlacedPicture {
    int slot = 0;
    int x = 0;
    int y = 0;
    int turn = 0;
    int scaleX = 100;
    int scaleY = 100;
};

inline WireBytes frameOf(const std::vector<PlacedPicture>& pictures) {
    WireBytes bytes;
    bytes.i8(static_cast<int>(pictures.size()));
    for (const PlacedPicture& each : pictures) {
        bytes.i8(1)
            .i8(each.slot)
            .i16(each.x)
            .i16(each.y)
            .i8(255)
            .i16(each.scaleX)
            .i16(each.scaleY)
            .i8(each.turn);
    }
    return bytes.i8(0).i8(0);
}

/// An animation of these frames. Each shows for `duration` ticks.
inline WireBytes animationOf(int id, const std::vector<int>& frames, int duration = 1) {
    WireBytes bytes;
    bytes.i8(id).i16(static_cast<int>(frames.size()));
    for (const int frame : frames) bytes.i16(frame).i8(duration).i8(0).i8(0);
    return bytes;
}

/// A folder for the sprites of a test, where the game finds them. Its end also removes them from the game's
/// caches.
class SpriteFiles {
public:
    SpriteFiles() {
        QVResourceReader::instance()->setFilePrefix(m_folder.path());
        QVConfigManager::instance()->setInverseContentScale(1);
    }
    ~SpriteFiles() {
        QVResourceReader::instance()->setFilePrefix("");
        QVResourceManager::instance()->getSpriteDataManager()->releaseAllObject();
        QVResourceManager::instance()->getFragmentFileManager()->releaseAllObject();
        QVResourceManager::instance()->releaseUnusedResource();
    }

    void write(const std::string& name, const WireBytes& bytes) const {
        m_folder.write(name, bytes.string());
    }

    /// Writes a sprite, such as `man_sword_m`, that is drawn from these fragment files.
    void writeSprite(const std::string& name, const std::vector<int>& fragmentFiles,
                     const std::vector<WireBytes>& frames, const std::vector<WireBytes>& animations) const {
        WireBytes bytes;
        bytes.i8(0).i8(static_cast<int>(fragmentFiles.size()));
        for (size_t slot = 0; slot < fragmentFiles.size(); ++slot) {
            bytes.i8(static_cast<int>(slot)).text(std::to_string(fragmentFiles[slot]));
        }
        bytes.i16(static_cast<int>(frames.size()));
        for (const WireBytes& frame : frames) bytes.add(frame);
        bytes.i16(static_cast<int>(animations.size()));
        for (const WireBytes& animation : animations) bytes.add(animation);
        write("ani/" + name + ".ani", bytes);
    }

    /// Writes a fragment file with one picture: the whole image.
    void writeFragmentFile(int number, const engine::Image& image, int blendMode = 0) const {
        image.savePng(m_folder.path("image.png"));
        WireBytes encoded;
        for (const char byte : m_folder.read("image.png")) encoded.i8(byte);
        write("fra/" + std::to_string(number) + ".fra",
              WireBytes().i8(0).object(encoded).i8(blendMode).i8(1).add(
                  WireBytes().i8(1).i16(0).i16(0).i16(image.width()).i16(image.height())));
    }
    void writeFragmentFile(int number, const engine::Color4& color, int width = 20, int height = 20) const {
        engine::Image image(width, height);
        for (int i = 0; i < width * height; ++i) std::copy_n(&color.r, 4, image.pixels() + 4 * i);
        writeFragmentFile(number, image);
    }

private:
    const TemporaryFolder m_folder;
};
