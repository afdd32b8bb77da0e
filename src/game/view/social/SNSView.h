#pragma once

#include "platform/engine/tree/Layer.h"

/// Mails and friends.
class SNSView : public engine::Layer {
public:
    void refreshRelationList();
};
