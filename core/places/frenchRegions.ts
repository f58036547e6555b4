/** With their codes and centres. */
export const frenchRegions = [
  { name: "Auvergne-Rhône-Alpes", code: "84", lat: 45.447143, lng: 4.385251 },
  { name: "Bourgogne-Franche-Comté", code: "27", lat: 47.052882, lng: 5.174389 },
  { name: "Bretagne", code: "53", lat: 48.202047, lng: -2.932381 },
  { name: "Centre-Val de Loire", code: "24", lat: 47.655333, lng: 1.725 },
  { name: "Corse", code: "94", lat: 42.039604, lng: 9.012893 },
  { name: "Grand Est", code: "44", lat: 48.467, lng: 7.45 },
  { name: "Hauts-de-France", code: "32", lat: 50.4333, lng: 2.85 },
  { name: "Île-de-France", code: "11", lat: 48.849, lng: 2.419 },
  { name: "Normandie", code: "28", lat: 49.171, lng: 1.921 },
  { name: "Nouvelle-Aquitaine", code: "75", lat: 45.733333, lng: 0.166667 },
  { name: "Occitanie", code: "76", lat: 43.919, lng: 2.921 },
  { name: "Pays de la Loire", code: "52", lat: 47.55, lng: -0.85 },
  { name: "Provence-Alpes-Côte d'Azur", code: "93", lat: 43.931, lng: 6.067 },
];

export const regionCodes = frenchRegions.map(({ code }) => code);
