#pragma once

#include "platform/host/sample/pictures/Sketch.h"

// What the views of the sample are built of. All may be stretched between their corners.
void drawBoard(Sketch& sketch);   ///< A wooden frame around parchment.
void drawLetter(Sketch& sketch);  ///< A loose sheet with a golden border.
void drawSlip(Sketch& sketch);    ///< A scrap of paper, for the rows of a list.
void drawRibbon(Sketch& sketch);
void drawInput(Sketch& sketch);

enum class Press { Up, Down };
void drawButton(Sketch& sketch, Paint wood, Press press);
