#include "game/view/social/SNSView.h"

#include "engine/util/NotBuilt.h"

void SNSView::refreshRelationList() {
    notBuilt("SNSView::refreshRelationList");
}
