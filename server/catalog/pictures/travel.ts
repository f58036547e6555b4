/*
 * Draws travel subjects as strings of SVG elements. No svg element surrounds them, so the caller
 * supplies one whose view reaches about 100 units either way from the origin. The colours of the
 * palette passed in are written into the markup as it is built. Elements paint in the order they
 * stand, so backs come first and details last. In path data a minus sign also parts two numbers:
 * M-24-46 moves to x -24, y -46.
 */
import { shade, shine, type Drawing } from "./shapes";

/** Places and ways to get there. */
export const travel = {
  // The handle comes before the case, which hides its lower ends: they stop at y -46, six units
  // below the case's top at -52. The shade repeats the case's corner radius of 22, and 20 + 20 +
  // 22 brings it to the right edge at 62.
  suitcase: (c) => `
    <path d="M-24-46v-40h48v40" fill="none" stroke="${c.deep}" stroke-width="10" stroke-linejoin="round"/>
    <rect x="-62" y="-52" width="124" height="140" rx="22" fill="${c.main}"/><path d="M20-52h20a22 22 0 0 1 22 22v96a22 22 0 0 1-22 22H20z" ${shade}/>
    <path d="M-30-40v116M0-40v116M30-40v116" stroke="${c.soft}" stroke-width="6" opacity=".6" stroke-linecap="round"/>
    <circle cx="-34" cy="94" r="9" fill="${c.deep}"/><circle cx="34" cy="94" r="9" fill="${c.deep}"/>
    <circle cx="-14" cy="4" r="22" fill="${c.accent}"/><path d="M-24 4l8 8 14-16" stroke="${c.light}" stroke-width="6" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`,
  // Drawn nose up around x 0, then turned 52 degrees clockwise by the group, so a new part belongs
  // inside the group, in upright coordinates.
  plane: (c) => `<g transform="rotate(52)">
    <path d="M-10-20L-96 36v20l86-26zM10-20l86 56v20L10 30z" fill="${c.main}"/><path d="M10-20l86 56v20L10 30z" ${shade}/>
    <path d="M-8 62l-34 26v12l34-8zM8 62l34 26v12L8 92z" fill="${c.accent}"/>
    <path d="M0-100c12 0 18 24 18 44v116c0 18-8 36-18 36s-18-18-18-36V-56c0-20 6-44 18-44z" fill="${c.light}"/>
    <path d="M0-100c12 0 18 24 18 44v116c0 18-8 36-18 36z" ${shade}/><path d="M-11-68q11-18 22 0l-4 12H-7z" fill="${c.deep}"/></g>`,
  tent: (c) => `
    <path d="M0-62L-94 100H94z" fill="${c.main}"/><path d="M0-62L94 100H36z" ${shade}/><path d="M0-62L-34 100h68z" fill="${c.deep}"/>
    <path d="M0-62L-34 100h-18zM0-62l34 162h18z" fill="${c.accent}"/><path d="M0-60v-38" stroke="${c.deep}" stroke-width="6"/><path d="M3-98l38 12-38 14z" fill="${c.accent}"/>`,
  // The palette reaches just the small ellipse on the sand; the rest keeps fixed colours.
  palm: (c) => `
    <ellipse cy="92" rx="94" ry="22" fill="#ffe2a8"/><path d="M-8 90Q-18 10 18-44l16 10Q4 20 14 90z" fill="#b9774b"/><path d="M-9 62l22-4M-8 34l20-3M-2 8l19 0M8-18l18 4" stroke="#8d5636" stroke-width="4"/>
    <g fill="#3f9d6a"><path d="M24-42Q-20-92-78-52-22-62 24-42z"/><path d="M24-42Q0-104-46-98 0-80 24-42z"/><path d="M24-42Q44-108 88-86 46-80 24-42z"/></g>
    <g fill="#2f7f58"><path d="M24-42Q78-70 96-18 66-46 24-42z"/><path d="M24-42Q-30-50-48 4-16-36 24-42z"/><path d="M24-42Q64-30 62 14 48-20 24-42z"/></g>
    <circle cx="18" cy="-34" r="8" fill="#8d5636"/><circle cx="32" cy="-32" r="8" fill="#7a472c"/><ellipse cx="-52" cy="84" rx="20" ry="7" fill="${c.accent}"/>`,
  // The window rows are even numbers, so the column alone decides the colour: -42 + -44 is even
  // and gives soft, while -11 + -44 = -55 leaves -1, which is truthy, and gives accent. Without
  // the join, commas would stand between the windows.
  hotel: (c) => `
    <rect x="-58" y="-70" width="116" height="170" rx="8" fill="${c.light}"/><rect x="14" y="-70" width="44" height="170" ${shade}/>
    <path d="M-70-62L0-100 70-62z" fill="${c.main}"/>
    ${[-44, -8, 28].flatMap((y) => [-42, -11, 20].map((x) => `<rect x="${x}" y="${y}" width="22" height="24" rx="4" fill="${(x + y) % 2 ? c.accent : c.soft}"/>`)).join("")}
    <path d="M-18 100V76a18 18 0 0 1 36 0v24z" fill="${c.deep}"/><path d="M-30 66h60l6 10h-72z" fill="${c.main}"/>`,
  train: (c) => `
    <path d="M-40 78l-24 22M40 78l24 22" stroke="${c.deep}" stroke-width="8"/>
    <path d="M-58-26c0-46 26-66 58-66s58 20 58 66v84q0 24-26 24h-64q-26 0-26-24z" fill="${c.main}"/><path d="M0-92c32 0 58 20 58 66v84q0 24-26 24H0z" ${shade}/>
    <path d="M-42-24c2-30 20-44 42-44s40 14 42 44z" fill="${c.deep}"/><path d="M-30-30q8-26 26-28l-10 28z" ${shine}/>
    <path d="M-58 4H58v20H-58z" fill="${c.light}"/><circle cx="-34" cy="48" r="11" fill="${c.accent}"/><circle cx="34" cy="48" r="11" fill="${c.accent}"/><rect x="-14" y="42" width="28" height="12" rx="6" fill="${c.deep}"/>`,
  // The wheels come last because they are centred on the body's lower edge, y 76, and cover it.
  car: (c) => `
    <path d="M-96 76V42q0-18 20-22l16-3 22-34q7-11 22-11h34q14 0 23 11l26 32 16 5q13 4 13 20v36z" fill="${c.main}"/>
    <path d="M-42 14l16-24q4-6 12-6h14v30zM10-16h12q8 0 13 6l18 24H10z" fill="${c.light}"/><path d="M-96 56H96v20H-96z" ${shade}/>
    <rect x="82" y="32" width="14" height="13" rx="5" fill="${c.accent}"/><rect x="-96" y="34" width="10" height="14" rx="4" fill="${c.accent}"/>
    ${[-52, 52].map((x) => `<circle cx="${x}" cy="76" r="24" fill="${c.deep}"/><circle cx="${x}" cy="76" r="11" fill="${c.soft}"/>`).join("")}`,
  // The left peak gets its shade before the right peak is drawn, which then covers both where they
  // cross.
  mountain: (c) => `
    <path d="M-98 100L-26-66 46 100z" fill="${c.main}"/><path d="M-26-66L46 100H-2z" ${shade}/><path d="M-26-66l-23 52 13-9 12 14 11-13 11 12z" fill="${c.light}"/>
    <path d="M-10 100L48-22l50 122z" fill="${c.deep}"/><path d="M48-22l-18 38 12-7 9 10 11-7z" fill="${c.light}"/><circle cx="56" cy="-66" r="20" fill="${c.accent}"/>`,
} satisfies Record<string, Drawing>;
