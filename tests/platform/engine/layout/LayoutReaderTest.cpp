/*
 * Writes small layout files into a temporary folder, reads them with the layout reader and checks
 * the resulting nodes, or the complaint when there are none. Loaders registered by class name
 * decide which node is built, and Notebook plays the code behind a layout: it records which
 * members and handlers are asked of it.
 */
#include "platform/engine/layout/LayoutReader.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <fstream>
#include <regex>
#include <set>

#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/layout/LayerLoader.h"
#include "platform/engine/layout/LayoutAttribute.h"
#include "platform/engine/layout/LoaderRegistry.h"
#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Layer.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

/// Writes down whatever the reader asks of it.
class Notebook : public MemberAssigner, public SelectorResolver {
public:
    bool assignMember(Object*, const char* name, Node* node) override {
        notes.push_back(std::string("member ") + name);
        members[name] = node;
        return true;
    }
    ControlHandler resolveControl(Object*, const char* name) override {
        notes.push_back(std::string("handler ") + name);
        // Compared as std::string, because comparing two char pointers would compare addresses.
        // Any other name gets an empty handler.
        if (name != std::string("pressed")) return {};
        return [this](Object*, ControlEvent) { ++presses; };
    }

    std::vector<std::string> notes;
    std::map<std::string, Node*> members;
    int presses = 0;
};

class View : public Layer, public Notebook {};

class Owner : public Object, public Notebook {};

class ViewLoader : public LayerLoader {
public:
    // Ignores parent and reader; setting the properties is left to LayerLoader.
    Node* createNode(Node*, LayoutReader*) override { return createWithInit<View>(); }
};

class LayoutReaderTest : public testing::Test {
protected:
    void SetUp() override { TestDriver::start(480, 800, Window::Kind::NoGl); }

    void write(const std::string& name, const std::string& text) { m_folder.write(name + ".paneli", text); }

    /// The layout with this inside, read with a loader for the class "view".
    Node* read(const std::string& text, Object* owner = nullptr) {
        // The text begins on the second line of the file, so the complaints below count from 2.
        write("test", "<layout>\n" + text + "\n</layout>");
        return readFile("test", owner);
    }

    Node* readFile(const std::string& name, Object* owner = nullptr) {
        // A new registry and reader for each call, so anything remembered from one read to the
        // next lives outside them.
        LoaderRegistry* registry = LoaderRegistry::create();
        registry->add("view", autoreleased(new ViewLoader));
        return LayoutReader::create(registry)->read(m_folder.path(name), owner);
    }

    const TemporaryFolder m_folder;
};

// The view is asked for the names inside it unless memberOf or onOf sends them to the owner. A
// node's own member comes before those of its children, and on one element the handler comes
// before the member. The owner's empty handler does not stop the layout from being built.
TEST_F(LayoutReaderTest, TiesALayoutToItsView) {
    const Ref<Owner> owner = adopt(new Owner);
    auto* view = dynamic_cast<View*>(read(R"(
        <Layer class="view" size="360,240">
         <Layer member="frame">
          <Button member="ok" on="pressed" size="100,50" pos="100,100"/>
          <Label member="text" memberOf="owner"/>
         </Layer>
         <Button on="unheardOf" onOf="owner"/>
        </Layer>)",
                                          owner));
    ASSERT_TRUE(view);
    EXPECT_THAT(view->notes, ElementsAre("member frame", "handler pressed", "member ok"));
    EXPECT_THAT(owner->notes, ElementsAre("member text", "handler unheardOf"));

    Scene* scene = Scene::create();
    scene->addChild(view);
    Director::instance()->runFirstScene(scene);
    TestDriver::frame();
    TestDriver::tap(view->members["ok"]);
    EXPECT_EQ(view->presses, 1);
}

TEST_F(LayoutReaderTest, BuildsAPlainElementForAClassThatNobodyRegistered) {
    Node* layer = read(R"(<Layer class="shop" size="10,20"/>)");
    ASSERT_TRUE(layer);
    // typeid compares the exact type; a dynamic_cast would let a subclass pass.
    EXPECT_EQ(typeid(*layer), typeid(Layer));
    EXPECT_EQ(layer->contentSize(), Size(10, 20));
}

