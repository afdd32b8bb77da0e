/*
 * Loads a picture as raw bytes and puts it in the middle of the screen. The constructor logs a
 * description of one big file, then reads a picture through the reader for several of them. Each
 * loader ends in showImageUsingData, which decodes the bytes and makes a sprite, and logs every
 * step so that the log tells how far a picture came.
 */
#include "devtools/data/BigFileTest.h"

#include <memory>

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVMultiBigFileReader.h"
#include "engine/util/VisibleRect.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

using engine::log;

namespace {

void logStep(const char* step, bool hasWorked) {
    log("BigFileTest: %s: %s", step, hasWorked ? "ok" : "failed");
}

}  // namespace

BigFileTest::BigFileTest() {
    const std::string pictures = TAVConfig::WORK_FULLPATH + "res/map/png/png";
    log("BigFileTest: %s", QVBigFileReader(pictures, pictures + ".idx").info().c_str());
    showInstalledImage();
}

void BigFileTest::showInstalledImage() {
    QVMultiBigFileReader reader;
    reader.setBaseDirectory(TAVConfig::WORK_FULLPATH);
    size_t size = 0;
    // The bytes aren't freed here, and they are shown while the reader still exists.
    const unsigned char* bytes = reader.read("map/png/200.png", size);
    showImageUsingData(bytes, size);
}

void BigFileTest::showPackagedImage() {
    size_t size = 0;
    // This reader hands over an array that the caller owns, so the pointer frees it once the
    // picture is shown.
    const std::unique_ptr<unsigned char[]> bytes(engine::Files::read("test/Map-pngtest.png", "rb", size));
    showImageUsingData(bytes.get(), size);
}

void BigFileTest::showImageOfPackagedBigFile() {
    const std::string folder = TAVConfig::WORK_FULLPATH + "test";
    // The data and its index are copied as a pair before the reader opens them, since it is given
    // the paths of both copies.
    QVFileUtil::copyFiles(engine::Files::fullPath("test/bigFile/newbie-map-big"), {"data", "data.idx"},
                          folder);
    QVBigFileReader reader(folder + "/data", folder + "/data.idx");
    size_t size = 0;
    const unsigned char* bytes = reader.read("map/png/70.png", size);
    showImageUsingData(bytes, size);
}

void BigFileTest::showImageUsingData(const unsigned char* bytes, size_t size) {
    // Null bytes end the function here, before anything is decoded.
    if (!bytes) return log("BigFileTest: data is null");
    log("BigFileTest: data has read. size=%ld", static_cast<long>(size));

    const engine::Ref<engine::Image> image = engine::adopt(new engine::Image);
    logStep("decode the image", image->decode(bytes, size));
    logStep("add it to the cache", engine::TextureCache::instance()->add(image, "testImage"));
    engine::Texture* texture = engine::Texture::create(image);
    logStep("make a texture", texture);
    // A failed decode or cache step is only logged and the work goes on. A missing texture ends
    // it, as there is nothing to make a sprite of.
    if (!texture) return;
    engine::Sprite* sprite = engine::Sprite::create(texture);
    sprite->setPosition(VisibleRect::center());
    addChild(sprite);
}
