/*
 * Supplies further drawings for the shared lookup, as functions from palette to SVG fragment.
 * Shapes are stacked from back to front, and shade or shine is spliced into a tag as its
 * attributes, mostly on a path that retraces one side of the shape below. Such a pair has to be
 * edited together, or the overlay sticks out. Food and leaves have fixed colours where a palette
 * tone would look wrong.
 */
import { polar, shade, shine, type Drawing } from "./shapes";

/** Wellness, food and fashion. */
export const pleasures = {
  lotus: (c) => {
    // Petals turn about 0 72, their common foot, so they fan out without coming apart.
    const petal = (angle: number, fill: string) =>
      `<path d="M0 72C-34 34-30-26 0-62 30-26 34 34 0 72z" transform="rotate(${angle} 0 72)" fill="${fill}"/>`;
    // Petals go from the widest angle to the upright one, each pair lying over the one before. The
    // shade fits just the upright petal, whose right edge it follows.
    return `${[-74, 74].map((a) => petal(a, c.soft)).join("")}${[-50, 50].map((a) => petal(a, c.accent)).join("")}${[-25, 25].map((a) => petal(a, c.main)).join("")}${petal(0, c.light)}
    <path d="M0-62c30 36 34 96 0 134z" ${shade}/><ellipse cy="84" rx="76" ry="13" fill="${c.deep}" opacity=".85"/>`;
  },
  // Stones are painted from the bottom up, each overlapping the one below: the lowest has its top
  // at 76 - 25 = 51, while the next reaches down to 34 + 22 = 56. The leaves spring from -2 -20,
  // at the top of the highest.
  stones: (c) => `
    <ellipse cy="76" rx="80" ry="25" fill="${c.deep}"/><ellipse cx="4" cy="34" rx="60" ry="22" fill="${c.main}"/><ellipse cx="-3" cy="-3" rx="42" ry="18" fill="${c.soft}"/>
    <ellipse cx="-24" cy="66" rx="30" ry="7" ${shine}/><ellipse cx="-14" cy="26" rx="24" ry="6" ${shine}/>
    <path d="M-2-20Q-6-62 34-92 48-46-2-20z" fill="#52a870"/><path d="M-2-20Q-44-30-54-66-10-66-2-20z" fill="#3c8a5a"/><path d="M-2-20Q10-50 30-84M-2-20q-20-16-44-40" stroke="#fff" stroke-width="2.5" opacity=".5" fill="none"/>`,
  // Neck and shoulders meet at y = -44, and the body ends at -14 + 96 + 18 = 100. The label comes
  // after the shade and so stays evenly bright.
  bottle: (c) => `
    <path d="M-10-66v-22h38v10" fill="none" stroke="${c.deep}" stroke-width="11" stroke-linejoin="round" stroke-linecap="round"/><rect x="-22" y="-70" width="44" height="26" rx="6" fill="${c.deep}"/>
    <path d="M-48-14q0-30 30-30h36q30 0 30 30v96q0 18-18 18h-60q-18 0-18-18z" fill="${c.main}"/><path d="M14-44h4q30 0 30 30v96q0 18-18 18H14z" ${shade}/>
    <rect x="-34" y="6" width="68" height="60" rx="10" fill="${c.light}"/><path d="M0 16q22 22 0 40-22-18 0-40z" fill="${c.accent}"/>`,
  // Three parts overlap like a telescope: the sleeve covers the last 12 of the stick, and the case
  // covers the last 4 of the sleeve.
  lipstick: (c) => `
    <path d="M-22 0v-56Q0-104 22-92V0z" fill="${c.accent}"/><path d="M4-94q10-6 18 2V0H4z" ${shade}/><rect x="-28" y="-12" width="56" height="40" rx="5" fill="${c.soft}"/>
    <rect x="-38" y="24" width="76" height="76" rx="10" fill="${c.deep}"/><rect x="-28" y="34" width="9" height="54" rx="4" ${shine}/>`,
  // The body runs from -66 to 56, so the rim is centred on -5 with a radius of 61. The handle's
  // open ends lie behind the body and need it painted later.
  cup: (c) => `
    <path d="M-22-48q-14-16 0-30t0-24M8-48q-14-16 0-30t0-24" fill="none" stroke="${c.light}" stroke-width="8" stroke-linecap="round" opacity=".8"/>
    <path d="M52-8h14a26 26 0 0 1 0 52H48" fill="none" stroke="${c.main}" stroke-width="13"/><path d="M-66-28H56v56q0 52-48 52h-26q-48 0-48-52z" fill="${c.main}"/>
    <path d="M20-28h36v56q0 52-48 52z" ${shade}/><ellipse cx="-5" cy="-28" rx="61" ry="12" fill="${c.deep}"/><ellipse cx="-5" cy="-27" rx="49" ry="8" fill="#a56a43"/><rect x="-80" y="86" width="150" height="13" rx="6" fill="${c.light}"/>`,
  // The lettuce is one wave from one control point: T mirrors -70 -12 about -48 4 to -26 20, so
  // crests and dips take turns. It covers the flat lower edge of the bun, which is painted
  // earlier.
  burger: (c) => `
    <path d="M-80-2C-80-66-40-80 0-80s80 14 80 78z" fill="#eda14f"/><path d="M30-76C62-66 80-44 80-2H46q8-42-16-74z" ${shade}/>
    ${[
      [-42, -40],
      [-14, -58],
      [18, -44],
      [44, -30],
      [-20, -28],
    ]
      .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="7" ry="4" fill="#fff1cf"/>`)
      .join("")}
    <path d="M-88 4Q-70-12-48 4T-4 4 40 4 88 4v12H-88z" fill="#69b35c"/><rect x="-82" y="14" width="164" height="14" rx="7" fill="${c.accent}"/><path d="M-60 24h70l-28 22z" fill="#ffd25e"/>
    <rect x="-84" y="28" width="168" height="28" rx="14" fill="#7c4434"/><path d="M-80 60H80v12q0 28-28 28h-104q-28 0-28-28z" fill="#eda14f"/>`,
  // The label is as wide as the bottle, from -86 to -14. The wine is laid over the glass, not
  // behind it, so the glass's opacity leaves its colour alone.
  wine: (c) => `
    <path d="M-64-96h28v46q22 12 22 44v94q0 12-12 12h-48q-12 0-12-12V-6q0-32 22-44z" fill="${c.deep}"/><rect x="-86" y="12" width="72" height="50" fill="${c.light}"/><circle cx="-50" cy="37" r="13" fill="${c.accent}"/><rect x="-66" y="-98" width="32" height="26" rx="5" fill="${c.main}"/>
    <path d="M8-40h76q6 76-32 80v44h24v14H16V84h24V40Q2 36 8-40z" fill="${c.light}" opacity=".85"/><path d="M10-8h72q-4 40-36 40T10-8z" fill="#b43a58"/><path d="M18-30q-2 30 8 44" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  // The bag follows its contents and hides their lower ends; the loaf reaches well below the bag's
  // edge at y = -10.
  groceries: (c) => `
    <path d="M-36-10q-30-50-8-86 20 36 30 84z" fill="#57a765"/><path d="M-22-10q-6-58 18-84 10 40 6 84z" fill="#3e8a55"/><rect x="6" y="-92" width="30" height="100" rx="15" fill="#e6a961" transform="rotate(14 20 -40)"/><path d="M12-62l16 6M8-40l16 6" stroke="#fff2d6" stroke-width="5"/>
    <circle cx="46" cy="-18" r="21" fill="${c.accent}"/><path d="M46-38q2-10 12-12" stroke="#3e8a55" stroke-width="5" fill="none"/>
    <path d="M-70-10H72L62 90q-1 10-11 10h-100q-10 0-11-10z" fill="${c.light}"/><path d="M36-10h36L62 90q-1 10-11 10H28z" ${shade}/><path d="M-24 14q22-22 44 0-4 40-22 50-18-10-22-50z" fill="${c.main}"/>`,
  // The dome is half an ellipse with its top at 62 - 108 = -46, exactly where the knob ends: -58 +
  // 12.
  cloche: (c) => `
    <circle cy="-58" r="12" fill="${c.accent}"/><path d="M-82 62a82 108 0 0 1 164 0z" fill="${c.main}"/><path d="M20-42Q80-26 82 62H44Q48-6 20-42z" ${shade}/>
    <path d="M-58 42q6-50 40-68" stroke="#fff" stroke-width="9" fill="none" stroke-linecap="round" opacity=".6"/><rect x="-98" y="62" width="196" height="16" rx="8" fill="${c.light}"/><path d="M-62 78H62L46 98h-92z" fill="${c.deep}"/>`,
  // The waffle lines rise to y = 6 and stop under the side scoops, which reach down to 20 and are
  // painted later.
  icecream: (c) => `
    <path d="M-44 6h88L4 98q-4 6-8 0z" fill="#e8ae68"/><path d="M-34 28L18 70M-18 6l48 38M34 28L-18 70M18 6l-48 38" stroke="#c98948" stroke-width="4"/>
    <circle cx="-26" cy="-14" r="34" fill="${c.soft}"/><circle cx="27" cy="-14" r="34" fill="${c.main}"/><circle cy="-52" r="36" fill="${c.light}"/><path d="M-54 2Q0 26 54 2v8q-10 10-20 0-10 12-22 2-12 10-22 0-14 8-26-2-10 4-18-2z" fill="${c.light}"/><circle cx="6" cy="-90" r="11" fill="${c.accent}"/>`,
  // The stripes run from -48 to 48, the exact width of the torso, and need changing with it.
  tshirt: (c) => `
    <path d="M-30-82q30 26 60 0l62 36-22 44-22-10V92H-48V-12l-22 10-22-44z" fill="${c.main}"/><path d="M18-74l12-8 62 36-22 44-22-10V92H20z" ${shade}/><path d="M-30-82q30 26 60 0l10 6Q0-36-40-76z" fill="${c.deep}" opacity=".6"/>
    <path d="M-48 20h96v20h-96z" fill="${c.light}"/><path d="M-48 46h96v10h-96z" fill="${c.accent}"/>`,
  // The handle's legs end at y = -10, behind the bag that begins at -16. The flap is painted over
  // the body's shade.
  handbag: (c) => `
    <path d="M-40-10v-26a40 46 0 0 1 80 0v26" fill="none" stroke="${c.deep}" stroke-width="11"/><path d="M-72-16H72l14 98q2 18-16 18H-70q-18 0-16-18z" fill="${c.accent}"/><path d="M30-16h42l14 98q2 18-16 18H34z" ${shade}/>
    <path d="M-74-16H74L64 34Q0 56-64 34z" fill="${c.main}"/><circle cy="40" r="13" fill="${c.light}"/><circle cy="40" r="5" fill="${c.deep}"/>`,
  // The sole starts at y = 62 and the upper ends at 66, so painting the sole later hides that
  // edge.
  sneaker: (c) => `
    <path d="M-92 66V-6q0-18 16-12 20 10 34-14 4-10 16-10l18 2Q6 0 54 18q42 10 42 48z" fill="${c.main}"/><path d="M-92 66V24q70 30 186 14 4 14 2 28z" ${shade}/>
    <path d="M-18-30l20-10M-8-14L14-26M6 0l20-14" stroke="${c.light}" stroke-width="8" stroke-linecap="round"/><path d="M-66 34Q-20 46 16 18l8 10Q-14 62-66 50z" fill="${c.accent}"/><path d="M-96 62H98q2 30-24 30H-76q-20 0-20-30z" fill="${c.light}"/><path d="M-94 78H96" stroke="${c.soft}" stroke-width="5"/>`,
  // The right side is written out as the mirror of the left, -94 to -16 against 16 to 94, so a new
  // shape has to be entered twice.
  sunglasses: (c) => `<g transform="translate(0 26) rotate(-8)">
    <path d="M-90-30L-56-66M90-30L56-66" stroke="${c.deep}" stroke-width="10" stroke-linecap="round"/><path d="M-94-30h78q6 72-38 72t-40-72zM16-30h78q4 72-40 72T16-30z" fill="${c.deep}"/><path d="M-20-24q20-14 40 0" stroke="${c.deep}" stroke-width="11" fill="none"/>
    <path d="M-84-20h58q4 50-28 50t-30-50zM26-20h58q2 50-30 50T26-20z" fill="${c.main}"/><path d="M-74-16l20 0-22 30q-6-14-4-30zM36-16h20L34 14q-6-14-4-30z" ${shine}/></g>`,
  // Indexes 0, 3, 6 and 9 get the larger dots as quarter marks. At radius 37 plus 4.5 they stay
  // within the dial's 46.
  watch: (c) => `
    <path d="M-28-98h56l8 60h-72zM-36 38h72l-8 62h-56z" fill="${c.deep}"/><circle r="58" fill="${c.accent}"/><circle r="46" fill="${c.light}"/>
    ${polar(12, 37)
      .map(([x, y], i) => `<circle cx="${x}" cy="${y}" r="${i % 3 ? 2.5 : 4.5}" fill="${c.main}"/>`)
      .join(
        "",
      )}<path d="M0 0v-28M0 0l20 12" stroke="${c.deep}" stroke-width="6" stroke-linecap="round"/><rect x="56" y="-7" width="12" height="14" rx="4" fill="${c.accent}"/>`,
} satisfies Record<string, Drawing>;
