/*
 * Builds SVG fragments as strings: each entry is a function from a palette to markup without an
 * svg element, which drawCover and drawIcon wrap and place. SVG paints in document order, so many
 * shapes come early just to have their ends hidden by later ones. Colours come from the palette,
 * apart from fixed hex values for things such as leaves, wood and fur. The closing satisfies
 * checks the functions while keeping the literal keys, from which DrawingName is derived.
 */
import { shade, shine, type Drawing } from "./shapes";

/** Culture, home, technology, family and gifts. */
export const everyday = {
  // The open pages get their 22 from translate, while the shade path has it worked into its
  // numbers: 0 -2 becomes 0 20. Move one and the other must follow.
  books: (c) => `
    <rect x="-78" y="62" width="156" height="38" rx="7" fill="${c.main}"/><rect x="-66" y="70" width="144" height="22" fill="${c.light}"/><rect x="-62" y="26" width="132" height="36" rx="7" fill="${c.accent}"/><rect x="-62" y="34" width="122" height="20" fill="${c.light}"/>
    <g transform="rotate(-9 0 26)"><path d="M0-2Q-40-30-84-14v-62Q-40-92 0-64 40-92 84-76v62Q40-30 0-2z" transform="translate(0 22)" fill="${c.light}"/><path d="M0 20Q40-8 84 8v-62Q40-70 0-42z" ${shade}/><path d="M-70-38q30-8 56 6M-70-22q30-8 56 6M70-38q-30-8-56 6M70-22q-30-8-56 6" stroke="${c.main}" stroke-width="4" fill="none" opacity=".6"/></g>`,
  // The four columns are 24 wide and mirrored around 0. A shade strip starts 15 in and is 9 wide,
  // so it ends flush with its column: for -72 it runs from -57 to -48.
  museum: (c) => `
    <path d="M-90-24L0-86l90 62z" fill="${c.main}"/><path d="M0-86l90 62H0z" ${shade}/><circle cy="-46" r="12" fill="${c.accent}"/><rect x="-84" y="-24" width="168" height="16" fill="${c.light}"/>
    ${[-72, -34, 10, 48].map((x) => `<rect x="${x}" y="-8" width="24" height="80" fill="${c.light}"/><rect x="${x + 15}" y="-8" width="9" height="80" ${shade}/>`).join("")}<rect x="-84" y="72" width="168" height="12" fill="${c.soft}"/><rect x="-96" y="84" width="192" height="16" fill="${c.deep}"/>`,
  // The green dab is fixed, and light is not used for a dab because the board itself has that
  // colour. The brush is drawn upright and then turned about 30 0, a point close to its own axis.
  paints: (c) => `
    <path d="M0-70c56 0 94 32 94 74 0 40-34 34-52 34-24 0-10 40-42 40-56 0-94-30-94-74s38-74 94-74z" transform="translate(0 18)" fill="${c.light}"/>
    <circle cx="-50" cy="8" r="15" fill="${c.main}"/><circle cx="-22" cy="-22" r="15" fill="${c.accent}"/><circle cx="22" cy="-24" r="15" fill="#55b184"/><circle cx="56" cy="6" r="15" fill="${c.deep}"/><circle cx="-38" cy="46" r="12" fill="${c.soft}"/>
    <g transform="rotate(38 30 0)"><rect x="24" y="-96" width="13" height="110" rx="6" fill="${c.main}"/><rect x="22" y="6" width="17" height="18" fill="${c.soft}"/><path d="M22 24h17q0 28-9 36-8-10-8-36z" fill="${c.accent}"/></g>`,
  // The band is exactly half an ellipse, as its span of 136 is twice the radius 68. Its ends run
  // down to y = 40 and are covered by the cups, which must therefore be painted later.
  headphones: (c) => `
    <path d="M-68 40v-30a68 76 0 0 1 136 0v30" fill="none" stroke="${c.deep}" stroke-width="17"/><path d="M-58-16A60 60 0 0 1 0-57" fill="none" stroke="#fff" opacity=".3" stroke-width="5" stroke-linecap="round"/>
    <rect x="-92" y="14" width="46" height="84" rx="21" fill="${c.main}"/><rect x="46" y="14" width="46" height="84" rx="21" fill="${c.main}"/><rect x="-54" y="24" width="17" height="64" rx="8" fill="${c.accent}"/><rect x="37" y="24" width="17" height="64" rx="8" fill="${c.accent}"/><rect x="-82" y="30" width="8" height="36" rx="4" ${shine}/>`,
  // The tilt brings the front sheet down to the floor: its lower left corner, -82 92, lands at 82
  // × 0.105 + 92 × 0.995, about y = 100. The accent hills share the left, right and bottom edges
  // of the picture behind them.
  newspaper: (c) => `<g transform="rotate(-6)">
    <rect x="-70" y="-70" width="150" height="164" rx="9" fill="${c.soft}"/><rect x="-82" y="-80" width="150" height="172" rx="9" fill="${c.light}"/><rect x="-68" y="-66" width="122" height="20" rx="4" fill="${c.deep}"/>
    <rect x="-68" y="-34" width="58" height="56" rx="5" fill="${c.main}"/><path d="M-68 22l20-26 14 14 10-10 14 22z" fill="${c.accent}"/><path d="M2-30h52M2-14h52M2 2h40M2 18h52M-68 38H54M-68 54H54M-68 70h82" stroke="${c.deep}" stroke-width="6" opacity=".3"/></g>`,
  // The pale cone of light lies over the pole but under the lampshade, and begins at y = -4 where
  // the lampshade ends.
  lamp: (c) => `
    <path d="M-34 100h68" stroke="${c.deep}" stroke-width="11" stroke-linecap="round"/><path d="M0 98V-10" stroke="${c.deep}" stroke-width="9"/><path d="M-62-4l-28 100H90L62-4z" fill="#fff2bf" opacity=".28"/>
    <path d="M-34-92h68L64-4H-64z" fill="${c.accent}"/><path d="M12-92h22L64-4H24z" ${shade}/><path d="M28-4v26" stroke="${c.deep}" stroke-width="3"/><circle cx="28" cy="26" r="5" fill="${c.main}"/>`,
  // The shade on the back retraces its right-hand outline, so a change to that curve has to be
  // made twice. The seat cushion comes before the front panel, which hides its lower part from y =
  // 54.
  armchair: (c) => `
    <path d="M-56 84l-6 16M56 84l6 16" stroke="#8d5c3f" stroke-width="11" stroke-linecap="round"/><path d="M-58 40v-76q0-40 40-40h36q40 0 40 40v76z" fill="${c.main}"/><path d="M16-76h2q40 0 40 40v76H30q10-60-14-116z" ${shade}/>
    <rect x="-58" y="26" width="116" height="34" rx="14" fill="${c.soft}"/><path d="M-92 14a18 18 0 0 1 36 0v40H56V14a18 18 0 0 1 36 0v58q0 16-16 16H-76q-16 0-16-16z" fill="${c.main}"/><path d="M-92 62H92v10q0 16-16 16H-76q-16 0-16-16z" ${shade}/><rect x="-26" y="-22" width="54" height="48" rx="12" fill="${c.accent}" transform="rotate(-9)"/>`,
  // The leaves meet at 0 30. The rim covers y = 18 to 36 and is painted last, which hides that
  // joint.
  plant: (c) => `
    <g fill="#3f9868"><path d="M0 30Q-70 10-74-58-12-48 0 30z"/><path d="M0 30Q70 0 80-50 14-50 0 30z"/></g><g fill="#57b37e"><path d="M0 30Q-44-40-14-98 30-44 0 30z"/><path d="M0 30Q20-50 56-86 58-20 0 30z"/></g><path d="M0 30Q-10-30-12-80M0 30q30-50 46-92M0 30q-30-40-60-74" stroke="#fff" stroke-width="3" opacity=".35" fill="none"/>
    <path d="M-46 26h92L34 92q-2 8-10 8h-48q-8 0-10-8z" fill="${c.accent}"/><path d="M16 26h30L34 92q-2 8-10 8H8z" ${shade}/><rect x="-52" y="18" width="104" height="18" rx="7" fill="${c.light}"/>`,
  // Handle and spout both end inside the outline of the body and are painted before it, so no
  // joint shows. The body reaches the floor by -16 + 104 + 12 = 100.
  wateringcan: (c) => `
    <path d="M30-12q56-40 52 40-4 26-40 26" fill="none" stroke="${c.deep}" stroke-width="11"/><path d="M-44 48L-88-20l-16 6 4-22 30-8 10 18-12 4 34 40z" fill="${c.deep}"/><path d="M-48-16h90l8 104q0 12-12 12h-82q-12 0-12-12z" fill="${c.main}"/><path d="M14-16h28l8 104q0 12-12 12H18z" ${shade}/><rect x="-54" y="-26" width="102" height="15" rx="7" fill="${c.accent}"/>
    <path d="M-3 24q26 24 0 46-26-22 0-46z" fill="${c.light}"/>`,
  // Turning by 9 degrees moves the centre of the lower right corner, 29 77, to about y = 80.6; its
  // radius of 21 then puts the lowest point near 101.6.
  phone: (c) => `<g transform="rotate(9)">
    <rect x="-50" y="-98" width="100" height="196" rx="21" fill="${c.deep}"/><rect x="-41" y="-88" width="82" height="176" rx="13" fill="${c.light}"/><rect x="-14" y="-82" width="28" height="7" rx="3.5" fill="${c.deep}"/>
    <rect x="-31" y="-58" width="62" height="54" rx="10" fill="${c.main}"/><circle cy="-31" r="14" fill="${c.accent}"/><rect x="-31" y="8" width="28" height="28" rx="8" fill="${c.soft}"/><rect x="3" y="8" width="28" height="28" rx="8" fill="${c.accent}"/><rect x="-31" y="50" width="62" height="18" rx="9" fill="${c.main}"/></g>`,
  // In the wallpaper curve, t mirrors the previous control point: -26 -14 about 8 22 gives 42 58.
  // Reshaping the first hill therefore bends the second one too.
  laptop: (c) => `
    <rect x="-76" y="-52" width="152" height="118" rx="12" fill="${c.deep}"/><rect x="-66" y="-42" width="132" height="98" rx="5" fill="${c.main}"/><path d="M-66 56q40-70 74-34t58-34v64q0 4-5 4z" fill="${c.soft}"/><circle cx="34" cy="-18" r="13" fill="${c.accent}"/>
    <path d="M-66-37q0-5 5-5h40l-45 70z" ${shine}/><path d="M-98 68H98q0 20-20 20H-78q-20 0-20-20z" fill="${c.light}"/><rect x="-20" y="68" width="40" height="7" rx="3" fill="${c.soft}"/>`,
  // The dark band has square ends, which stay inside the body because y = -8 to 58 lies between
  // its rounded corners. The lens rings share the centre 4 25 and go from large to small, or the
  // smaller ones would be covered.
  camera: (c) => `
    <path d="M-30-36l12-26h40l12 26z" fill="${c.deep}"/><rect x="-86" y="-38" width="172" height="126" rx="20" fill="${c.main}"/><rect x="-86" y="-8" width="172" height="66" fill="${c.deep}"/><circle cx="4" cy="25" r="50" fill="${c.light}"/><circle cx="4" cy="25" r="38" fill="${c.deep}"/><circle cx="4" cy="25" r="23" fill="${c.main}"/><circle cx="-8" cy="12" r="9" ${shine}/><rect x="48" y="-28" width="26" height="13" rx="4" fill="${c.accent}"/><circle cx="-62" cy="-22" r="7" fill="${c.accent}"/>`,
  // The shade repeats the lower outline of the body from 92 2 onwards. The four buttons sit 17
  // away from 50 -11, so move that centre for them together.
  gamepad: (c) => `<g transform="translate(0 22) rotate(-7)">
    <path d="M-48-50h96q34 0 44 52 10 54-16 58-20 2-38-34h-76Q-56 62-76 60q-26-4-16-58 10-52 44-52z" fill="${c.main}"/><path d="M-92 2q46 40 184 0 10 54-16 58-20 2-38-34h-76Q-56 62-76 60q-26-4-16-58z" ${shade}/>
    <path d="M-56-32h16v14h14v16h-14v14h-16V-2h-14v-16h14z" fill="${c.deep}"/><circle cx="50" cy="-28" r="8" fill="${c.accent}"/><circle cx="50" cy="6" r="8" fill="${c.light}"/><circle cx="33" cy="-11" r="8" fill="${c.soft}"/><circle cx="67" cy="-11" r="8" fill="${c.deep}"/></g>`,
  // Just the bow takes palette colours; the bear stays brown in any of them. A missing cx counts
  // as 0, which centres head, belly and snout.
  teddy: (
    c,
  ) => `<g fill="#c98a5b"><circle cx="-44" cy="-74" r="19"/><circle cx="44" cy="-74" r="19"/><ellipse cx="-56" cy="34" rx="19" ry="32" transform="rotate(28 -56 34)"/><ellipse cx="56" cy="34" rx="19" ry="32" transform="rotate(-28 56 34)"/><ellipse cy="48" rx="50" ry="50"/><circle cy="-40" r="51"/></g>
    <ellipse cy="52" rx="32" ry="34" fill="#f0cfa6"/><g fill="#f0cfa6"><ellipse cy="-24" rx="26" ry="20"/><circle cx="-44" cy="-74" r="9"/><circle cx="44" cy="-74" r="9"/></g>
    <g fill="#b57647"><circle cx="-38" cy="82" r="21"/><circle cx="38" cy="82" r="21"/></g><circle cx="-38" cy="82" r="11" fill="#f0cfa6"/><circle cx="38" cy="82" r="11" fill="#f0cfa6"/>
    <circle cx="-19" cy="-48" r="6" fill="#3d2621"/><circle cx="19" cy="-48" r="6" fill="#3d2621"/><ellipse cy="-32" rx="8" ry="6" fill="#3d2621"/><path d="M-9-20q9 8 18 0" stroke="#3d2621" stroke-width="4" fill="none" stroke-linecap="round"/><path d="M0 10L-28-2v26zM0 10L28-2v26z" fill="${c.main}"/><circle cy="11" r="8" fill="${c.accent}"/>`,
  // The upper block is turned about a point near its middle, which dips its lower left corner to
  // about y = 19, onto the block that begins at 18. It is painted later and so lies in front.
  blocks: (c) => `
    <rect x="-86" y="18" width="82" height="82" rx="12" fill="${c.main}"/><rect x="4" y="18" width="82" height="82" rx="12" fill="${c.accent}"/><rect x="-42" y="-66" width="82" height="82" rx="12" fill="${c.soft}" transform="rotate(-7 0 -24)"/>
    <circle cx="-45" cy="59" r="21" fill="${c.light}"/><path d="M45 34l25 46H20z" fill="${c.light}"/><path d="M-2-52l8 18 20 2-14 14 4 20-18-10-18 10 4-20-14-14 20-2z" fill="${c.deep}"/>`,
  // The tail begins at -30 52 because the lower tip, 0 74, ends up there: turned by 24 degrees it
  // is -30 68, and the shift takes 16 off. Changing the transform means moving the tail as well.
  kite: (c) => `<g transform="translate(0 -16) rotate(24)">
    <path d="M0-84L56-10 0 74-56-10z" fill="${c.main}"/><path d="M0-84L56-10H0z" fill="${c.accent}"/><path d="M0 74L-56-10H0z" fill="${c.light}"/><path d="M0-84V74M-56-10H56" stroke="${c.deep}" stroke-width="4"/></g>
    <path d="M-30 52q-34 22 0 30t-8 20" fill="none" stroke="${c.deep}" stroke-width="4"/><path d="M-46 62l-14-8v18zM-46 62l14-8v18z" fill="${c.accent}"/>`,
  // The bow comes first so that the lid covers its knot, and the ribbon comes after both shades so
  // that it runs unbroken from -34 to 100.
  gift: (c) => `
    <path d="M0-34C-20-92-74-92-62-54-56-36-24-34 0-34zM0-34c20-58 74-58 62-20C56-36 24-34 0-34z" fill="none" stroke="${c.accent}" stroke-width="14" stroke-linejoin="round"/>
    <rect x="-72" y="0" width="144" height="100" rx="10" fill="${c.main}"/><rect x="30" y="0" width="42" height="100" rx="10" ${shade}/><rect x="-84" y="-34" width="168" height="40" rx="10" fill="${c.main}"/><rect x="-84" y="-2" width="168" height="10" ${shade}/><rect x="-15" y="-34" width="30" height="134" fill="${c.accent}"/>`,
  // The rear card's own 11 degrees add to the group's -9, leaving it turned by 2. The bow's halves
  // mirror each other around the ribbon at x = 36: -2 and 74 are both 38 away.
  giftcard: (c) => `<g transform="rotate(-9)">
    <rect x="-84" y="-34" width="176" height="112" rx="16" fill="${c.soft}" transform="rotate(11)"/><rect x="-92" y="-50" width="184" height="118" rx="16" fill="${c.main}"/><path d="M40-50h36a16 16 0 0 1 16 16v86a16 16 0 0 1-16 16H-10z" ${shade}/>
    <path d="M36-50v118" stroke="${c.accent}" stroke-width="15"/><path d="M36-8C20-44-10-34-2-16q8 12 38 8zM36-8C52-44 82-34 74-16q-8 12-38 8z" fill="${c.accent}" stroke="${c.deep}" stroke-opacity=".2" stroke-width="2"/><path d="M-74-26h50M-74 44h70M-74 28h36" stroke="${c.light}" stroke-width="8" stroke-linecap="round"/></g>`,
} satisfies Record<string, Drawing>;
