#include "tools/pack/figures/Figures.h"

#include <gmock/gmock.h>

#include "engine/resource/QVResourceManager.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteData.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/pack/Source.h"

using testing::AllOf;
using testing::HasSubstr;
using testing::ThrowsMessage;

/// The game's own reader meets the figures of the packed world.
class PackedFiguresTest : public testing::Test {
protected:
    PackedFiguresTest() {
        engine::TestDriver::start();
        QVConfigManager::instance()->setInverseContentScale(1);
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    }
    ~PackedFiguresTest() override {
        QVResourceManager::instance()->getFragmentFileManager()->releaseAllObject();
        QVResourceReader::instance()->ToPlainFileMode();
    }
};

TEST_F(PackedFiguresTest, FindAllTheirPicturesAndFrames) {
    for (pack::SourceLine& line : pack::readSource("resources/figures/figures.txt")) {
        const std::string name = line.word("a name");
        SCOPED_TRACE(name);
        QVSpriteData figure;
        ASSERT_TRUE(figure.initWithFile("ani/" + name + ".ani"));
        for (int i = 0; i < figure.getFrameCount(); ++i)
            for (const QVFrameFragment& part : figure.getFrame(i)->getFragments())
                ASSERT_TRUE(figure.getFragment(part.fileSlot, part.fragmentId))
                    << "frame " << i << ": " << figure.getFragmentID(part.fileSlot) << ", "
                    << part.fragmentId;
        ASSERT_GT(figure.getAnimationCount(), 0);
        for (int i = 0; i < figure.getAnimationCount(); ++i) {
            const QVAnimation* animation = figure.getAnimationByIndex(i);
            for (int at = 0; at < animation->getFrameCount(); ++at)
                ASSERT_TRUE(figure.getFrame(animation->getFrameInfo(at)->frameIndex));
        }
    }
}

TEST(Figures, TellTheLineThatCannotBeUsed) {
    const struct {
        const char* wardrobe;
        const char* figures;
        const char* text;
        const char* place;
        const char* reason;
    } kCases[] = {
        {"1 hair hair=short\n2 wig\n", "", "", "wardrobe.txt:2: ", "no kind \"wig\""},
        {"1 hair hiar=short\n", "", "", "wardrobe.txt:1: ", "no \"hiar\""},
        {"1 hair\n1 skin\n", "", "", "wardrobe.txt:2: ", "taken"},
        {"1 hair\n", "a nobody\n", "", "figures.txt:1: ", "nobody.txt"},
        {"1 hair\n", "a one hair=7\n", "motion 0 m\n  frames 1\n", "figures.txt:1: ", "no piece 7"},
        {"1 hair\n", "a one hair=1\n", "joint h at 0,0\ndraw hair top on h\nmotion 0 m\n  frames 1\n",
         "figures.txt:1: ", "no part 'top'"},
        {"1 hair\n", "a one\n", "joint h at 0,0\nmotion 0 m\n  frames 1\n  knee turn 5\n",
         "one.txt:4: ", "'knee'"},
    };
    for (const auto& fault : kCases) {
        SCOPED_TRACE(fault.reason);
        const TemporaryFolder folder;
        folder.write("wardrobe.txt", fault.wardrobe);
        folder.write("figures.txt", fault.figures);
        folder.write("figures/one.txt", fault.text);
        EXPECT_THAT([&] { figures::drawFigures(folder.path(), folder.path("out")); },
                    ThrowsMessage<std::exception>(AllOf(HasSubstr(fault.place), HasSubstr(fault.reason))));
    }
}
