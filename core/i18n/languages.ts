export const languages = ["fr", "en"] as const;
export type Language = (typeof languages)[number];
export const Language = { FR: "fr", EN: "en" } as const satisfies Record<string, Language>;

export const defaultLanguage: Language = "fr";
