#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

// The row classes of the static tables. Each is defined in the header named after it.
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

/// A list to which queries append their rows.
template <class Row>
using TableRows = std::vector<engine::Ref<Row>>;
