/** The groups of texts that the first screens need. */
export const startNamespaces = [
  "translation",
  "core",
  "common",
  "errors",
  "auth",
  "forms",
] as const;

/** Where a group of texts is; a new version never meets the texts kept of an old one. */
export const textsUrl = (language: string, namespace: string, version: string | undefined) =>
  `/locales/${language}/${namespace}.json${version ? `?v=${version}` : ""}`;
