/*
 * Returns SVG fragments filled with palette colours, like the other groups that are merged into
 * the drawings lookup. Repeated parts are mapped from small coordinate tables or from polar and
 * joined with an empty string, since an array in a template would otherwise bring commas into the
 * markup. Turned parts are drawn upright around a handy origin and then moved by a transform,
 * whose rightmost step acts first.
 */
import { polar, shade, shine, type Drawing } from "./shapes";

/** Things to see and to do. Every drawing stands on y = 100 and keeps within 100 of its middle. */
export const leisure = {
  // The stick turns about -84 -26, near its left end, like a hinge; 13 degrees lift its right end
  // by about 39. Its stripes are in the same group and so tilt with it.
  clapper: (c) => `
    <rect x="-88" y="-22" width="176" height="122" rx="14" fill="${c.deep}"/>
    <path d="M-88-8a14 14 0 0 1 14-14h20L-74 10h-14zM-34-22h32L-22 10h-32zM18-22h32L30 10H-2zM70-22h4a14 14 0 0 1 14 14V10H50z" fill="${c.light}"/>
    <g transform="rotate(-13 -84 -26)"><rect x="-88" y="-62" width="176" height="34" rx="10" fill="${c.deep}"/>
    <path d="M-78-62h26l20 34h-26zM-28-62H4l20 34H-8zM26-62h32l20 34H46z" fill="${c.light}"/></g>
    <circle cy="55" r="28" fill="${c.accent}"/><path d="M-8 40l24 15-24 15z" fill="${c.deep}"/>`,
  // Each row is x, y and radius. Indexes 0, 3, 6 and 9 have no remainder by 3 and get the deeper
  // yellow. The bucket follows the kernels and hides those parts that lie below its rim at y =
  // -12.
  popcorn: (c) => `
    ${[
      [-46, -28, 24],
      [-18, -46, 27],
      [18, -44, 26],
      [46, -26, 23],
      [-30, -14, 24],
      [2, -22, 28],
      [32, -10, 23],
      [-4, -70, 20],
      [-38, -60, 15],
      [36, -64, 16],
    ]
      .map(
        ([x, y, r], i) =>
          `<circle cx="${x}" cy="${y}" r="${r}" fill="${i % 3 ? "#fff3c9" : "#ffe08a"}"/>`,
      )
      .join("")}
    <path d="M-64-12H64L48 92q-1 8-10 8h-76q-9 0-10-8z" fill="${c.light}"/>
    <path d="M-64-12h24L-29 100h-9q-9 0-10-8zM-14-12h28L10 100h-20zM40-12h24L48 92q-1 8-10 8h-9z" fill="${c.main}"/>
    <path d="M-64-12H64l-2 12H-62z" ${shade}/>`,
  // The sweep flag 0 bends the half circles at the sides inwards as notches; with 1 they would
  // bulge out.
  ticket: (c) => `<g transform="rotate(-14)">
    <path d="M-96-52H96v32a20 20 0 0 0 0 40V52H-96V20a20 20 0 0 0 0-40z" fill="${c.accent}"/>
    <path d="M40-52H96v32a20 20 0 0 0 0 40V52H40z" ${shade}/>
    <path d="M40-44v92" stroke="${c.light}" stroke-width="5" stroke-dasharray="9 10"/>
    <path d="M-28-32l10 21 23 3-17 16 4 23-20-11-20 11 4-23-17-16 23-3z" fill="${c.light}"/></g>`,
  // Eyes, mouth and cheeks belong to the front mask's group and lean with it. Its chin, 0 98, ends
  // up near y = 93 after the turn and the shift.
  mask: (c) => `
    <g transform="translate(34 8) rotate(12)"><path d="M-56-66Q0-86 56-66V0Q54 70 0 88-54 70-56 0z" fill="${c.deep}"/></g>
    <g transform="translate(-22 -4) rotate(-8)"><path d="M-62-76Q0-98 62-76V0Q60 78 0 98-60 78-62 0z" fill="${c.light}"/>
    <path d="M0-90q34 0 62 14V0Q60 78 0 98z" ${shade}/>
    <path d="M-42-22q17-20 34 0-17 12-34 0zM8-22q17-20 34 0-17 12-34 0z" fill="${c.deep}"/>
    <path d="M-36 20Q0 36 36 20 30 66 0 68-30 66-36 20z" fill="${c.main}"/><circle cx="-42" cy="10" r="9" fill="${c.accent}" opacity=".6"/><circle cx="42" cy="10" r="9" fill="${c.accent}" opacity=".6"/></g>`,
  // The grille lines are not clipped but end about on the rim: -34 -78 is 36.8 from the centre 0
  // -64, and the radius is 38. A new head size needs new lines.
  microphone: (c) => `<g transform="rotate(28)">
    <path d="M-17-20h34L9 96q-9 8-18 0z" fill="${c.deep}"/><path d="M2-20h15L9 96l-7 4z" ${shade}/>
    <rect x="-26" y="-34" width="52" height="20" rx="8" fill="${c.accent}"/>
    <circle cy="-64" r="38" fill="${c.main}"/><path d="M-34-78q34 16 68 0M-38-62q38 18 76 0M-33-46q33 16 66 0M-14-100q-12 36 0 72M14-100q12 36 0 72" stroke="${c.light}" stroke-width="3" fill="none" opacity=".55"/>
    <circle cx="-13" cy="-78" r="10" ${shine}/></g>`,
  // Cones are nested circles painted from large to small. The upper one ends at -38 + 24 = -14 and
  // the lower one begins at 0, which leaves a gap of 14.
  speaker: (c) => `
    <rect x="-52" y="-84" width="104" height="184" rx="18" fill="${c.deep}"/><rect x="0" y="-84" width="52" height="184" rx="18" ${shade}/>
    <circle cy="-38" r="24" fill="${c.soft}"/><circle cy="-38" r="10" fill="${c.accent}"/>
    <circle cy="40" r="40" fill="${c.main}"/><circle cy="40" r="26" fill="${c.soft}"/><circle cy="40" r="11" fill="${c.deep}"/>`,
  // Spokes subtract 8 from y to follow the hub at 0 -8. The gondolas do not, so they hang 8 lower,
  // and the end of a spoke falls inside the roof, which spans -13 to -4. Colours alternate by
  // index; an even count keeps the first and last different.
  wheel: (c) => `
    <path d="M0 0L-52 100h18L0 26l34 74h18z" fill="${c.deep}"/>
    <g fill="none" stroke="${c.light}"><circle cy="-8" r="76" stroke-width="7"/><circle cy="-8" r="54" stroke-width="3"/>
    <path d="${polar(8, 76)
      .map(([x, y]) => `M0-8L${x} ${y - 8}`)
      .join("")}" stroke-width="3"/></g><circle cy="-8" r="13" fill="${c.accent}"/>
    ${polar(8, 76)
      .map(
        ([x, y], i) =>
          `<g transform="translate(${x} ${y})"><path d="M-13-4h26v9a13 13 0 0 1-26 0z" fill="${i % 2 ? c.accent : c.main}"/><path d="M-14-4q14-18 28 0z" fill="${c.deep}"/></g>`,
      )
      .join("")}`,
  // The stripes are whole envelopes laid over each other, 74, 42 and 16 to either side, sharing
  // the top at -100 and the bottom at 46. The ropes come first, so their upper ends vanish behind
  // them.
  balloon: (c) => `
    <path d="M-16 58L-40 20M16 58L40 20" stroke="${c.deep}" stroke-width="4"/>
    <path d="M0-100c46 0 74 32 74 68 0 34-34 58-52 78h-44c-18-20-52-44-52-78 0-36 28-68 74-68z" fill="${c.main}"/>
    <path d="M0-100c26 0 42 32 42 68 0 34-16 58-26 78h-32c-10-20-26-44-26-78 0-36 16-68 42-68z" fill="${c.light}"/>
    <path d="M0-100c10 0 16 32 16 68 0 34-6 58-10 78H-6c-4-20-10-44-10-78 0-36 6-68 16-68z" fill="${c.accent}"/>
    <path d="M0-100c46 0 74 32 74 68 0 34-34 58-52 78H6c30-40 44-110-6-146z" ${shade}/>
    <rect x="-20" y="62" width="40" height="32" rx="7" fill="${c.deep}"/><rect x="-24" y="58" width="48" height="9" rx="4" fill="${c.accent}"/>`,
  // Tail and fins are tucked under the body, which is painted after them. The shade returns along
  // the body's lower curve, so both need the same numbers there.
  fish: (c) => `
    <path d="M52 0l44-36q8 36 0 72z" fill="${c.accent}"/><path d="M-20-46Q6-92 42-34zM-10 44q20 34 44-6z" fill="${c.accent}"/>
    <path d="M-92 2C-66-58 20-70 66 0 20 70-66 60-92 2z" fill="${c.main}"/>
    <path d="M-14-50q26 48 0 98 22-2 40-12 20-38 0-76-18-10-40-10z" fill="${c.light}"/>
    <path d="M-92 2C-40 40 30 40 66 0 20 70-66 60-92 2z" ${shade}/><circle cx="-54" cy="-10" r="12" fill="#fff"/><circle cx="-56" cy="-10" r="6" fill="${c.deep}"/>
    <g fill="none" stroke="#fff" stroke-width="4" opacity=".7"><circle cx="-84" cy="-52" r="9"/><circle cx="-66" cy="-80" r="6"/></g>`,
  // Smaller pins are pushed down to keep their feet on the floor: for 0.82 the shift is 18, and 18
  // + 82 is 100. The full-size pin is last in the table and so stands in front.
  pins: (c) => `${[
    [-38, 0.82],
    [38, 0.82],
    [0, 1],
  ]
    .map(
      ([x, s]) => `<g transform="translate(${x} ${100 - 100 * (s ?? 1)}) scale(${s})">
    <path d="M0-98c28 0 25 38 15 58C7-20 36 8 36 50c0 28-10 50-18 50h-36c-8 0-18-22-18-50 0-42 29-70 21-90-10-20-13-58 15-58z" fill="${c.light}"/>
    <path d="M0-98c28 0 25 38 15 58C7-20 36 8 36 50c0 28-10 50-18 50H2c22-50 14-86 0-110-2-30 6-60-2-88z" ${shade}/><path d="M-19-48h38l-5 10h-28zM-14-32h28l2 9h-32z" fill="${c.main}"/></g>`,
    )
    .join("")}
    <circle cx="58" cy="66" r="34" fill="${c.deep}"/><circle cx="48" cy="54" r="5" fill="${c.soft}"/><circle cx="62" cy="50" r="5" fill="${c.soft}"/><circle cx="58" cy="64" r="5" fill="${c.soft}"/>`,
  // The shackle is a half circle of radius 40 on two straight legs, which end at y = 0 behind the
  // body that begins at -8.
  padlock: (c) => `
    <path d="M-40 0v-42a40 40 0 0 1 80 0V0" fill="none" stroke="${c.deep}" stroke-width="18"/>
    <rect x="-66" y="-8" width="132" height="108" rx="22" fill="${c.accent}"/><path d="M0-8h44a22 22 0 0 1 22 22v64a22 22 0 0 1-22 22H0z" ${shade}/>
    <circle cy="36" r="16" fill="${c.deep}"/><path d="M-8 42H8l6 32h-28z" fill="${c.deep}"/>`,
  // The centre is at 24 because 24 + 76 = 100. The seams are cut to that radius and need redrawing
  // if it changes.
  ball: (c) => `
    <circle cy="24" r="76" fill="${c.accent}"/><path d="M20-49a76 76 0 1 1-74 126Q50 70 20-49z" ${shade}/>
    <g fill="none" stroke="${c.deep}" stroke-width="6"><path d="M0-52v152M-76 24H76M-54-30Q-6 24-54 78M54-30Q6 24 54 78"/></g><ellipse cx="-30" cy="-14" rx="17" ry="10" transform="rotate(-40 -30 -14)" ${shine}/>`,
  // Plates mirror each other around 0, but the shine does not: it sits 6 in from the left edge of
  // both inner plates, as if lit from one side.
  dumbbell: (c) => `<g transform="translate(0 42) rotate(-12)">
    <rect x="-64" y="-9" width="128" height="18" rx="6" fill="${c.soft}"/><rect x="-64" y="0" width="128" height="9" ${shade}/>
    <rect x="-76" y="-52" width="32" height="104" rx="11" fill="${c.main}"/><rect x="44" y="-52" width="32" height="104" rx="11" fill="${c.main}"/>
    <rect x="-98" y="-36" width="26" height="72" rx="10" fill="${c.deep}"/><rect x="72" y="-36" width="26" height="72" rx="10" fill="${c.deep}"/>
    <rect x="-70" y="-44" width="7" height="60" rx="3" ${shine}/><rect x="50" y="-44" width="7" height="60" rx="3" ${shine}/></g>`,
  // fill-opacity thins just the face, where opacity would fade the frame too. Strings are cut to
  // fit the ellipse: at x = 30 its half height is about 47, so that string runs from -82 to 10.
  racket: (c) => `<g transform="rotate(24)">
    <path d="M-9 36h18v58a9 9 0 0 1-18 0z" fill="${c.deep}"/><path d="M-9 44L-24 12h48L9 44z" fill="${c.main}"/>
    <ellipse cy="-36" rx="48" ry="60" fill="${c.light}" fill-opacity=".35" stroke="${c.main}" stroke-width="11"/>
    <path d="M-30-82v92M-15-90V14M0-92V18M15-90V14M30-82v92M-42-62h84M-46-44h92M-46-26h92M-42-8h84" stroke="${c.light}" stroke-width="2.5"/></g>
    <circle cx="62" cy="76" r="24" fill="${c.accent}"/><path d="M44 62q18 12 14 36" stroke="${c.light}" stroke-width="4" fill="none"/>`,
  // Wheels touch the floor counting half the stroke: 54 + 41 + 4.5 = 99.5. The outer group passes
  // round caps and joins on to wheels and frame.
  bike: (c) => `
    <g fill="none" stroke-linecap="round" stroke-linejoin="round"><g stroke="${c.deep}" stroke-width="9"><circle cx="-54" cy="54" r="41"/><circle cx="54" cy="54" r="41"/></g>
    <path d="M-54 54L-26 -6H36L2 54zM2 54L-32-24M36-6L54 54M36-6L30-30h22" stroke="${c.main}" stroke-width="10"/></g>
    <rect x="-52" y="-34" width="40" height="12" rx="6" fill="${c.deep}"/><circle cx="2" cy="54" r="11" fill="${c.accent}"/><circle cx="-54" cy="54" r="6" fill="${c.accent}"/><circle cx="54" cy="54" r="6" fill="${c.accent}"/>`,
} satisfies Record<string, Drawing>;
