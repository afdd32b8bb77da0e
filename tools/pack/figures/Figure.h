#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "tools/pack/Source.h"
#include "tools/pack/figures/Wardrobe.h"

namespace figures {

/// A figure: its joints, what hangs on them, and how it moves. It looks to the left and stands on 0,0; y
/// grows downwards, and everything is measured in pixels of the map.
///
/// One or several texts describe it, one after the other, so that many figures can share joints and motions:
///
///     include person                     reads this text first
///     wears coat 50001                   a piece of the wardrobe; the game can put another one in its place
///     joint hips at 0,-20                hangs on no other joint
///     joint head on hips at 0,-30        goes where the hips go
///     joint leg on hips at 0,0 reaches foot 14
///                                        14 long, but turned and stretched to end at the foot
///     joint wing on hips at 4,-9 turned 20 sized 80 hidden
///                                        in degrees and percent; hidden until a motion shows it
///     draw coat body on hips             the parts of what is worn, from the farthest to the nearest
///     motion 1 walking                   replaces an earlier motion 1
///       frames 6x1                       six, each for 1/24 of a second; or one by one: 2 2 1 1 8
///       repeats                          the last frame leads back to the first
///       looks back                       to the right
///       hips y 0 -2 0                    values spread over the frames, or 0@1 -2@5 0@6 for certain frames.
///                                        There are x, y, turn (in degrees, clockwise), and in percent size,
///                                        wide, tall and shown
///       strikes at 4                     the frame in which a blow hits
///     motion 4 like 1                    the same as motion 1, with the changes below this line
class Figure {
public:
    void read(const std::filesystem::path& text);
    void wear(const std::string& place, int piece);

    /// The bytes of the animation file. Throws std::runtime_error when the wardrobe lacks something.
    std::string file(const Wardrobe& wardrobe) const;

private:
    struct Joint {
        std::string name;
        int parent = -1;
        drawings::Spot at;
        double turn = 0;
        double size = 1;
        int reaches = -1;
        double length = 1;  ///< The distance to the joint that it reaches, when the figure is at rest.
        bool isHidden = false;
    };
    struct Layer {
        std::string place;
        std::string part;
        int joint = 0;

        bool operator==(const Layer&) const = default;
    };
    /// How a property of a joint changes during a motion.
    struct Track {
        std::vector<double> values;
        std::vector<double> frames;  ///< The frame of each value; empty when they are spread evenly.

        double at(size_t frame, size_t frameCount, bool repeats) const;
    };
    using Tracks = std::map<std::pair<int, std::string>, Track>;  ///< By joint and property.
    struct Motion {
        std::vector<int> durations;
        bool repeats = false;
        bool looksBack = false;
        Tracks tracks;
        int strike = 0;
    };
    /// Where a picture shows the figure, and how large.
    struct Standing {
        drawings::Spot at;
        double size = 1;
    };
    /// Where a joint is in one frame, and how the parts on it look.
    struct Pose {
        drawings::Spot at;
        double turn = 0;
        double wide = 1;
        double tall = 1;
        double shown = 1;
    };

    void readJoint(pack::SourceLine line);
    void readLayer(pack::SourceLine line);
    static Track readTrack(pack::SourceLine& line);
    void readMotion(const pack::SourceBlock& block);
    int joint(pack::SourceLine& line) const;
    std::vector<Pose> posesAt(const Motion& motion, size_t frame) const;
    std::string frame(const Motion& motion, size_t frame, const Wardrobe& wardrobe,
                      const Standing& standing) const;
    std::vector<std::string> icons(const Wardrobe& wardrobe) const;

    std::vector<std::pair<std::string, int>> m_worn;
    std::vector<Joint> m_joints;
    std::vector<Layer> m_layers;
    std::map<int, Motion> m_motions;
};

}  // namespace figures
