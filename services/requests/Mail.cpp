/*
 * Players write, read, empty, delete and list letters here, and the game writes to them through
 * the same mailbox. handleMail picks the work by the request's first field. Reading, taking goods
 * and deleting go through change, which alters a copy of the player and keeps it when nothing
 * stands in the way. New letters enter a mailbox through putInto, which numbers them upwards, and
 * browse needs that order for its pages. The rest of the services write letters with deliver,
 * writeNews and welcome, and announceMail tells the client how many are unread.
 */
#include <algorithm>

#include "services/Log.h"
#include "services/Progress.h"
#include "services/Records.h"
#include "services/parts/Mailbox.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int kReply = 41;
enum Operation { Send = 1, Read = 2, TakeGoods = 3, Delete = 5, Browse = 6, ToCustomerService = 7 };

constexpr int kLongestLetter = 140;    // characters
constexpr size_t kLongestTitle = 100;  // bytes
constexpr size_t kMostLetters = 200;
constexpr int kMostUnread = 20;  // of one sender
constexpr int32_t kTheGame = 10, kCustomerService = 12;
constexpr const char* kLetterIsGone = "这封信已经不在了。";

/// Empty when there are none.
ByteWriter goodsRecord(const Letter& letter) {
    // A letter without goods gives an empty section, not a row of zeros. The order and width of
    // the fields below are what the client reads, so they can't be rearranged here alone.
    ByteWriter out;
    if (!letter.hasGoods()) return out;
    out.integer(letter.item);
    out.shortInt(letter.itemCount);
    for (size_t gem = 0; gem < Item::kGems; gem++) out.integer(0);
    out.byte(0);     // it hasn't been improved
    out.longInt(0);  // and doesn't end
    out.integer(letter.diamonds);
    out.integer(letter.gold);
    out.integer(letter.silver);
    return out;
}

/// Shows the name that the sender has now, as the receiver's answer goes to that name.
ByteWriter letterRecord(const Letter& letter, const Player& receiver, World& world) {
    constexpr int kNothing = 0;
    // When the sender's id finds no player, the name stored with the letter is shown instead.
    const Player* sender = world.accounts.player(letter.sender);
    ByteWriter out;
    out.integer(letter.id);
    out.integer(letter.sender);
    out.text(sender ? sender->name : letter.senderName);
    out.integer(receiver.id);
    out.text(receiver.name);
    out.text(letter.title);
    out.text(letter.text);
    out.integer(kNothing);  // to pay: diamonds
    out.integer(kNothing);  // and silver
    out.byte(letter.isRead ? 1 : 0);
    out.longInt(letter.time);
    out.section(goodsRecord(letter));
    return out;
}

// The pointer leads into the mailbox's vector, so it holds until letters are added or erased. Null
// when the player has no letter with this id.
Letter* findLetter(int32_t id, Player& player) {
    std::vector<Letter>& letters = player.part<Mailbox>().letters;
    const auto letter = std::ranges::find(letters, id, &Letter::id);
    return letter == letters.end() ? nullptr : &*letter;
}

// Doesn't look at the mailbox's limit: deliver does that first. Ids count up within one mailbox
// and aren't given again after a deletion, as lastLetter stays. So the vector runs from the oldest
// letter to the newest, with rising ids.
void putInto(Player& receiver, Letter letter) {
    auto& [letters, lastLetter] = receiver.part<Mailbox>();
    letter.id = ++lastLetter;
    letter.time = now();
    letters.push_back(std::move(letter));
}

/// Residents read a letter at once, and don't keep it.
void writeBack(const Player& resident, Player& writer, World& world) {
    const std::string answer = world.residents.answerOf(resident.id);
    // A resident without an answer writes nothing. If the writer's mailbox is full, the answer is
    // dropped, and send still reports success.
    if (!answer.empty())
        deliver({.sender = resident.id, .senderName = resident.name, .text = answer}, writer);
}

