/*
 * Sets up the gallery's pages for the story's dialogs: a speaker with a portrait or a figure,
 * plain narration, and a popup that takes a reply or a choice. showPortrait() and ask() hold the
 * steps that several pages share. Most kinds appear with a short text and again with a long one,
 * to show both ends of what the layout must hold.
 */
#include "game/view/story/PanelBlackDialog.h"
#include "game/view/story/PanelMugshotDialog.h"
#include "game/view/story/TAVBasicDialogPopupView.h"
#include "tests/gallery/Gallery.h"

namespace {

// The two literals join into one string without a line break, so any break on a page is made by
// the view.
constexpr const char* kMuchToSay =
    "风铃响，我们就知道风回家了。风不回家，磨坊不转，面包不香，小孩子也睡不着。所以你要是在林子里碰见风，"
    "就替我告诉它：门没有锁，灯也没有吹，茶在炉子上温着，它什么时候回来都不算晚。";

void showPortrait(engine::Scene* stage, const char* name, const char* message, int portrait,
                  PanelMugshotDialog::Side side) {
    PanelMugshotDialog* dialog = PanelMugshotDialog::createView();
    dialog->setMugshot(name, message, portrait, side);
    stage->addChild(dialog);
}

// Returns the dialog when it is already on the stage, so the reply or the options are set after
// addChild(), whereas name and message are set before it.
TAVBasicDialogPopupView* ask(engine::Scene* stage, const char* name, const char* message) {
    auto* dialog = TAVBasicDialogPopupView::create();
    dialog->setNPCName(name);
    dialog->setMessage(message);
    stage->addChild(dialog);
    return dialog;
}

const GalleryPages kPages = {
    {"story-portrait-left",
     [](engine::Scene* stage) {
         showPortrait(stage, "穗安爷爷", "你听见了吗？没有？对，我也没听见。", 11, PanelMugshotDialog::Left);
     }},
    {"story-portrait-left-much",
     [](engine::Scene* stage) { showPortrait(stage, "阿麦", kMuchToSay, 13, PanelMugshotDialog::Left); }},
    {"story-portrait-right",
     [](engine::Scene* stage) {
         showPortrait(stage, "住在钟楼下的小齿轮", "……有道理。", 3, PanelMugshotDialog::Right);
     }},
    {"story-figure",
     [](engine::Scene* stage) {
         constexpr int kFox = 10006;
         PanelMugshotDialog* dialog = PanelMugshotDialog::createView();
         // Takes the id of a figure in place of a portrait, and no side.
         dialog->setSprite("迷路的小刺猬", "请问……这里是那里吗？", kFox);
         stage->addChild(dialog);
     }},
    {"story-narration",
     [](engine::Scene* stage) {
         PanelBlackDialog* dialog = PanelBlackDialog::createView();
         dialog->setMessage("你们谁也没说话。一片叶子落下来，又一片。");
         stage->addChild(dialog);
     }},
    {"story-narration-much",
     [](engine::Scene* stage) {
         PanelBlackDialog* dialog = PanelBlackDialog::createView();
         dialog->setMessage(kMuchToSay);
         stage->addChild(dialog);
     }},
    {"story-reply",
     [](engine::Scene* stage) {
         ask(stage, "穗安爷爷", "你听见了吗？没有？对，我也没听见。")->setReplyMessage("我去看看。");
     }},
    {"story-choice",
     [](engine::Scene* stage) {
         // The numbers are neither sorted nor without gaps, and the last text is far longer than
         // the others, so the rows are uneven.
         ask(stage, "青禾", "她把画板转过来给你看。")
             ->setOptions({{6, "看看货架"},
                           {2, "练练手"},
                           {4, "村口的风铃"},
                           {0, "这间房子在等人吗？窗子开着，灯也没有吹，门口还放着一双鞋"}});
     }},
    {"story-choice-much",
     [](engine::Scene* stage) {
         TAVChoiceMenuParam options;
         // Eight options, numbered 0 to 7, share one text, so the rows can differ only by their
         // number.
         for (int kind = 0; kind < 8; ++kind) options.push_back({kind, "我先到处走走。"});
         ask(stage, "抱着面包的松鼠", kMuchToSay)->setOptions(options);
     }},
};

}  // namespace
