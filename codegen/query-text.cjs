// Emits one query as text, ready to be sent before the client that builds such texts is there.
const { addTypenameToDocument } = require("@apollo/client/utilities");
const { Kind, print, stripIgnoredCharacters, visit } = require("graphql");

module.exports = {
  plugin(_schema, files, { operation }) {
    const definitions = new Map(
      files.flatMap(({ document }) => document.definitions.map((d) => [d.name.value, d])),
    );
    const needed = new Set();
    const add = (name) => {
      const definition = definitions.get(name);
      if (needed.has(definition)) return;
      needed.add(definition);
      visit(definition, { FragmentSpread: (spread) => add(spread.name.value) });
    };
    add(operation);
    const document = addTypenameToDocument({ kind: Kind.DOCUMENT, definitions: [...needed] });
    return `export const text =\n  ${JSON.stringify(stripIgnoredCharacters(print(document)))};`;
  },
};
