/**
 * Tells the class merger in cn which utilities set the same thing, so that the later of two can
 * replace the earlier. A definition is a literal, a test of the text that remains, or an object
 * whose keys are prefixes for the definitions under them. Small helpers build the repetitive
 * groups, classGroups gathers them, and conflictingClassGroups adds one-way rules between groups:
 * a later "p-4" removes "px-2", but a later "px-2" leaves "p-4" in place. Where several groups
 * share a prefix, those with narrow tests must come before the one that takes anything.
 */
type Definition = string | ((value: string) => boolean) | { [name: string]: Definition[] };
/**
 * The keys are group ids. conflictingClassGroups refers to them by name, so an id renamed in one
 * table has to be renamed in the other.
 */
type Groups = Record<string, Definition[]>;

/**
 * Splits at every single space. A doubled space would yield an empty name, so texts joined with +
 * must have exactly one space at each seam.
 */
const words = (text: string) => text.split(" ");

/**
 * Takes whatever is left of a name. Tests are asked in the order in which their groups are
 * defined, so a group using this hides any later test under the same prefix.
 */
const anything = () => true;
/**
 * The pattern is reused for every call, so it must not have the g flag, with which test() would
 * remember its position between calls.
 */
const matches = (pattern: RegExp) => (value: string) => pattern.test(value);
/**
 * Takes "sm" and "9xl". "text-9xl" is thus a font size, while "text-primary" fails here and falls
 * through to the text colour; "shadow-lg" and "shadow-primary" part in the same way.
 */
const isSize = matches(/^\d*(xs|sm|md|lg|xl)$/);
/**
 * Takes a plain number ("2", "0.5"), a bracketed number with a unit ("[3px]") or a bracketed calc,
 * min, max or clamp. "[#fff]" fails, so "border-[3px]" is a width and "border-[#fff]" goes on to
 * the colour group.
 */
