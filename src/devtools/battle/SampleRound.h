#pragma once

#include "game/battle/TAVControlCreator.h"

/// A round for TAVMockBattle::create1Player1PetBattle: the player and a monster strike each other. Also logs
/// the round.
TAVControlCreator::AnimList createSampleRound();
