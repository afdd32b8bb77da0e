#pragma once

class Sketch;

// The backgrounds of the sample's scenes, 480 x 800.
void drawTown(Sketch& sketch);
void drawForest(Sketch& sketch);
