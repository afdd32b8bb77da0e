#pragma once

#include "platform/engine/tree/Layer.h"

/// A press replaces it by another layer of this class.
class TestLayer : public engine::Layer {
public:
    TestLayer();

private:
    void replaceLayer();
};
