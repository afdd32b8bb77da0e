#pragma once

#include "game/battle/TAVControlCreator.h"

/// Two blows that the player of TAVMockBattle::create1Player1PetBattle and a monster exchange. They are
/// logged.
TAVControlCreator::AnimList createSampleRound();
