import { Kind, parse, print, visit as visitNodes, type DocumentNode } from "graphql";

const sources = import.meta.glob<string>("/{core,ui,shell,features,admin}/**/*.graphql", {
  eager: true,
  query: "?raw",
  import: "default",
});
const documents = Object.entries(sources).map(([path, text]) => ({ path, document: parse(text) }));
const definitions = documents.flatMap(({ document }) => document.definitions);

const findFragment = (name: string) =>
  definitions.find((node) => node.kind === Kind.FRAGMENT_DEFINITION && node.name.value === name);

/** An operation of the screens with all fragments that it spreads. */
export const operation = (name: string): string => {
  const root = definitions.find(
    (node) => node.kind === Kind.OPERATION_DEFINITION && node.name?.value === name,
  );
  if (!root) throw new Error(`no operation ${name}`);
  const found = new Set([root]);
  for (const node of found)
    visitNodes(node, {
      FragmentSpread: (spread) => {
        const fragment = findFragment(spread.name.value);
        if (fragment) found.add(fragment);
      },
    });
  return print({ kind: Kind.DOCUMENT, definitions: [...found] } satisfies DocumentNode);
};