// The Sprite names its size before its image, and the size must survive an image that cannot be
// loaded. Opacity 300 is cut to 255. The character reference in the label's text becomes a line
// break, while %d stays as it is.
TEST_F(LayoutReaderTest, SetsWhatTheFileSaysWhateverItsOrder) {
    Node* root = read(R"(
        <Node>
         <Sprite size="7,8" image="nowhere.png" scale="2,-1" rotation="90" opacity="300" color="1,2,3"/>
         <Label text="第一行&#10;%d" color="4,5,6" fontSize="25" visible="no"/>
         <NineSlice image="" z="-1" tag="5"/>
         <Button title="取消" fontSize="22" state="disabled" size="94,40"/>
         <ColorLayer tag="6" z="2" color="1,2,3,4"/>
        </Node>)");
    ASSERT_TRUE(root);
    std::vector<Node*> nodes;
    // Children stand in z order here: the NineSlice at -1 moves from third to first, and the
    // ColorLayer at 2 is last.
    for (Node* node : root->children()) nodes.push_back(node);
    ASSERT_EQ(nodes.size(), 5u);
    const auto* sprite = dynamic_cast<Sprite*>(nodes[1]);
    const auto* label = dynamic_cast<Label*>(nodes[2]);
    const auto* button = dynamic_cast<Button*>(nodes[3]);
    ASSERT_TRUE(sprite && label && button);

    EXPECT_EQ(nodes[0]->tag(), 5);  // behind the others
    EXPECT_FALSE(sprite->texture());
    EXPECT_EQ(sprite->contentSize(), Size(7, 8));
    EXPECT_EQ(Point(sprite->scaleX(), sprite->scaleY()), Point(2, -1));
    EXPECT_EQ(sprite->rotation(), 90);
    EXPECT_EQ(sprite->opacity(), 255);
    EXPECT_EQ(label->getString(), "第一行\n%d");
    EXPECT_EQ(label->fontSize(), 25);
    EXPECT_FALSE(label->isVisible());
    EXPECT_EQ(button->title(), "取消");
    EXPECT_EQ(button->preferredSize(), Size(94, 40));
    EXPECT_FALSE(button->isEnabled());
    // The fourth number of a ColorLayer's color ends up as its opacity.
    EXPECT_EQ(Color4(nodes[4]->color(), nodes[4]->opacity()), Color4(1, 2, 3, 4));
}

TEST_F(LayoutReaderTest, ChangesOnlyThatPartOfATitlesLookWhichTheFileNames) {
    const auto title = [this](const std::string& look) {
        const auto* button = dynamic_cast<Button*>(read("<Button title='取消' " + look + "/>"));
        return dynamic_cast<Label*>(button->titleNode());
    };
    const Label* usual = title("");
    EXPECT_GT(usual->outlineWidth(), 0);

    const Label* red = title("outline='255,0,0'");
    EXPECT_EQ(red->outlineColor(), Color3(255, 0, 0));
    EXPECT_EQ(red->outlineWidth(), usual->outlineWidth());
    EXPECT_EQ(red->color(), usual->color());
    EXPECT_EQ(title("outlineWidth='0'")->outlineWidth(), 0);
}

/// People who write layouts only have the description in the header, so all of it must work.
TEST_F(LayoutReaderTest, TakesEverythingThatItsHeaderDescribes) {
    // A relative path: the test has to run in the root of the source tree. If the file does not
    // open, described stays empty and the last loop reports the missing names.
    std::ifstream header("platform/engine/layout/LayoutReader.h");
    // An element line has five spaces after the slashes, a capitalised name and at least two more
    // spaces. An attribute is a name with a quoted value.
    const std::regex element("///     ([A-Z][A-Za-z]+)  +.*"), attribute("([A-Za-z]+)=\"[^\"]*\"");
    std::set<std::string> described;
    // Attributes found before the first element line are tried on a Node.
    std::string line, kind = "Node";
    while (std::getline(header, line) && line != "/// Every element takes") continue;
    while (std::getline(header, line) && line.starts_with("///")) {
        std::smatch match;
        // Lines that name no element belong to the last one. An image attribute found after Sprite
        // is read as a Sprite with just that attribute.
        if (std::regex_match(line, match, element)) kind = match[1];
        for (std::sregex_iterator it(line.begin(), line.end(), attribute), end; it != end; ++it) {
            EXPECT_TRUE(read("<" + kind + " " + it->str() + "/>"));
            described.insert(it->str(1));
        }
    }
    // The other direction: what the reader knows must also be described.
    for (const LayoutAttribute& known : layoutAttributes())
        EXPECT_TRUE(described.contains(known.name)) << known.name;
}

