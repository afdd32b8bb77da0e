/*
 * Reads descriptions of a figure into joints, layers and motions, and writes them as one binary
 * animation. read() may be called for several texts, and what comes later adds to or replaces what
 * came before; file() comes last and needs at least one motion. For a picture, frame() lets
 * posesAt() place the joints, which in turn asks Track::at() for the values between those given.
 * Joints and worn pieces are referred to by their index in m_joints and m_worn, so entries are
 * replaced where they are and never removed.
 */
#include "tools/pack/figures/Figure.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <functional>
#include <numbers>
#include <set>
#include <stdexcept>

#include "tools/pack/ByteWriter.h"

namespace figures {

namespace {

using drawings::Spot;

constexpr double kDegree = std::numbers::pi / 180;
constexpr double kPercent = 100;

// The whole text has to be a number: "3x" is refused because reading stops before its end, and so
// is "+5", as from_chars takes no plus sign.
double number(const std::string& text, const pack::SourceLine& line) {
    double value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc() || end != text.data() + text.size()) line.refuse("'" + text + "' is no number");
    return value;
}

// A place is a single word without blanks, split at its first comma. In "1,2,3" the rest "2,3"
// goes to number(), which refuses it.
Spot spot(pack::SourceLine& line) {
    const std::string text = line.word("a place such as 3,-20");
    const size_t comma = text.find(',');
    if (comma == std::string::npos) line.refuse("a place looks like 3,-20, not '" + text + "'");
    return {number(text.substr(0, comma), line), number(text.substr(comma + 1), line)};
}

// Both ways of writing can be mixed on one line: "6x1 8" gives six ones and an eight. The limit is
// 255 because file() writes a duration as one byte.
std::vector<int> durations(pack::SourceLine& line) {
    constexpr int kLongest = 255;
    std::vector<int> all;
    while (!line.atEnd()) {
        // Looks ahead on a copy, so that the line itself still stands before the word when
        // integer() or pair() reads it.
        pack::SourceLine before = line;
        if (before.word("a duration").find('x') == std::string::npos) {
            all.push_back(line.integer("a duration", 1, kLongest));
        } else {
            const auto [count, duration] = line.pair("frames and their duration", 'x', 1, kLongest);
            all.insert(all.end(), static_cast<size_t>(count), duration);
        }
    }
    return all;
}

// Turns a place around 0,0, with the angle in radians. As y grows downwards, a positive turn is
// clockwise: a quarter turn takes 1,0 on the right to 0,1 below.
Spot turned(Spot spot, double turn) {
    return {spot.x * std::cos(turn) - spot.y * std::sin(turn),
            spot.x * std::sin(turn) + spot.y * std::cos(turn)};
}

}  // namespace

// ---- Reading

void Figure::read(const std::filesystem::path& text) {
    for (const pack::SourceBlock& block : pack::readBlocks(text)) {
        // A copy, since accept() moves the line on. The block keeps its own line, and readMotion()
        // reads the word "motion" there again.
        pack::SourceLine line = block.line;
        if (line.accept("motion")) {
            readMotion(block);
        } else if (line.accept("include")) {
            // Read at once, from the folder of the including text, so that the lines below can use
            // its joints and replace what it says.
            read(text.parent_path() / (line.word("the name of a text") + ".txt"));
        } else if (line.accept("joint")) {
            readJoint(line);
        } else if (line.accept("draw")) {
            readLayer(line);
        } else if (line.accept("wears")) {
            const std::string place = line.word("what is worn");
            wear(place, line.integer("a piece of the wardrobe", 1, INT32_MAX));
            line.end();
        } else {
            line.refuse("a figure has joints, motions, and what it wears and draws, no '" +
                        line.word("a line") + "'");
        }
    }
}

