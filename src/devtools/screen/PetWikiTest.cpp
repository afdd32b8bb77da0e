/*
 * Shows the parts of the pet encyclopaedia, using the list of kinds in PetWikiMgr. The slots and
 * the page first make the second kind known through that shared manager, and stay closed when the
 * list is too short. The two info cards don't depend on it: they take a model from the game tables
 * and receive their opened state as an argument.
 */
#include "devtools/screen/PetWikiTest.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/data/tables/TableRows.h"
#include "game/view/pet/PanelPetWikiInfo.h"
#include "game/view/pet/PanelPetWikiPage.h"
#include "game/view/pet/PanelPetWikiSlot.h"
#include "game/view/pet/TAVPetWikiPopupView.h"
#include "game/world/pet/PetWikiMgr.h"

namespace {

/// Makes the second kind known to the player. False when there are fewer than two kinds.
bool openSecondKind() {
    const TableRows<TAVPetModel>& kinds = PetWikiMgr::instance()->getPetWikiList();
    // Index 1 is read below, and openSlots also shows the kinds 0 and 1, so two kinds are the
    // least that will do.
    if (kinds.size() < 2) return false;
    PetWikiMgr::instance()->openedIDList.push_back(kinds[1]->id);
    return true;
}

// The closure keeps only the index and reads the list when it runs. The caller must make sure that
// the index is within the list.
auto showKind(size_t index, const engine::Point& place) {
    return [index, place](PanelPetWikiSlot* slot) {
        slot->setPosition(place);
        slot->setPetModel(PetWikiMgr::instance()->getPetWikiList()[index]);
    };
}

auto showFirstModel(bool isOpened, int number) {
    return [isOpened, number](PanelPetWikiInfo* card) {
        constexpr int kModel = 1;
        card->setData(TAVGameDB::instance()->getPetModel(kModel), isOpened, number);
    };
}

}  // namespace

PetWikiTest::PetWikiTest() {
    constexpr bool kOpened = true;
    createTestMenu({
        {"petWikiSlot", [this] { openSlots(); }},
        {"petWikiPage", [this] { openPage(); }},
        opens<PanelPetWikiInfo>("petWikiInfoOpenned", showFirstModel(kOpened, 1)),
        opens<PanelPetWikiInfo>("petWikiInfoNotOpenned", showFirstModel(!kOpened, 2)),
        opens<TAVPetWikiPopupView>("petWikiView"),
    });
}

// Only kind 1 is made known here. Kind 0 keeps the state it had, so the two slots can show an
// unknown pet next to a known one.
void PetWikiTest::openSlots() {
    if (!openSecondKind()) return;
    open<PanelPetWikiSlot>(showKind(0, {100, 300}));
    open<PanelPetWikiSlot>(showKind(1, {100, 600}));
}

void PetWikiTest::openPage() {
    if (!openSecondKind()) return;
    open<PanelPetWikiPage>([](PanelPetWikiPage* page) {
        constexpr size_t kFirst = 0;
        // Passes no object as the first argument, and starts the page at index 0 of the full list.
        page->setPetModelList(nullptr, PetWikiMgr::instance()->getPetWikiList(), kFirst);
    });
}
