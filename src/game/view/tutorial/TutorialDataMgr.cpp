/*
 * Fills a map once, when instance is first called, with the tutorials numbered from Test up to
 * End, without End itself.
 */
#include "game/view/tutorial/TutorialDataMgr.h"

#include "game/view/tutorial/TutorialDataLoader.h"

TutorialDataMgr* TutorialDataMgr::instance() {
    static TutorialDataMgr manager;
    return &manager;
}

TutorialDataMgr::TutorialDataMgr() {
    for (int id = TutorialData::Test; id < TutorialData::End; ++id) {
        // Number 2 has no tutorial, so the loader gives null and no entry is made.
        if (TutorialData* data = TutorialDataLoader::instance()->createTutorialData(id))
            m_tutorials[id] = data;
    }
}

TutorialData* TutorialDataMgr::getTutorialData(int id) const {
    const auto found = m_tutorials.find(id);
    return found == m_tutorials.end() ? nullptr : found->second.get();
}
