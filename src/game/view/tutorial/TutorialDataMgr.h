#pragma once

#include <map>

#include "game/view/tutorial/TutorialData.h"
#include "platform/engine/base/Ref.h"

/// Keeps all tutorials.
class TutorialDataMgr {
public:
    static TutorialDataMgr* instance();

    TutorialData* getTutorialData(int id) const;  ///< Null when there is none with this number.

private:
    TutorialDataMgr();

    std::map<int, engine::Ref<TutorialData>> m_tutorials;
};
