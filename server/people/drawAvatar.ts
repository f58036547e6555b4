import { createRandom, hashText } from "../random";

const skins = ["#F6D3BD", "#EBB794", "#C98E64", "#9A6240", "#6B4128"];
const hairs = ["#2B211E", "#5B3A26", "#8C5A34", "#C8974F", "#B9B4AE", "#A0452C"];
const clothes = ["#5B6CF0", "#F3705A", "#2F9C86", "#E0A030", "#8E5BC0", "#34557A"];
const backgrounds = ["#E8ECFF", "#FFE9E4", "#DFF4EE", "#FFF3D6", "#F1E6FA", "#E2EEF7"];

const fringes = [
  "M29 47C23 17 77 17 71 47C66 37 56 33 50 33S34 37 29 47Z",
  "M29 47C24 15 76 15 71 47C67 40 60 34 45 36C37 37 32 40 29 47Z",
  "M29 47C22 18 62 12 70 30C73 36 72 42 71 47C64 42 56 32 52 31C46 38 36 40 29 47Z",
];

/** Falls behind the head and the neck. */
const longHair = "M27 46C27 17 73 17 73 46V74C66 80 34 80 27 74Z";

/** A calm portrait, the same for the same person. */
export const drawAvatar = (id: string): string => {
  const { next, pick } = createRandom(hashText(id));
  const skin = pick(skins);
  const hair = pick(hairs);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="256" height="256">
<rect width="100" height="100" fill="${pick(backgrounds)}"/>
${next() < 0.45 ? `<path d="${longHair}" fill="${hair}"/>` : ""}
<path d="M14 104C14 80 32 74 50 74S86 80 86 104Z" fill="${pick(clothes)}"/>
<path d="M42 62H58V75C58 82 42 82 42 75Z" fill="${skin}"/>
<ellipse cx="50" cy="49" rx="20" ry="23" fill="${skin}"/>
<path d="${pick(fringes)}" fill="${hair}"/>
<g fill="#2B211E"><circle cx="42" cy="50" r="2"/><circle cx="58" cy="50" r="2"/></g>
<path d="M43 60Q50 ${pick([64, 66, 67])} 57 60" fill="none" stroke="#2B211E" stroke-width="2" stroke-linecap="round"/>
</svg>`;
};
