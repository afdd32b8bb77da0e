#pragma once

#include <cstdint>
#include <string>
#include <variant>
#include <vector>

class QVDataBlock;

/// What a fighter shall do in the next round: the player's command, or the one for the pet.
class QVPlan {
public:
    /// The server's numbers. Its report of a round uses them, too.
    enum Type : int8_t {
        Attack = 0,
        UseSkill = 1,
        UseItem = 2,
        Defend = 3,
        Escape = 4,
        CatchPet = 5,
        NoAction = 6,  ///< Only in the report of a round.
        SwitchPet = 7,
    };

    virtual ~QVPlan() = default;

    int8_t getType() const { return m_type; }
    void setType(int8_t type) { m_type = type; }
    /// The position of the fighter who acts; -1 when it isn't known. It isn't sent: the first command is the
    /// player's, the second the pet's.
    int8_t getActor() const { return m_actor; }
    void setActor(int8_t position) { m_actor = position; }

    std::vector<uint8_t> toBytes();
    std::string toByteHex();  ///< "000C": attack position 12.
    void fromBytes(QVDataBlock& in);
    std::string toString();

protected:
    explicit QVPlan(Type type) : m_type(type) {}

    /// A field that follows the type. The fields are sent in the order of `getFields`, each as wide as its
    /// number.
    struct Field {
        const char* name;
        std::variant<int8_t*, int16_t*, int32_t*> value;
    };
    virtual std::vector<Field> getFields() { return {}; }
    virtual const char* getName() const = 0;

private:
    int8_t m_type;
    int8_t m_actor = -1;
};
