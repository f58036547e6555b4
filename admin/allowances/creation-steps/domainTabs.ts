import type { SubventionSchemasQuery } from "./SubventionDomainStep.generated";

export type Schema = SubventionSchemasQuery["subventionSchemaPagination"]["nodes"][number];

/** All schemes that stand alone, together. */
export const OTHER = "OTHER";

/** Headings with schemes below them, and schemes that stand alone. */
export const splitSchemas = (schemas: readonly Schema[]) => ({
  groups: schemas.filter(({ childrenPagination }) => childrenPagination.nodes.length > 0),
  leaves: schemas.filter(({ childrenPagination }) => childrenPagination.nodes.length === 0),
});

/** The tab on which the schemes open: that of the chosen one, else the first with something on it. */
export const firstTab = (schemas: readonly Schema[], chosenId: string | undefined) => {
  const { groups, leaves } = splitSchemas(schemas);
  if (chosenId)
    return (
      groups.find(({ childrenPagination: { nodes } }) => nodes.some(({ id }) => id === chosenId))
        ?.id ?? OTHER
    );
  return groups[0]?.id ?? (leaves.length > 0 ? OTHER : undefined);
};
