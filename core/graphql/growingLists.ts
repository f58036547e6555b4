import type { ObservableQuery, OperationVariables } from "@apollo/client";
import { visit, type DocumentNode, type FieldNode } from "graphql";
import { presentItems } from "./presentItems";
import { typePolicies } from "./typePolicies";

const growingFields = new Set(
  Object.values(typePolicies).flatMap(({ fields }) => Object.keys(fields ?? {})),
);

export const fieldsNamed = (document: DocumentNode, name: string): FieldNode[] => {
  const found: FieldNode[] = [];
  visit(document, {
    Field: (field) => {
      if (field.name.value === name) found.push(field);
    },
  });
  return found;
};

/** How many rows the longest list under this key holds, wherever it stands in the answer. */
const countRows = (data: unknown, key: string): number => {
  if (typeof data !== "object" || data === null) return 0;
  const counts = Object.entries(data).map(([name, value]) =>
    name === key && value
      ? Math.max(presentItems(value.nodes).length, presentItems(value.edges).length)
      : countRows(value, key),
  );
  return Math.max(0, ...counts);
};

/** A query's own variables, but asking from the first row for as many rows as its lists show. */
export const variablesForShownRows = (
  query: ObservableQuery,
  fieldNames: readonly string[],
): OperationVariables => {
  const variables: OperationVariables = { ...query.variables };
  const { data } = query.getCurrentResult();
  // Other lists hold one page at a time, which is then the page to ask for.
  const growing = fieldNames.filter((name) => growingFields.has(name));
  for (const field of growing.flatMap((name) => fieldsNamed(query.query, name))) {
    const rows = countRows(data, (field.alias ?? field.name).value);
    for (const { name, value } of field.arguments ?? []) {
      if (value.kind !== "Variable") continue;
      const variable = value.name.value;
      if (!variables[variable]) continue;
      if (name.value === "skip") variables[variable] = 0;
      if (name.value === "page") variables[variable] = 1;
      if (name.value === "take" || name.value === "limit")
        variables[variable] = Math.max(variables[variable], rows);
    }
  }
  return variables;
};
