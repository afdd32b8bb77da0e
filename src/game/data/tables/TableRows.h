#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

// The rows of the static tables, by name. Each class is told in the file named after it.
class DonateReward;
class TAVBuffModel;
class TAVDungeon;
class TAVDungeonLevel;
class TAVGuildBuildingModel;
class TAVItem;
class TAVItemDecompose;
class TAVItemFormula;
class TAVItemImprove;
class TAVItemSet;
class TAVLoginReward;
class TAVMountModel;
class TAVOnlineReward;
class TAVPetGenePool;
class TAVPetImprove;
class TAVPetLevelInfo;
class TAVPetModel;
class TAVSkill;
class TAVVip;

/// What queries append their rows to.
template <class Row>
using TableRows = std::vector<engine::Ref<Row>>;
