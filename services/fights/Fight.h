#pragma once

#include <cstdint>
#include <deque>
#include <functional>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "services/fights/Field.h"
#include "services/fights/Totals.h"
#include "tools/pack/Monsters.h"

namespace services {

// The rules of fights. They know no players and no servers, and the caller brings the dice.

using Dice = std::function<int(int sides)>;  ///< Returns 0 to `sides` - 1.

constexpr int kRounds = 40;           ///< Clients can't count further.
constexpr int32_t kWorldBoss = 1010;  ///< The group of the world boss, whom nobody can beat.
constexpr int kRoundsWithWorldBoss = 10;

/// Something that works on a fighter for some rounds: a row of tbl_buff_model.
struct Spell {
    enum Status {
        Poisoned = 1,
        Dizzy = 2,
        Frozen = 3,
        Burning = 4,
        Recovering = 5,
        Protected = 6,
        Encouraged = 8
    };

    int32_t group = 0;  ///< A new spell ends an older one of the same group.
    int32_t status = 0;
    Power power = {};
    int32_t rounds = 0;
};

/// A skill that somebody can use: a row of tbl_skill.
struct Move {
    enum Kind { Harms = 1, Heals = 2, Supports = 3 };

    int32_t id = 0;
    std::string name = {};
    Kind kind = Harms;
    bool isMagic = false;
    Range range = kOneEnemy;
    int32_t rest = 0;    ///< In rounds, before it can be used again.
    int32_t bonus = 0;   ///< In 1/10000 of a plain blow.
    Spell spell = {};    ///< Its status is 0 when the skill has no spell, or one that works at once.
    int32_t chance = 0;  ///< That the spell works, in 1/10000.

    // What it looks like
    int32_t readyAnimation = 0;
    int32_t readySprite = 0;
    bool runs = false;
    int32_t animation = 0;
    int32_t flight = 0;  ///< The sprite that goes to those who are hit.
    int32_t hit = 0;     ///< The sprite that shows on them.
    bool flies = false;

    bool wakesTheFallen() const;
};

struct Fighter {
    enum Kind { OfPlayer = 0, Monster = 1, Pet = 2 };

    bool isFallen() const { return hitPoints <= 0; }
    bool isGone() const { return isCaught || hasEscaped; }
    bool stands() const { return !isFallen() && !isGone(); }
    bool canUse(const Move& move, int round) const;
    int32_t usedIn(int round) const;     ///< The skill that it has used then; 0: none.
    const Move* move(int32_t id) const;  ///< Null when it hasn't learnt this skill.

    int32_t id = 0;
    int32_t owner = 0;  ///< The player who says what it does; 0: it does what it likes.
    std::string name = {};
    Kind kind = Monster;
    int32_t level = 1;
    int32_t calling = 0;  ///< A job; 0: none.
    bool isMagic = false;
    Strength strength = {};
    int32_t hitPoints = 0;
    std::vector<Move> moves = {};
    std::vector<int32_t> automaticSkills = {};  ///< One for each round, over and over; 0: a plain blow.
    int32_t sprite = -1;
    std::vector<int32_t> look = {};  ///< Of players, in place of the sprite.
    int32_t flight = 0;              ///< The sprite that its plain blows send; 0: it runs there itself.

    // Of monsters
    int32_t pet = 0;       ///< The model of pet that it becomes when it's caught; 0: nobody can catch it.
    int32_t slipsOut = 0;  ///< How well it escapes from nets, in 1/10000.
    pack::Monster character = {};  ///< What it says, does and leaves.

    // What changes in the fight
    std::vector<Spell> spells = {};
    std::map<int, int32_t> used = {};  ///< Skills, by round.
    bool isCaught = false;
    bool hasEscaped = false;
};

/// What somebody does. The numbers are the protocol's.
enum class Deed {
    Blow = 0,
    Skill = 1,
    Meal = 2,
    Defence = 3,
    Escape = 4,
    Catch = 5,
    Nothing = 6,
    PetSwitch = 7
};

/// What somebody is told to do.
struct Command {
    Deed deed = Deed::Blow;
    int target = -1;            ///< A place. When nobody there can be hit, the nearest possible one is.
    int32_t id = 0;             ///< Of the skill, of the net, or of the pet that comes in.
    int32_t strengthOfNet = 0;  ///< In 1/10000.
    std::string excuse = {};    ///< Why nothing is done; the player reads it.
};
using Commands = std::map<int, Command>;  ///< By place. Players and pets without one strike a plain blow.

/// Something that changes for one fighter.
struct Effect {
    enum Kind { HitPoints = 14, SpellBegins = 51, SpellEnds = 52 };
    enum Hit { Plain = 0, Missed = 1, Heavy = 2 };

    int place = 0;
    Kind kind = HitPoints;
    int32_t value = 0;  ///< Hit points won or lost, or the status.
    int32_t flight = 0;
    int32_t sprite = 0;
    Hit hit = Plain;
};

/// What one fighter has done in a round, or what happens by itself.
struct Turn {
    int actor = -1;  ///< -1: nobody did it.
    Deed deed = Deed::Nothing;
    int target = 0;
    bool succeeded = true;
    std::string text = {};   ///< The players read it when the turn is over.
    std::string words = {};  ///< What the actor says.
    Move move = {};          ///< The skill, if one is used.
    int32_t pet = 0;         ///< The pet that comes in.
    std::vector<Effect> effects = {};
};

struct Fight {
    enum Result { GoesOn = 0, Side1Won = 1, Side2Won = 2, BothLost = 3, TimeOver = 4 };

    Result result() const;
    bool stands(int place) const;
    int placeOf(int32_t player) const;  ///< -1 when he isn't in this fight.

    int32_t id = 0;
    int32_t group = 0;  ///< The group of monsters; 0: players fight each other.
    int32_t npc = -1;   ///< The NPC who has begun it, as his place among those of the map; -1: none.
    bool letsCatch = false;
    bool isDuel = false;                ///< Between players: nobody wins things or loses hit points by it.
    int round = 0;                      ///< The one to be played next.
    std::map<int, Fighter> field = {};  ///< By place.
    std::vector<Fighter> bench = {};    ///< Pets that can be switched in, of all players.
    std::deque<std::map<int, Fighter>> waves = {};  ///< The monsters of side 1 that still come, by place.
    std::vector<Fighter> beaten = {};               ///< The monsters of earlier waves.

    // While its players decide on the next round
    Commands commands = {};          ///< What they have told their fighters so far.
    std::set<int32_t> decided = {};  ///< The players who have told all of theirs.
    int64_t shownUntil = 0;          ///< In ms since 1970: when clients have played the last round.
};

/// What players and pets do in the next round by themselves: the next one of their automatic skills.
Commands automaticCommands(const Fight& fight);

/// Plays a round. First come those who defend themselves, then all others. The fastest begin.
std::vector<Turn> playRound(Fight& fight, const Commands& commands, const Dice& dice);

/// Brings the next wave to the field when nobody of side 1 is left. Returns the places where it stands; none
/// when nobody comes.
std::vector<int> bringNextWave(Fight& fight);

}  // namespace services
