interface Logo {
  colour: string;
  mark: string;
}

const logos: Partial<Record<string, Logo>> = {
  lumen: {
    colour: "#5146D9",
    mark: '<circle cx="50" cy="50" r="13"/><path d="M50 16V28M50 72V84M16 50H28M72 50H84M26 26L34 34M66 66L74 74M74 26L66 34M34 66L26 74" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
  },
  "lumen-logistique": {
    colour: "#0F7B6C",
    mark: '<path d="M50 20L78 35V65L50 80L22 65V35Z" fill="none" stroke="#fff" stroke-width="7" stroke-linejoin="round"/><path d="M22 35L50 50L78 35M50 50V80" fill="none" stroke="#fff" stroke-width="7" stroke-linejoin="round"/>',
  },
  "lumen-energies": {
    colour: "#C2410C",
    mark: '<path d="M55 16L28 56H48L44 84L72 43H52Z"/>',
  },
  "jeunes-pousses": {
    colour: "#2F7D4F",
    mark: '<path d="M46 82V52Q20 54 18 26Q46 24 50 44Q56 18 84 20Q84 50 54 54V82Z"/>',
  },
  "comptoir-boreal": {
    colour: "#1F3A5F",
    mark: '<path d="M18 74L42 30L56 54L64 42L82 74Z"/><circle cx="68" cy="27" r="7"/>',
  },
};

/** The mark of one of the seed's companies. */
export const drawLogo = (slug: string): string | undefined => {
  const logo = logos[slug];
  return (
    logo &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="256" height="256">
<rect width="100" height="100" rx="22" fill="${logo.colour}"/><g fill="#fff">${logo.mark}</g>
</svg>`
  );
};
