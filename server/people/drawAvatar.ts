import { createRandom, hashText } from "../random";

const skins = ["#F6D3BD", "#EBB794", "#C98E64", "#9A6240", "#6B4128"];
const hairs = ["#2B211E", "#5B3A26", "#8C5A34", "#C8974F", "#B9B4AE", "#A0452C"];
const clothes = ["#5B6CF0", "#F3705A", "#2F9C86", "#E0A030", "#8E5BC0", "#34557A"];
const backgrounds = ["#E8ECFF", "#FFE9E4", "#DFF4EE", "#FFF3D6", "#F1E6FA", "#E2EEF7"];

const hairShapes = [
  "M28 46C26 22 74 22 72 46C66 36 56 34 50 34S34 36 28 46Z",
  "M26 66C20 18 80 18 74 66C70 62 69 52 68 44C58 42 46 40 38 34C34 42 32 54 26 66Z",
  "M29 44C30 24 48 18 62 24C74 28 73 40 71 46C66 38 60 33 46 35C38 36 32 38 29 44Z",
  "M27 50C24 30 36 20 50 20S76 30 73 50L69 42C60 30 40 30 31 42Z",
];

/** A calm portrait, the same for the same person. */
export const drawAvatar = (id: string): string => {
  const { pick } = createRandom(hashText(id));
  const skin = pick(skins);
  const hair = pick(hairs);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="256" height="256">
<rect width="100" height="100" fill="${pick(backgrounds)}"/>
<path d="M14 104C14 80 32 74 50 74S86 80 86 104Z" fill="${pick(clothes)}"/>
<path d="M42 62H58V75C58 82 42 82 42 75Z" fill="${skin}"/>
<ellipse cx="50" cy="49" rx="20" ry="23" fill="${skin}"/>
<path d="${pick(hairShapes)}" fill="${hair}"/>
<g fill="#2B211E"><circle cx="42" cy="50" r="2"/><circle cx="58" cy="50" r="2"/></g>
<path d="M43 60Q50 ${pick([64, 66, 67])} 57 60" fill="none" stroke="#2B211E" stroke-width="2" stroke-linecap="round"/>
</svg>`;
};