// A new piece takes over the slot of the old one. Frames name a piece by its slot, so the order of
// m_worn must stay as it is.
void Figure::wear(const std::string& place, int piece) {
    const auto worn = std::ranges::find(m_worn, place, &std::pair<std::string, int>::first);
    if (worn == m_worn.end()) {
        m_worn.emplace_back(place, piece);
    } else {
        worn->second = piece;
    }
}

// Gives the index in m_joints. It finds joints that have been read already, which is why a new
// joint always comes after those it hangs on or reaches.
int Figure::joint(pack::SourceLine& line) const {
    const std::string name = line.word("a joint");
    const auto found = std::ranges::find(m_joints, name, &Joint::name);
    if (found == m_joints.end()) line.refuse("there is no joint '" + name + "' above");
    return static_cast<int>(found - m_joints.begin());
}

// The words have a fixed order: on, at, turned, sized, reaches, hidden. One that is out of place
// is left over and meets line.end().
void Figure::readJoint(pack::SourceLine line) {
    Joint fresh;
    fresh.name = line.word("the name of a joint");
    if (line.accept("on")) fresh.parent = joint(line);
    line.expect("at");
    fresh.at = spot(line);
    if (line.accept("turned")) fresh.turn = number(line.word("degrees"), line);
    if (line.accept("sized")) fresh.size = number(line.word("a size in percent"), line) / kPercent;
    if (line.accept("reaches")) {
        fresh.reaches = joint(line);
        fresh.length = number(line.word("the length at rest"), line);
    }
    fresh.isHidden = line.accept("hidden");
    line.end();
    // A joint of the same name is replaced as a whole, so anything the new line leaves out returns
    // to its default. Its index stays, and with it the layers, tracks and children that refer to
    // it.
    const auto old = std::ranges::find(m_joints, fresh.name, &Joint::name);
    if (old == m_joints.end()) {
        m_joints.push_back(fresh);
    } else {
        *old = fresh;
    }
}

void Figure::readLayer(pack::SourceLine line) {
    Layer layer;
    layer.place = line.word("what is worn");
    layer.part = line.word("a part of it");
    line.expect("on");
    layer.joint = joint(line);
    line.end();
    // The order of the layers is the order of drawing. A repeated line changes nothing, and the
    // layer keeps its first place.
    if (std::ranges::find(m_layers, layer) == m_layers.end()) m_layers.push_back(layer);
}

// Frames count from 1 in the text and from 0 here: "0@1 -2@5 0@6" becomes the values 0, -2, 0 and
// the frames 0, 4, 5.
Figure::Track Figure::readTrack(pack::SourceLine& line) {
    Track track;
    // Reads at least one value, which Track::at() relies on when it takes the first.
    do {
        const std::string word = line.word("a value");
        const size_t sign = word.find('@');
        track.values.push_back(number(word.substr(0, sign), line));
        if (sign != std::string::npos) track.frames.push_back(number(word.substr(sign + 1), line) - 1);
    } while (!line.atEnd());
    // With less_equal, equal neighbours count as unsorted too, so the frames must rise strictly.
    // Otherwise Track::at() would divide by a distance of zero.
    if (!track.frames.empty() && (track.frames.size() != track.values.size() ||
                                  !std::ranges::is_sorted(track.frames, std::less_equal())))
        line.refuse("either all values have a frame, one after the other, or none");
    return track;
}

