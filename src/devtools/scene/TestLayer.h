#pragma once

#include "platform/engine/tree/Layer.h"

/// Makes room for another one when it is asked to.
class TestLayer : public engine::Layer {
public:
    TestLayer();

private:
    void replaceLayer();
};
