#pragma once

#include <string>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/layout/LayoutElement.h"

namespace engine {

class LoaderRegistry;
class Node;
class Texture;

/// Builds the nodes of a layout file and ties them to the view that the file belongs to.
///
///     LoaderRegistry* registry = LoaderRegistry::create();
///     registry->add("confirm", autoreleased(new PanelConfirmLoader));
///     LayoutReader* reader = LayoutReader::create(registry);
///     reader->setRootFolder("game/gui/");
///     Node* view = reader->read("game/gui/confirm");
///
///
/// HOW TO WRITE A LAYOUT FILE
///
/// NAME.paneli is XML in UTF-8. `<layout>` holds one element, the root, and the root all others:
///
///     <layout>
///      <Layer class="confirm" size="360,240">
///       <NineSlice image="panelResources/frame/bg.png" pos="180,120" size="360,240" z="-1"/>
///       <Label member="infoLabel" pos="180,150" fontSize="25" box="320,120" color="48,18,5"/>
///       <Button member="left" on="cancelPressed" pos="90,40" size="94,40" title="取消" fontSize="22"
///               normal="panelResources/button/but_1_1.png" highlighted="panelResources/button/but_1_2.png"/>
///      </Layer>
///     </layout>
///
/// Everything is spelt as here, upper and lower case included. A file with an element, an attribute or a
/// value that isn't described below is refused as a whole; the log names each of them with its line. Every
/// attribute may be left out: labels and buttons begin with what most of them have, so say only what differs.
///
/// Places. The screen is 480 points wide and 800 high. A place is counted from the lower left corner of the
/// element around it, x to the right and y UP. `pos` says where the centre of a Sprite, NineSlice, Label or
/// Button stands, and the lower left corner of all others.
///
/// Depth. What comes later in the file lies above what came before, and what is inside an element lies above
/// it. `z` changes that: the higher, the nearer; below 0 lies behind the element around it. Give backgrounds
/// z="-1": what the code adds to the view then lies above them.
///
/// Pictures are PNG or JPEG files, named from the root folder, which is "game/gui/" for the game's views. A
/// missing one leaves its element empty.
///
/// Every element takes
///
///     pos="240,400"  size="360,240"
///     z="-1"  tag="3"             whole numbers; the code finds some nodes by their tag
///     scale="1.5"                 or "1,-1" for x and y; negative mirrors
///     rotation="90"               degrees, clockwise
///     anchor="0,0.5"              the point of the element that stands at `pos` and stays there when it
///                                 scales or turns, as parts of width and height: here the middle of the left
///                                 edge, for a Label that starts at `pos`
///     ignoreAnchor="no"           for layers, whose `anchor` doesn't move them otherwise
///     visible="no"                hides it with all that is inside
///     color="48,18,5"             of a text, or the tint of a picture: red, green, blue from 0 to 255
///     opacity="128"               0 to 255; like the colour it isn't passed on to what is inside
///
///     class="confirm"             the class of view that the code makes here. On the root it is the name of
///                                 the file. Where the code knows no such class, the element stays plain.
///     member="infoLabel"          the name by which the view gets to know this element
///     memberOf="owner"            tells it to whoever reads the file, not to the view at the "root"
///
/// The elements, with what each takes besides. There is none to type into: the code adds an EditBox.
///
///     Node            A place to hold or mark something. It has no size until given one.
///     Layer           The same, as large as the screen until given a size. Views are layers.
///     ColorLayer      A rectangle, invisible until it has a
///         color="0,0,0,120"           the fourth number is the opacity
///     GradientLayer   A rectangle whose colour changes.
///         from="255,240,200"  to="120,60,20,0"
///         direction="1,0"             to the right; down unless given
///
///     Sprite          A picture in its own size: `scale` changes that, `size` doesn't.
///         image="panelResources/icon/star.png"
///         flipX="yes"  flipY="yes"
///         blend="add"                 makes what lies behind it brighter, like a light; or "normal"
///     NineSlice       A picture for frames of any `size`: its corners keep their shape, the rest stretches.
///         image="panelResources/frame/bg.png"
///         insets="20,10,20,10"        how far the corners reach in from left, top, right and bottom, in
///                                     pixels; a third of the picture unless given
///     Particles       Sparks that fly off from `pos`.
///         image="panelResources/effect/spark.png"
///         emissionRate="40"           sparks a second
///         life="2,0.5"                seconds, and how much more or less that may be
///         speed="60,20"               points a second, and how much more or less
///         gravity="0,-100"            how the speed changes within a second
///         startColor="255,200,80,255,0,30,0,0"    with opacity, and how far each of the four may differ
///
///     Label           A text.
///         text="第一行&#10;第二行"      &#10; starts a new line. The code fills in formats such as %d.
///         font="Arial"  fontSize="25"     the game's font, and 12, unless given
///         box="320,90"                wraps lines at this width, and makes the letters smaller until all
///                                     lines fit this height. 0 for either is as much as the text needs.
///         shrinks="no"                leaves out the lines that don't fit instead
///         align="left"                where the lines stand: "left" or "right", otherwise "centre"
///         valign="top"                in a higher box: "top" or "bottom", otherwise "centre"
///         outline="48,18,5"  outlineWidth="2"     a line round the letters; 1.5 points wide unless given
///
///     Button          Something to press.
///         normal="..."  highlighted="..."  disabled="..."  selected="..."
///                                     its picture in each state, stretched like a NineSlice. Where one is
///                                     missing, `normal` shows.
///         state="disabled"            the state it starts in: one of these four
///         title="取消"  font="Arial"  fontSize="22"       as for a Label
///         titleColor="226,194,146"    255,244,214 unless given
///         outline="0,0,0"  outlineWidth="0.8"     48,18,5 and 1.5 unless given; width 0 takes the line away
///         zoom="no"                   it doesn't grow under the finger
///         on="cancelPressed"          what the view does when it is pressed
///         onOf="owner"                asks whoever reads the file for that, not the view at the "root"
///         event="touchDown"           does it as soon as the finger comes down; or "touchUpInside"
///     Menu            Holds the menu items that the code adds.
///
///     ScrollView      A window of this `size` through which one sees a part of what is inside.
///         content="320,900"           the size of all that is inside; that of the window unless given
///         direction="vertical"        where a finger moves it: "horizontal", "vertical", "both" or "none"
///         bounces="no"                it can't be pulled beyond its ends
///         clips="no"                  what is inside also shows outside the window
class LayoutReader : public Object {
public:
    static LayoutReader* create(LoaderRegistry* registry);
    ~LayoutReader() override;

