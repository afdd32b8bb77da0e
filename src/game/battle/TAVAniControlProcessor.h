#pragma once

/// Plays the rounds of a battle on its stage.
class TAVAniControlProcessor {
public:
    static TAVAniControlProcessor* instance();

    void cleanup();  ///< Stops everything and takes the effects off the stage.
};