void Figure::readMotion(const pack::SourceBlock& block) {
    // posesAt() asks for tracks by these same names; a new property has to be added in both
    // places.
    static const std::set<std::string> kProperties = {"x", "y", "turn", "size", "wide", "tall", "shown"};
    pack::SourceLine heading = block.line;
    heading.expect("motion");
    const int id = heading.integer("the number of a motion", 0, UINT8_MAX);
    Motion motion;
    if (heading.accept("like")) {
        const auto model = m_motions.find(heading.integer("the number of a motion", 0, UINT8_MAX));
        if (model == m_motions.end()) heading.refuse("there is no such motion above");
        // A full copy, so later changes to the model do not reach this motion. As the result is
        // stored at the very end, a motion can also be like the earlier one of its own number.
        // What is copied can be replaced below, but no line takes back "repeats" or "looks back".
        motion = model->second;
    }
    for (const pack::SourceBlock& inner : block.inner) {
        pack::SourceLine line = inner.line;
        if (line.accept("frames")) {
            motion.durations = durations(line);
        } else if (line.accept("repeats")) {
            motion.repeats = true;
        } else if (line.accept("looks back")) {
            motion.looksBack = true;
        } else if (line.accept("strikes at")) {
            motion.strike = line.integer("a frame", 1, UINT8_MAX);
        } else {
            // Whatever is none of the words above must be a joint, so a joint called "frames"
            // could not be moved.
            const int at = joint(line);
            const std::string property = line.word("what changes");
            if (!kProperties.contains(property)) line.refuse("a joint has no '" + property + "'");
            motion.tracks[{at, property}] = readTrack(line);
        }
        line.end();
    }
    if (motion.durations.empty()) heading.refuse("the motion has no frames");
    m_motions[id] = motion;
}

// ---- Moving

double Figure::Track::at(size_t frame, size_t frameCount, bool repeats) const {
    const int count = static_cast<int>(values.size());
    // One value holds for the whole motion. A single frame shows the first value, which also keeps
    // frameCount - 1 from being a divisor of zero below.
    if (count == 1 || frameCount == 1) return values.front();
    if (!frames.empty()) {  // straight from one to the next
        // Finds the first given frame after this one. With frames 0, 4, 5 and values 0, -2, 0,
        // frame 2 is halfway to the second value and gives -1. Before the first and after the last
        // given frame the value stands still, even if the motion repeats.
        const auto next = std::ranges::upper_bound(frames, static_cast<double>(frame));
        if (next == frames.begin()) return values.front();
        if (next == frames.end()) return values.back();
        const auto i = static_cast<size_t>(next - frames.begin());
        const double part = (static_cast<double>(frame) - frames[i - 1]) / (frames[i] - frames[i - 1]);
        return std::lerp(values[i - 1], values[i], part);
    }
    // On a soft curve through all of them.
    const double along = repeats
                             ? static_cast<double>(frame) * count / static_cast<double>(frameCount)
                             : static_cast<double>(frame) * (count - 1) / static_cast<double>(frameCount - 1);
    // For three values over six frames, the last frame is at 2.5 when the motion repeats, halfway
    // from the third value back to the first. Otherwise it is at 2, exactly on the third.
    const int from = static_cast<int>(along);
    const double part = along - from;
    // The curve also needs a neighbour on either side. Repeating motions take it from the other
    // end; adding count first matters because -1 % count would stay negative. Others use their end
    // value again.
    const auto value = [&](int i) {
        return values[static_cast<size_t>(repeats ? (i + count) % count : std::clamp(i, 0, count - 1))];
    };
    const double before = value(from - 1), first = value(from), second = value(from + 1),
                 after = value(from + 2);
    // A cubic Hermite curve whose slope at a value is half the difference of its neighbours. It
    // passes through the values but can overshoot between them: 0, -2, 0, repeated over six
    // frames, gives -1.125 in the second frame, not -1.
    const double leaving = (second - before) / 2, arriving = (after - first) / 2;
    const double square = part * part, cube = square * part;
    return first * (2 * cube - 3 * square + 1) + leaving * (cube - 2 * square + part) +
           second * (3 * square - 2 * cube) + arriving * (cube - square);
}

