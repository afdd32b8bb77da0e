/*
 * Offers one menu entry that puts a label with a job's icon and a text on the display layer.
 */
#include "devtools/widget/IconLabelTest.h"

#include "engine/gui/QVIconLabelTTF.h"
#include "game/data/style/CRes.h"
#include "game/data/style/CStyle.h"

IconLabelTest::IconLabelTest() {
    createDisplayLayer();
    createTestMenu({{"Simple", [this] {
                         constexpr int kJob = 3;
                         // Each choice of "Simple" makes a new label. It is autoreleased, so it
                         // has to be added to the display before the pool is drained.
                         auto* label = engine::autoreleased(new QVIconLabelTTF);
                         label->initWithString("testing", "arial", 23, engine::HAlign::Left,
                                               CRes::getJobTexture(kJob), CStyle::BLACK, {0.5F, 0.5F}, 0,
                                               {200, 80});
                         label->setPosition(50, 200);
                         addChildToDisplay(label);
                     }}});
}
