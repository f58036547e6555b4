interface IdentityProvider {
  id: string;
  name: string;
}

/** The companies whose people may sign in through the company's own directory. */
const providers: Partial<Record<string, IdentityProvider[]>> = {
  lumen: [{ id: "directory", name: "Atelier Lumen" }],
  "comptoir-boreal": [
    { id: "directory", name: "Comptoir Boréal" },
    { id: "partners", name: "Réseau Boréal" },
  ],
};

export const providersOf = (slug: string): IdentityProvider[] =>
  Object.hasOwn(providers, slug) ? (providers[slug] ?? []) : [];
