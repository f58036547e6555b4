type Result<Checked> =
  | { success: true; data: Checked }
  | { success: false; error: { issues: { path: PropertyKey[] }[] } };

/** The parser's own errors quote what they read: a value must not end up on the page or in a log. */
const parseRecord = (text: string): Record<string, unknown> => {
  let record: unknown;
  try {
    record = JSON.parse(text);
  } catch {
    record = undefined;
  }
  if (typeof record !== "object" || record === null) throw new Error("Malformed settings");
  return record as Record<string, unknown>;
};

/** The page carries its settings as JSON, so that one build can serve several deployments. */
export const readPublished = <Settings>(
  parse: (record: Record<string, unknown>) => Settings,
): Settings => {
  try {
    return parse(parseRecord(document.getElementById("settings")?.textContent?.trim() || "{}"));
  } catch (error) {
    document.getElementById("loader")?.replaceChildren(String(error));
    throw error;
  }
};

/** An empty text counts as absent. An error names the keys at fault and never their values. */
export const checkPublished = <Checked>(
  record: Record<string, unknown>,
  check: (present: Record<string, unknown>) => Result<Checked>,
): Checked => {
  const present = Object.fromEntries(Object.entries(record).filter(([, value]) => value !== ""));
  const result = check(present);
  if (result.success) return result.data;
  const keys = new Set(result.error.issues.map((issue) => issue.path.join(".")));
  throw new Error(`Missing or malformed settings: ${[...keys].join(", ")}`);
};
