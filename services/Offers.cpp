/*
 * Reads the offers for players from a text file of blocks. readOffers picks a reader by the first
 * word of each heading and hands it the rest of that line with the indented properties. The
 * readers try one keyword after the other and refuse a line that fits none. Values left at 0 show
 * afterwards that a needed property was missing. The result is returned only when the whole file
 * has been read.
 */
#include "services/Offers.h"

#include <algorithm>
#include <utility>

#include "tools/pack/Source.h"

using pack::SourceBlock;
using pack::SourceLine;

namespace services {

namespace {

// The amount comes first in the text but second in the result: "5 of 50013" becomes the item 50013
// with the count 5.
pack::Mission::Item readGoods(SourceLine& line) {
    constexpr int kMost = 127;  // the client reads a byte
    const int count = line.integer("how many", 1, kMost);
    line.expect("of");
    return {line.integer("an item", 1, INT32_MAX), count};
}

// Reads what has to be done and how often: "fights 5" sets the deed to Fights and the count to 5.
// A target holds one deed, so a further line of this kind replaces the one before.
void readDeed(SourceLine& line, Target& target) {
    constexpr std::pair<const char*, Target::Deed> deeds[] = {{"fights", Target::Fights},
                                                              {"missions", Target::Missions},
                                                              {"dungeons", Target::Dungeons},
                                                              {"maps", Target::Maps}};
    // accept moves past the word when it fits, and the search stops there, so the number is next
    // in the line.
    const auto* deed = std::ranges::find_if(deeds, [&](const auto& each) { return line.accept(each.first); });
    // readTarget comes here after its own keywords have failed, so the message speaks for all
    // properties of a target.
    if (deed == std::end(deeds)) line.refuse("no target has '" + line.word("a property") + "'");
    target.deed = deed->second;
    target.count = line.integer("how many", 1, INT32_MAX);
}

Target readTarget(SourceLine heading, std::vector<SourceBlock> properties) {
    Target target;
    target.id = heading.integer("the number of a target", 1, INT32_MAX);
    target.name = heading.rest("a name");
    for (auto& [line, inner] : properties) {
        if (line.accept("icon"))
            target.icon = line.integer("a picture", 0, INT32_MAX);
        else if (line.accept("gives"))
            target.reward = readGoods(line);
        else if (line.accept("exp"))
            target.experience = line.integer("experience", 1, INT32_MAX);
        else
            readDeed(line, target);
        line.end();
    }
    // A count that was read is at least 1, so 0 means that no line named a deed. The item's number
    // below works the same way. Icon and experience may be missing.
    if (target.count == 0) heading.refuse("there is nothing to do");
    if (target.reward.id == 0) heading.refuse("it gives nothing");
    return target;
}

// Only the number and the name in the heading are required. Several "tells" lines are joined with
// line breaks between them, while a repeated date or level replaces the earlier one.
Activity readActivity(SourceLine heading, std::vector<SourceBlock> properties) {
    Activity activity;
    activity.id = heading.integer("the number of an activity", 1, INT32_MAX);
    activity.name = heading.rest("a name");
    for (auto& [line, inner] : properties) {
        if (line.accept("date"))
            activity.date = line.rest("a date");
        else if (line.accept("level"))
            activity.level = line.integer("a level", 1, INT16_MAX);
        else if (line.accept("tells"))
            activity.info += (activity.info.empty() ? "" : "\n") + line.rest("a paragraph");
        else if (line.accept("takes codes"))
            activity.takesCodes = true;
        else
            line.refuse("no activity has '" + line.word("a property") + "'");
        line.end();
    }
    return activity;
}

// The code itself has been read by readOffers, so this sees just the properties. Each "gives" line
// adds a gift. A VIP level that is given lies between 1 and 10, which leaves 0 to mean none.
GiftCode readCode(std::vector<SourceBlock> properties) {
    GiftCode code;
    for (auto& [line, inner] : properties) {
        if (line.accept("gives"))
            code.gifts.push_back(readGoods(line));
        else if (line.accept("vip"))
            code.vipLevel = line.integer("a level", 1, 10);
        else if (line.accept("thanks"))
            code.thanks = line.rest("what players read");
        else
            line.refuse("no code has '" + line.word("a property") + "'");
        line.end();
    }
    return code;
}

Package::Badge readBadge(SourceLine& line) {
    if (line.accept("recommended")) return Package::Recommended;
    if (line.accept("hot")) return Package::Hot;
    // The last choice is expected rather than accepted, so that an unknown badge is refused.
    line.expect("new");
    return Package::New;
}

Package readPackage(SourceLine heading, std::vector<SourceBlock> properties) {
    constexpr int kPictures = 8;
    Package package;
    package.id = heading.integer("the number of a package", 1, INT32_MAX);
    // Packages have no name, unlike targets and activities, so nothing may follow the number.
    heading.end();
    for (auto& [line, inner] : properties) {
        if (line.accept("picture"))
            package.picture = line.integer("a picture", 1, kPictures);
        else if (line.accept("badge"))
            package.badge = readBadge(line);
        else if (line.accept("price"))
            package.price = line.integer("a price", 1, INT32_MAX);
        else if (line.accept("diamonds"))
            package.diamonds = line.integer("how many", 1, INT32_MAX);
        else if (line.accept("gives"))
            package.gift = readGoods(line);
        else
            line.refuse("no package has '" + line.word("a property") + "'");
        line.end();
    }
    // None of the three can be read as 0, so 0 means that the line is missing. Badge and gift may
    // be left out.
    if (package.picture == 0 || package.price == 0 || package.diamonds == 0)
        heading.refuse("picture, price and diamonds are needed");
    return package;
}

// Here the lines have one fixed form instead of keywords to choose from: "gives 5 of 50013 with 12
// shares" becomes five of item 50013 with 12 shares. The shares are weights and need not add up to
// a certain sum.
std::vector<Prize> readWell(std::vector<SourceBlock> lines) {
    constexpr int kMostShares = 10'000;
    std::vector<Prize> prizes;
    for (auto& [line, inner] : lines) {
        line.expect("gives");
        Prize prize{.goods = readGoods(line)};
        line.expect("with");
        prize.shares = line.integer("how many shares", 1, kMostShares);
        line.expect("shares");
        line.end();
        prizes.push_back(prize);
    }
    return prizes;
}

}  // namespace

Offers readOffers(const std::filesystem::path& file) {
    Offers offers;
    for (auto& [line, properties] : pack::readBlocks(file)) {
        if (line.accept("target")) {
            offers.targets.push_back(readTarget(line, properties));
        } else if (line.accept("activity")) {
            offers.activities.push_back(readActivity(line, properties));
        } else if (line.accept("package")) {
            offers.packages.push_back(readPackage(line, properties));
        } else if (line.accept("well")) {
            // Replaces the prizes of an earlier well, whereas targets, activities and packages add
            // up in the order of the file.
            offers.prizes = readWell(properties);
        } else {
            // The last kind of block is expected, so any other heading is refused here.
            line.expect("code");
            const std::string code = line.word("a code");
            line.end();
            // The code is kept just as it is written, and a second block for the same code
            // replaces the first.
            offers.codes[code] = readCode(properties);
        }
    }
    return offers;
}

}  // namespace services