void send(const Request& request, Player& player, World& world, Reply& reply) {
    Player* receiver = world.accounts.playerNamed(request.hexText(2));
    const std::string title = request.hexText(3), text = request.hexText(4);
    // The title is measured in bytes and the text in characters. A title that is too long counts
    // as a malformed request, while a bad text gets a refusal that the player can read.
    if (title.size() > kLongestTitle) throw Malformed("clients give letters short titles");
    if (!receiver) return reply.fail(kReply, kNobodyLikeThat, Send);
    if (const std::string fault = faultOfText(text, kLongestLetter); !fault.empty())
        return reply.fail(kReply, fault, Send);
    // Counts this sender's letters that the receiver hasn't read. With 20 of them waiting the next
    // one is refused, so one player can't fill the 200 places of another's mailbox with unread
    // letters.
    const auto isWaiting = [&](const Letter& letter) { return letter.sender == player.id && !letter.isRead; };
    if (std::ranges::count_if(receiver->part<Mailbox>().letters, isWaiting) >= kMostUnread)
        return reply.fail(kReply, receiver->name + "还没有读你前面的信，等一等吧。", Send);
    if (isResident(*receiver))
        writeBack(*receiver, player, world);
    else if (!deliver({.sender = player.id, .senderName = player.name, .title = title, .text = text},
                      *receiver))
        return reply.fail(kReply, receiver->name + "的信箱满了。", Send);
    reply.succeed(kReply, Send);
}

void writeToCustomerService(const Request& request, Player& player, Reply& reply) {
    const std::string text = request.hexText(3);
    if (const std::string fault = faultOfText(text, kLongestLetter); !fault.empty())
        return reply.fail(kReply, fault, ToCustomerService);
    // The log is where the player's text goes: no letter is stored for customer service, and the
    // player gets a fixed answer.
    log("%s (%d) writes to customer service: %s", player.name.c_str(), player.id, text.c_str());
    deliver({.sender = kCustomerService, .senderName = "客服", .text = "你的信我们收到了，谢谢你写来。"},
            player);
    reply.succeed(kReply, ToCustomerService);
}

/// Changes one of the player's letters with `alter`, which returns why that can't be, or nothing.
void change(int32_t operation, int32_t id, Player& player, World& world, Reply& reply,
            const std::function<std::string(Letter&, Player&)>& alter) {
    // The letter must be looked up in the copy, not in the player: then whatever `alter` does to
    // the letter, the bag or the money is thrown away together when it returns an obstacle. After
    // `alter` the pointer may dangle, as throwAway erases the letter, so it isn't used again.
    Player after = player;
    Letter* letter = findLetter(id, after);
    const std::string obstacle = letter ? alter(*letter, after) : kLetterIsGone;
    if (!obstacle.empty()) return reply.fail(kReply, obstacle, operation);
    become(player, std::move(after), world, reply);
    reply.succeed(kReply, operation);
}

std::string read(Letter& letter) {
    letter.isRead = true;
    return "";
}

std::string takeGoods(Letter& letter, Player& player, const World& world) {
    if (!letter.hasGoods()) return "信里已经没有东西了。";
    // Item 0 means that the letter holds just money. When the bag has no room, this returns before
    // any money is earned, and the letter keeps everything for another try.
    if (letter.item != 0 && !exchange(player, {}, {{letter.item, letter.itemCount}}, world))
        return kBagIsFull;
    earn(player.diamonds, letter.diamonds);
    earn(player.gold, letter.gold);
    earn(player.silver, letter.silver);
    // Emptied in the same copy that received the goods, so both take effect at once and a repeated
    // request finds nothing left to take.
    letter.item = letter.itemCount = letter.diamonds = letter.gold = letter.silver = 0;
    return "";
}

std::string throwAway(const Letter& letter, Player& player) {
    if (letter.hasGoods()) return "先把信里的东西拿出来吧。";
    // The id is captured by value because `letter` refers to a place in this very vector, and
    // erase_if moves later letters into that place while it still compares.
    std::erase_if(player.part<Mailbox>().letters,
                  [id = letter.id](const Letter& each) { return each.id == id; });
    return "";
}