// Lines are those of the wrapped file: in the first case Layer is on 2 and Slider on 3. A value
// must fit completely, so 3x is no tag, and 256 is refused as part of a color although an opacity
// of 300 is cut down.
TEST_F(LayoutReaderTest, RefusesWhatItDoesNotKnowAndSaysWhereItStands) {
    const struct {
        const char* layout;
        const char* complaint;
    } cases[] = {
        {"<Layer>\n<Slider/>\n</Layer>", ":3, unknown element: Slider"},
        {"<Layer\n colour='1,2,3'/>", "unknown attribute of Layer: colour"},
        {"<Layer>\n<Sprite title='Ok'/></Layer>", ":3, unknown attribute of Sprite: title"},
        {"<Layer on='pressed'/>", ":2, unknown attribute of Layer: on"},
        {"<Layer pos='1;2'/>", ":2, no value for pos: 1;2"},
        {"<Layer color='1,2,256'/>", ":2, no value for color: 1,2,256"},
        {"<Layer visible='true'/>", ":2, no value for visible: true"},
        {"<Layer tag='3x'/>", ":2, no value for tag: 3x"},
        {"<Label align='center'/>", ":2, no value for align: center"},
        {"<Label>Text</Label>", ":2, text between elements: Text"},
        {"<Layer/><Layer/>", "not exactly one root in: layout"},
        {"", "not exactly one root in: layout"},
        {"<Layer>", "no readable XML"},
    };
    for (const auto& [layout, complaint] : cases) {
        const LogCapture log = TestDriver::captureLog();
        EXPECT_EQ(read(layout), nullptr) << layout;
        // ElementsAre with one matcher also demands that there is no second message.
        EXPECT_THAT(log.texts(), ElementsAre(HasSubstr(complaint))) << layout;
        EXPECT_TRUE(log.has(m_folder.path("test.paneli:")));
    }
    write("empty", "<!-- nothing yet -->");
    EXPECT_EQ(readFile("empty"), nullptr);
    EXPECT_EQ(readFile("missing"), nullptr);
}

TEST_F(LayoutReaderTest, ReadsAFileAnewOnceItHasChanged) {
    // The three files have the same length and may have the same time stamp, so neither tells them
    // apart. Each is newly created and then moved over the page.
    for (const int tag : {1, 2, 3}) {  // within one tick of the clock
        write("new", "<layout><Layer tag='" + std::to_string(tag) + "'/></layout>");
        std::filesystem::rename(m_folder.path("new.paneli"), m_folder.path("page.paneli"));
        EXPECT_EQ(readFile("page.paneli")->tag(), tag);
    }
}

TEST_F(LayoutReaderTest, LetsALoaderReadLayoutsAndDropProperties) {
    class Loader : public LayerLoader {
    public:
        explicit Loader(std::string inner) : m_inner(std::move(inner)) {}
        Node* createNode(Node* parent, LayoutReader* reader) override {
            Node* node = LayerLoader::createNode(parent, reader);
            // The reader is used again while it is still reading the outer file. The inner layer
            // names no class; with class outer it would come back here without end.
            node->addChild(reader->read(m_inner));
            return node;
        }
        // Does not call the base class, so the tag is not set and stays -1. The position is no
        // integer property and still arrives.
        void onInteger(Node*, const LayoutProperty<int>& property, int value) override {
            dropped.push_back(property.name + ("=" + std::to_string(value)));
        }
        std::vector<std::string> dropped;

    private:
        std::string m_inner;
    };
    write("inner", "<layout><Layer tag='4'/></layout>");
    write("outer", "<layout><Layer class='outer' pos='1,2' tag='3'><Node tag='5'/></Layer></layout>");
    const Ref<Loader> loader = adopt(new Loader(m_folder.path("inner")));
    LoaderRegistry* registry = LoaderRegistry::create();
    registry->add("outer", loader);
    Node* outer = LayoutReader::create(registry)->read(m_folder.path("outer"));
    ASSERT_TRUE(outer);
    EXPECT_TRUE(outer->childByTag(4));
    EXPECT_TRUE(outer->childByTag(5));
    EXPECT_EQ(outer->position(), Point(1, 2));
    EXPECT_EQ(outer->tag(), -1);
    EXPECT_THAT(loader->dropped, ElementsAre("tag=3"));
}

}  // namespace
