#pragma once

class Sketch;

// What the quests of the sample are about, 48 x 48.
void drawMushroom(Sketch& sketch);
void drawEnvelope(Sketch& sketch);
void drawSword(Sketch& sketch);
void drawPotion(Sketch& sketch);
void drawFish(Sketch& sketch);
void drawKey(Sketch& sketch);
void drawBook(Sketch& sketch);
void drawPurse(Sketch& sketch);

void drawCoin(Sketch& sketch);  ///< 24 x 24.
void drawLeaf(Sketch& sketch);  ///< 28 x 24.