std::vector<Figure::Pose> Figure::posesAt(const Motion& motion, size_t frame) const {
    std::vector<Pose> poses;
    for (int i = 0; i < static_cast<int>(m_joints.size()); ++i) {
        const Joint& joint = m_joints[static_cast<size_t>(i)];
        // Without a track the joint keeps its rest state. Values for x, y and turn are added to it
        // and size multiplies it, whereas "shown" takes the place of the hidden flag.
        const auto value = [&](const char* property, double otherwise) {
            const auto track = motion.tracks.find({i, property});
            return track == motion.tracks.end()
                       ? otherwise
                       : track->second.at(frame, motion.durations.size(), motion.repeats);
        };
        // The pose of the parent must be in the list by now, so its index has to be lower than
        // this one; the same goes for the joint that is reached.
        const Pose parent = joint.parent < 0 ? Pose{} : poses[static_cast<size_t>(joint.parent)];
        // The offset is stretched first and turned afterwards, so that wide and tall act along the
        // parent's own axes.
        const Spot moved =
            turned({(joint.at.x + value("x", 0)) * parent.wide, (joint.at.y + value("y", 0)) * parent.tall},
                   parent.turn);
        const double size = joint.size * value("size", kPercent) / kPercent;
        Pose pose{
            {parent.at.x + moved.x, parent.at.y + moved.y},
            parent.turn + (joint.turn + value("turn", 0)) * kDegree,
            parent.wide * size * value("wide", kPercent) / kPercent,
            parent.tall * size * value("tall", kPercent) / kPercent,
            parent.shown * std::clamp(value("shown", joint.isHidden ? 0 : kPercent) / kPercent, 0.0, 1.0)};
        // The turn is worked out anew, so "turned" and a turn track have no effect here. Turn 0
        // points straight down, and an end directly to the right gives -90 degrees. At rest length
        // 14, a distance of 21 stretches the joint by 1.5.
        if (joint.reaches >= 0) {
            const Spot end = poses[static_cast<size_t>(joint.reaches)].at;
            const double right = end.x - pose.at.x, down = end.y - pose.at.y;
            pose.turn = std::atan2(-right, down);
            pose.tall *= std::hypot(right, down) / joint.length;
        }
        poses.push_back(pose);
    }
    return poses;
}

// ---- Writing

std::string Figure::frame(const Motion& motion, size_t frame, const Wardrobe& wardrobe,
                          const Standing& standing) const {
    // The parts are gathered apart, because their count precedes them and is known only after the
    // loop has skipped some.
    const std::vector<Pose> poses = posesAt(motion, frame);
    pack::ByteWriter parts;
    int count = 0;
    for (const Layer& layer : m_layers) {
        const auto worn = std::ranges::find(m_worn, layer.place, &std::pair<std::string, int>::first);
        const Pose& pose = poses[static_cast<size_t>(layer.joint)];
        // A place where nothing is worn is passed over, and so is a part that is as good as
        // invisible. If a worn piece lacks the part, however, that is an error.
        if (worn == m_worn.end() || pose.shown < 0.004 || pose.wide == 0 || pose.tall == 0) continue;
        const Part* part = wardrobe.part(worn->second, layer.part);
        if (!part)
            throw std::runtime_error("piece " + std::to_string(worn->second) + " has no part '" + layer.part +
                                     "'");

        const Spot middle = turned({part->centre.x * pose.wide, part->centre.y * pose.tall}, pose.turn);
        constexpr int kTenths = 10, kHundredths = 100, kFullTurn = 256;
        const auto rounded = [](double value) { return static_cast<int>(std::lround(value)); };
        parts.byte(part->fragment);
        parts.byte(static_cast<int>(worn - m_worn.begin()));
        const int side = motion.looksBack ? -1 : 1;  // a part that is mirrored turns the other way by itself
        // Mirrored around the figure's own place before standing.at is added, so looking back does
        // not move where the figure stands. Positions are in tenths of a pixel: 12.3 is written as
        // 123.
        parts.shortInt(rounded((standing.at.x + side * (pose.at.x + middle.x) * standing.size) * kTenths));
        parts.shortInt(rounded((standing.at.y + (pose.at.y + middle.y) * standing.size) * kTenths));
        parts.byte(rounded(pose.shown * UINT8_MAX));
        parts.shortInt(rounded(side * pose.wide * standing.size / part->fineness * kHundredths));
        parts.shortInt(rounded(pose.tall * standing.size / part->fineness * kHundredths));
        // A full turn has 256 steps, and the mask brings negative turns into one byte: -90 degrees
        // is -64 and becomes 192.
        parts.byte(rounded(pose.turn / (2 * std::numbers::pi) * kFullTurn) & UINT8_MAX);
        count++;
    }
    constexpr int kMostParts = 127;
    if (count > kMostParts) throw std::runtime_error("a frame has more than 127 parts");

    pack::ByteWriter all;
    all.byte(count);
    all.raw(parts.bytes());
    // Strikes count from 1, so the default 0 matches no frame.
    const bool strikes = static_cast<size_t>(motion.strike) == frame + 1;
    for (const int kind :
         {0, 1}) {  // the place that a blow covers, and the one where arrows leave: the middle
        // Both flags are written in any case. The extra zero byte follows the four numbers of the
        // first place but precedes those of the second.
        all.byte(strikes ? 1 : 0);
        if (!strikes) continue;
        if (kind == 1) all.byte(0);
        for (int i = 0; i < 4; ++i) all.shortInt(0);
        if (kind == 0) all.byte(0);
    }
    return all.bytes();
}

