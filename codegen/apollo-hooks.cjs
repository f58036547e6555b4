// Emits one thin hook per operation, over the typed documents of the same file.
const { Kind } = require("graphql");

const pascal = (text) => text[0].toUpperCase() + text.slice(1);
/**
 * A variable $id: ID! must be passed; with a default value, or without the exclamation mark, it
 * may be left out.
 */
const isRequired = (variable) =>
  variable.type.kind === Kind.NON_NULL_TYPE && !variable.defaultValue;

const mutationHook = (name, types) =>
  `export const use${name}Mutation = (options?: useMutation.Options<${types}>) => useMutation(${name}Document, options);`;

/**
 * If a variable is required, the options are too, and must hold either variables or skip. The
 * emitted cast then brings them back to the plain options type that useQuery is given.
 */
const queryHook = (name, types, needsVariables) =>
  `export const use${name}Query = (options${needsVariables ? "" : "?"}: useQuery.Options<${types}>${
    needsVariables ? ` & ({ variables: ${name}QueryVariables } | { skip: boolean })` : ""
  }) => useQuery(${name}Document, options as useQuery.Options<${types}>);`;

module.exports = {
  plugin(_schema, files) {
    // Fragments and operations without a name get no hook.
    const operations = files
      .flatMap(({ document }) => document.definitions)
      .filter((d) => d.kind === Kind.OPERATION_DEFINITION && d.name);
    // A set, so that a file with three queries imports useQuery once.
    const hooks = new Set(operations.map((d) => `use${pascal(d.operation)}`));
    const lines = operations.map((d) => {
      const name = pascal(d.name.value);
      const kind = pascal(d.operation);
      const types = `${name}${kind}, ${name}${kind}Variables`;
      return d.operation === "mutation"
        ? mutationHook(name, types)
        : queryHook(name, types, (d.variableDefinitions ?? []).some(isRequired));
    });
    // A file with only fragments gets no import line.
    return {
      prepend: hooks.size
        ? [
            `import { ${[...hooks].sort((a, b) => a.localeCompare(b)).join(", ")} } from '@apollo/client/react';`,
          ]
        : [],
      content: lines.join("\n"),
    };
  },
};