const isLength = matches(/^(\d+(\.\d+)?|\[([\d.]+[a-z%]+|(calc|min|max|clamp)\(.*)\])$/);
/**
 * Parts a gradient stop's place from its colour: "from-10%" and "from-primary" land in different
 * groups and can stand together.
 */
const isPercent = matches(/^\d+%$/);
/**
 * Takes "[url(/a.png)]" and "[linear-gradient(...)]". Another bracketed value, such as "[#fff]",
 * falls through to the general bg group.
 */
const isImage = matches(/^\[(url|.*gradient)\(/);
/**
 * Looks only at the opening bracket or parenthesis. It puts "content-['']" with the generated
 * text, while "content-center" stays with the alignment.
 */
const isArbitrary = matches(/^[[(]/);

/** "p-4", "p-px"...: a group for each name, with any value. */
const each = (names: string[], ...more: Definition[]): Groups =>
  Object.fromEntries(names.map((name) => [name, [{ [name]: [...more, anything] }]]));

const sides = words("x y s e t r b l");
/**
 * The start brings its own hyphen where one is needed: "p" gives "px", "border-" gives "border-x".
 */
const sidesOf = (start: string) => sides.map((side) => start + side);
/**
 * Eighteen names: p, px, py, ps, pe, pt, pr, pb, pl and the same for m. The list also serves below
 * as what "sr-only" undoes.
 */
const spacing = ["p", "m"].flatMap((box) => [box, ...sidesOf(box)]);
/**
 * Both the groups to create and the full list that a plain "rounded" undoes.
 */
const corners = words("s e t r b l ss se ee es tl tr br bl").map((corner) => `rounded-${corner}`);
/**
 * Each name gets two groups from widthAndColor, such as "border-x" and "border-x-color". undoSides
 * has to build the same ids.
 */
const borders = ["border", ...sidesOf("border-")];
const lines = words("solid dashed dotted double none hidden");
/**
 * The word boundary lets "top-left" through by its first word, but not a longer word that merely
 * begins with "top".
 */
const isPosition = matches(/^(center|top|bottom|left|right)\b/);

/** Of names that take a width as well as a colour: a group for either. */
const widthAndColor = (...names: string[]): Groups =>
  Object.fromEntries(
    names.flatMap((name) => [
      [name, [{ [name]: ["", isLength] }]],
      [`${name}-color`, [{ [name]: [anything] }]],
    ]),
  );

/** Names whose every (other) value sets the same thing. */
const plainNames =
  "z top right bottom left start end inset inset-x inset-y float clear break-inside w h " +
  "size min-w max-w min-h max-h aspect basis space-x space-y gap gap-x gap-y grid-cols " +
  "grid-rows grid-flow auto-cols auto-rows col col-start col-end row row-start row-end " +
  "order flex items justify self justify-self justify-items place-items place-content " +
  "place-self content overflow overflow-x overflow-y overscroll overscroll-x " +
  "overscroll-y font decoration list leading tracking whitespace line-clamp " +
  "underline-offset indent align break wrap hyphens bg-clip mix-blend bg from via to " +
  "divide outline-offset fill accent caret shadow object opacity cursor pointer-events " +
  "select appearance will-change touch snap brightness contrast saturate duration ease " +
  "delay animate origin translate translate-x translate-y rotate scale scale-x scale-y";

/** Utilities that set the same thing: of two on one element, the later one holds. */
export const classGroups: Groups = {
  display: words("block inline-block inline flex inline-flex grid inline-grid").concat(
    words("table table-cell table-row flow-root contents list-item hidden"),
  ),
  position: words("static relative absolute fixed sticky"),
  visibility: words("visible invisible collapse"),
  isolation: ["isolate", "isolation-auto"],
  "sr-only": ["sr-only"],
  "not-sr-only": ["not-sr-only"],
  ...each([...spacing, ...["scroll-p", "scroll-m"].flatMap((box) => [box, ...sidesOf(box)])]),
  "flex-direction": [{ flex: words("row row-reverse col col-reverse") }],
  "flex-wrap": [{ flex: words("wrap nowrap wrap-reverse") }],
  "content-text": [{ content: ["none", isArbitrary] }],

  "font-size": [
    { text: [...words("subtitle large body caption note button base"), isSize, isLength] },
    ...words("heading-1 heading-2 heading-3 heading-4"),
  ],
  "text-align": [{ text: words("left center right justify start end") }],
  "text-wrap": [{ text: words("wrap nowrap balance pretty") }],
  "text-overflow": ["text-ellipsis", "text-clip"],
  "text-color": [{ text: [anything] }],
  "font-weight": [
    { font: words("thin extralight light normal medium semibold bold extrabold black") },
  ],
  "text-transform": words("uppercase lowercase capitalize normal-case"),
  "font-style": ["italic", "not-italic"],
  "font-smoothing": ["antialiased", "subpixel-antialiased"],
  "number-width": ["tabular-nums", "proportional-nums"],
  "text-decoration": words("underline overline line-through no-underline"),
  "decoration-style": [{ decoration: words("solid dashed dotted double wavy") }],
  "decoration-width": [{ decoration: ["auto", "from-font", isLength] }],
  truncate: ["truncate"],
  "list-position": [{ list: ["inside", "outside"] }],

  "bg-attachment": [{ bg: words("fixed local scroll") }],
  "bg-position": [{ bg: [isPosition] }],
  "bg-repeat": [{ bg: ["no-repeat", { repeat: ["", anything] }] }],
  "bg-size": [{ bg: words("auto cover contain") }],
  "bg-image": [{ bg: ["none", isImage, { linear: [anything], radial: ["", anything] }] }],
  ...Object.fromEntries(
    words("from via to").map((stop) => [`${stop}-place`, [{ [stop]: [isPercent] }]]),
  ),
  ...each(["rounded", ...corners], ""),
  "border-style": [{ border: lines }],
  "border-collapse": [{ border: ["collapse", "separate"] }],
  "divide-style": [{ divide: lines }],
  "outline-style": [{ outline: lines }],
  "ring-inset": ["ring-inset"],
  ...widthAndColor(...borders, "divide-x", "divide-y", "ring", "ring-offset", "outline", "stroke"),
  "shadow-size": [{ shadow: ["", "none", isSize, isArbitrary] }],
  "object-fit": [{ object: words("contain cover fill none scale-down") }],
  "table-layout": [{ table: ["auto", "fixed"] }],
  "scroll-behavior": [{ scroll: ["auto", "smooth"] }],
  "snap-align": [{ snap: words("start end center align-none") }],
  "snap-stop": [{ snap: ["normal", "always"] }],
  "snap-strictness": [{ snap: ["mandatory", "proximity"] }],

  ...each(words("blur grayscale drop-shadow backdrop-blur resize transition"), ""),
  ...each(words("grow shrink transform filter backdrop-filter"), ""),
  // After the groups above, which take some of these names' values.
  ...each(words(plainNames)),
};

/** For each start: all sides undo any, and an axis undoes its own two. */
const undoSides = (...starts: [all: string, side: string, end?: string][]) =>
  Object.fromEntries(
    starts.flatMap(([all, start, end = ""]) => {
      // For "border-color", "border-" and "-color", the key "border-x-color" gets border-s-color,
      // border-e-color, border-r-color and border-l-color. Start and end count as horizontal, so
      // "px-4" also undoes "ps-2".
      const named = (names: string) => words(names).map((side) => start + side + end);
      return [
        [all, sides.map((side) => start + side + end)],
        [`${start}x${end}`, named("s e r l")],
        [`${start}y${end}`, named("t b")],
      ];
    }),
  );

/** A utility for all sides undoes what was set for one. */
export const conflictingClassGroups: Record<string, string[]> = {
  ...undoSides(
    ["p", "p"],
    ["m", "m"],
    ["scroll-p", "scroll-p"],
    ["scroll-m", "scroll-m"],
    ["border", "border-"],
    ["border-color", "border-", "-color"],
  ),
  overflow: ["overflow-x", "overflow-y"],
  overscroll: ["overscroll-x", "overscroll-y"],
  inset: words("inset-x inset-y start end top right bottom left"),
  "inset-x": words("start end right left"),
  "inset-y": ["top", "bottom"],
  size: ["w", "h"],
  gap: ["gap-x", "gap-y"],
  flex: ["basis", "grow", "shrink"],
  "font-size": ["leading"],
  "line-clamp": ["display", "overflow"],
  rounded: corners,
  "rounded-s": ["rounded-ss", "rounded-es"],
  "rounded-e": ["rounded-se", "rounded-ee"],
  "rounded-t": ["rounded-tl", "rounded-tr"],
  "rounded-r": ["rounded-tr", "rounded-br"],
  "rounded-b": ["rounded-br", "rounded-bl"],
  "rounded-l": ["rounded-tl", "rounded-bl"],
  truncate: words("text-overflow overflow overflow-x overflow-y whitespace"),
  translate: ["translate-x", "translate-y"],
  "place-items": ["items", "justify-items"],
  "place-content": ["content", "justify"],
  "place-self": ["self", "justify-self"],
  "sr-only": words(
    "not-sr-only position size w h overflow overflow-x overflow-y whitespace",
  ).concat(spacing),
  "not-sr-only": ["sr-only"],
};
