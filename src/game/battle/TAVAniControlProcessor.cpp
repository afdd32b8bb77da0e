#include "game/battle/TAVAniControlProcessor.h"

#include "engine/util/NotBuilt.h"

TAVAniControlProcessor* TAVAniControlProcessor::instance() {
    static TAVAniControlProcessor processor;
    return &processor;
}

void TAVAniControlProcessor::cleanup() {
    notBuilt("TAVAniControlProcessor::cleanup");
}