/// Lists letters from the newest on, or from behind the last one that the client already has.
void browse(const Request& request, const Player& player, World& world, Reply& reply) {
    constexpr int32_t kNextPage = 2;
    const auto last = request.integer<int32_t>(2), count = request.integer<int32_t>(3);
    const bool isNextPage = request.integer<int32_t>(4) == kNextPage;
    // Works on a copy, since the mailbox itself must stay in the order of its ids.
    std::vector<Letter> page = player.part<Mailbox>().letters;
    std::ranges::reverse(page);
    // With letters 1 to 5, a last id of 4 and a count of 2, the letters 5 and 4 go and the page
    // holds 3 and 2. For a first page the last id is ignored.
    if (isNextPage) std::erase_if(page, [&](const Letter& letter) { return letter.id >= last; });
    // A negative count gives an empty page. Without the max, the cast would turn it into a huge
    // size and the whole mailbox would be sent.
    page.resize(std::min(page.size(), static_cast<size_t>(std::max(0, count))));
    addList(reply.succeed(kReply, Browse), page,
            [&](const Letter& letter) { return letterRecord(letter, player, world); });
}

}  // namespace

void handleMail(const Request& request, Player& player, World& world, Reply& reply) {
    const auto operation = request.integer<int32_t>(1);
    // Reads the letter's id when it is called, so field 2 is taken as an id just for the
    // operations that change a letter.
    const auto changeIt = [&](const std::function<std::string(Letter&, Player&)>& with) {
        change(operation, request.integer<int32_t>(2), player, world, reply, with);
    };
    switch (operation) {
        case Send:
            return send(request, player, world, reply);
        case Read:
            return changeIt([](Letter& letter, Player&) { return read(letter); });
        case TakeGoods:
            return changeIt([&](Letter& letter, Player& after) { return takeGoods(letter, after, world); });
        case Delete:
            return changeIt(throwAway);
        case Browse:
            return browse(request, player, world, reply);
        case ToCustomerService:
            return writeToCustomerService(request, player, reply);
        default:
            throw Malformed("nothing else can be done with letters");
    }
}

// Returns false, and changes nothing, when the mailbox already holds 200 letters. The caller
// decides whether the sender hears of it.
bool deliver(Letter letter, Player& receiver) {
    if (receiver.part<Mailbox>().letters.size() >= kMostLetters) return false;
    putInto(receiver, std::move(letter));
    return true;
}

void writeNews(const std::string& sender, const std::string& text, Player& receiver) {
    // The same news isn't written twice while the first letter is unread. Once it has been read,
    // the same text can come again. Residents get no news.
    const bool isWaiting = std::ranges::any_of(receiver.part<Mailbox>().letters, [&](const Letter& letter) {
        return !letter.isRead && letter.senderName == sender && letter.text == text;
    });
    if (!isWaiting && !isResident(receiver))
        deliver({.sender = kTheGame, .senderName = sender, .text = text}, receiver);
}

// createPlayer calls this before the new player joins the accounts. It uses putInto directly, so
// the mailbox's limit isn't asked.
void welcome(Player& newcomer) {
    constexpr int32_t kStone = 35000000;
    putInto(newcomer,
            {.sender = kTheGame,
             .senderName = "枫叶小镇",
             .text = "欢迎来到晨风村！这些石材你先收着，以后和大家一起盖公会，用得着。钻石是给你路上花的。",
             .item = kStone,
             .itemCount = 20,
             .diamonds = 50});
}

void announceMail(const Player& player, Reply& reply) {
    constexpr int kMail = 127, kNewLetters = 1;
    // Read letters don't count, and a player who has read everything gets no message at all.
    const auto unread = std::ranges::count(player.part<Mailbox>().letters, false, &Letter::isRead);
    if (unread == 0) return;
    ByteWriter& out = reply.add(kMail);
    out.byte(kNewLetters);
    out.integer(static_cast<int32_t>(unread));
}

}  // namespace services