    /// Pictures are looked for in this folder first, then like any other file.
    void setRootFolder(const std::string& folder) { m_rootFolder = folder; }

    /// The root of the layout, autoreleased; null, with the reason in the log, when the file is missing or
    /// refused. The name may come without ".paneli". Reading a file again costs little: it is parsed once,
    /// and anew when it has changed.
    ///
    /// The elements are built in the order of the file. First a loader makes the node and sets its
    /// properties. Then the root or `owner` is asked for the node's handler, if it is a SelectorResolver, and
    /// gets the node as a member, if it is a MemberAssigner. Then the elements inside are built; each of them
    /// is added to the node when it is complete. All functions that are called meanwhile may read other
    /// layouts, also with this reader.
    Node* read(const std::string& file, Object* owner = nullptr);

    Texture* loadPicture(const std::string& path) const;  ///< By its path in a file; null when missing.

private:
    /// The objects that are asked for handlers and get members.
    struct Targets {
        Object* root;
        Object* owner;
        Object* of(LayoutElement::Target target) const {
            return target == LayoutElement::Target::Root ? root : owner;
        }
    };

    LayoutReader();
    Node* build(const LayoutElement& element, Node* parent, Targets targets);

    Ref<LoaderRegistry> m_registry;
    std::string m_rootFolder;
};

}  // namespace engine
