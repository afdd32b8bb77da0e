#pragma once

#include <cstdint>
#include <string>
#include <variant>
#include <vector>

class QVDataBlock;

/// What a fighter shall do in the next round: the player's command, or the one for the pet.
class QVPlan {
public:
    /// The server's numbers; its account of the round uses them too.
    enum Type : int8_t {
        Attack = 0,
        UseSkill = 1,
        UseItem = 2,
        Defend = 3,
        Escape = 4,
        CatchPet = 5,
        NoAction = 6,  ///< Only in the account of a round.
        SwitchPet = 7,
    };

    virtual ~QVPlan() = default;

    int8_t getType() const { return m_type; }
    void setType(int8_t type) { m_type = type; }
    /// The position of who does it, -1 when it isn't known. The server tells player and pet by their order.
    int8_t getActor() const { return m_actor; }
    void setActor(int8_t position) { m_actor = position; }

    std::vector<uint8_t> toBytes();
    std::string toByteHex();  ///< "000C": attack position 12.
    void fromBytes(QVDataBlock& in);
    std::string toString();

protected:
    explicit QVPlan(Type type) : m_type(type) {}

    /// Behind the type, in the order of the bytes. Each travels in its own width.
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
