type Result<Checked> =
  | { success: true; data: Checked }
  | { success: false; error: { issues: { path: PropertyKey[] }[] } };

/** The page carries its settings as JSON, so that one build can serve several deployments. */
export const readPublished = <Settings>(
  parse: (record: Record<string, unknown>) => Settings,
): Settings => {
  try {
    return parse(JSON.parse(document.getElementById("settings")?.textContent || "{}"));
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
