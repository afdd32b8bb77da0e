/*
 * Turns the answer about resource updates into readable text: first the single values, then the
 * patches.
 */
#include "game/data/login/TAVResInfo.h"

#include "game/data/RecordText.h"

std::string TAVResInfo::toString() const {
    std::string text = RecordText()
                           .add("rtCode", rtCode)
                           .add("resVersion", resVersion)
                           .add("rtText", rtText)
                           .add("downloadURL1", downloadURL1)
                           .add("downloadURL2", downloadURL2)
                           .add("clientDownloadURL", clientDownloadURL);
    return text + "\nfileList:\n" + fileListToString();
}

std::string TAVResInfo::fileListToString() const {
    std::string text;
    // Every name ends with a line break, the last one too. An empty list gives an empty text,
    // leaving only the heading in toString().
    for (const std::string& file : fileList) text += file + "\n";
    return text;
}
