/** Stored texts name this backend's own pictures without the origin, which depends on who asks. */
export const withOrigin = (html: string, { origin }: { origin: string }): string =>
  html.replaceAll('src="/api/', `src="${origin}/api/`);