/// Views show the first two frames of a file as icons. They look for the middle of the picture 16 pixels to
/// the right of the figure's place and above it, or 32.
std::vector<std::string> Figure::icons(const Wardrobe& wardrobe) const {
    constexpr double kSize = 0.84, kFeetBelowMiddle = 32;  // so that people are 64 pixels tall
    std::vector<std::string> icons;
    for (const double middle : {16, 32}) {
        // The middle of the picture lies at 16,-16 or 32,-32 and the feet 32 below it, at 16,16 or
        // 32,0.
        const Standing standing{{middle, kFeetBelowMiddle - middle}, kSize};
        // Shows the first frame of the motion with the lowest number, as the map is sorted by it.
        icons.push_back(frame(m_motions.begin()->second, 0, wardrobe, standing));
    }
    return icons;
}

std::string Figure::file(const Wardrobe& wardrobe) const {
    pack::ByteWriter all;
    all.byte(0);
    all.byte(static_cast<int>(m_worn.size()));
    for (size_t i = 0; i < m_worn.size(); ++i) {
        // Checks all that is worn, even a piece that no layer draws. The index written next is the
        // slot that frame() puts into its parts.
        if (!wardrobe.has(m_worn[i].second))
            throw std::runtime_error("there is no piece " + std::to_string(m_worn[i].second));
        all.byte(static_cast<int>(i));
        all.text(std::to_string(m_worn[i].second));
    }

    // The icons go in first and so get the numbers 0 and 1.
    std::vector<std::string> frames = icons(wardrobe);  // then each once, however many motions show it
    // Motions are kept aside, since the frames precede them in the file and are complete only once
    // all motions have been gone through.
    pack::ByteWriter motions;
    for (const auto& [id, motion] : m_motions) {
        motions.byte(id);
        motions.shortInt(static_cast<int>(motion.durations.size()));
        for (size_t i = 0; i < motion.durations.size(); ++i) {
            const std::string bytes = frame(motion, i, wardrobe, {});
            const auto same = std::ranges::find(frames, bytes);
            // Taken before push_back, which can invalidate the iterator. If nothing equal was
            // found, the distance is the old size, exactly the number that the new frame is about
            // to get.
            motions.shortInt(static_cast<int>(same - frames.begin()));
            if (same == frames.end()) frames.push_back(bytes);
            motions.byte(motion.durations[i]);
            motions.byte(0);
            motions.byte(0);
        }
    }
    all.shortInt(static_cast<int>(frames.size()));
    for (const std::string& bytes : frames) all.raw(bytes);
    all.shortInt(static_cast<int>(m_motions.size()));
    all.raw(motions.bytes());
    return all.bytes();
}

}  // namespace figures
