import type { Database } from "../database";

/**
 * What a person's papers prove: the values of approved papers that no later one has replaced, by the
 * name of the kind of paper, an underscore and the field's name. The latest paper wins.
 */
export const proofValuesOf = (db: Database, userId: string): Record<string, unknown> => {
  const values: Record<string, unknown> = {};
  const papers = db.proofFiles
    .by("userId", userId)
    .filter((paper) => paper.status === "APPROVED" && !paper.replacedAt)
    .toSorted((a, b) => a.createdAt.localeCompare(b.createdAt));
  for (const { configId, metadata } of papers) {
    const config = db.proofFileConfigs.get(configId);
    for (const { name } of config?.fields ?? []) {
      const value = metadata?.[name];
      if (config && value != null) values[`${config.name}_${name}`] = value;
    }
  }
  return values;
};
