/*
 * Draws a fixed table of pictures, one PNG file per entry, into the folder named on the command
 * line. An entry gives the file name, the size and a function that paints onto a `Sketch`; the
 * loop in `main` makes the sketch, hands it over and saves it.
 */
#include <cstdio>
#include <functional>
#include <string>

#include "platform/host/sample/pictures/Frames.h"
#include "platform/host/sample/pictures/Landscapes.h"
#include "platform/host/sample/pictures/Palette.h"
#include "platform/host/sample/pictures/Things.h"

namespace {

struct Picture {
    const char* name;
    int width;
    int height;
    std::function<void(Sketch&)> draw;
};

Picture button(const char* name, Paint wood, Press press) {
    // Copies the paint and the press into the function, as it runs long after this call has
    // returned.
    return {name, 120, 56, [=](Sketch& sketch) { drawButton(sketch, wood, press); }};
}

const Picture kPictures[] = {
    {"town", 480, 800, drawTown},
    {"forest", 480, 800, drawForest},
    {"board", 150, 150, drawBoard},
    {"letter", 120, 120, drawLetter},
    {"slip", 96, 72, drawSlip},
    {"ribbon", 160, 50, drawRibbon},
    {"input", 90, 48, drawInput},
    button("button", {0xa0602c}, Press::Up),
    button("button_pressed", {0xa0602c}, Press::Down),
    button("button_disabled", {0x8c7a64}, Press::Down),
    button("button_red", kCloth, Press::Up),
    button("button_red_pressed", kCloth, Press::Down),
    {"mushroom", 48, 48, drawMushroom},
    {"envelope", 48, 48, drawEnvelope},
    {"sword", 48, 48, drawSword},
    {"potion", 48, 48, drawPotion},
    {"fish", 48, 48, drawFish},
    {"key", 48, 48, drawKey},
    {"book", 48, 48, drawBook},
    {"purse", 48, 48, drawPurse},
    {"coin", 24, 24, drawCoin},
    {"leaf", 28, 24, drawLeaf},
};

}  // namespace

/// Draws the pictures of the sample scene into a folder.
int main(int count, char** arguments) {
    if (count != 2) {
        std::fprintf(stderr, "usage: %s FOLDER\n", arguments[0]);
        return 2;
    }
    // Each picture has its own seed, by its place in the table: the town 7, the forest 8. A new
    // entry in the middle shifts the seeds of those behind it.
    unsigned seed = 7;
    for (const Picture& picture : kPictures) {
        Sketch sketch(picture.width, picture.height, seed++);
        picture.draw(sketch);
        const std::string path = std::string(arguments[1]) + "/" + picture.name + ".png";
        if (sketch.save(path)) continue;
        std::fprintf(stderr, "can't write %s\n", path.c_str());
        return 1;
    }
}
