/*
 * Builds the query text of a named client operation from the .graphql sources, so that tests send
 * what the screens ask for. All sources are read and parsed once, when the module loads; each call
 * then gathers the operation and its fragments and prints them as one document.
 */
import {
  Kind,
  parse,
  print,
  visit as visitNodes,
  type DocumentNode,
  type FieldNode,
  type SelectionSetNode,
} from "graphql";

const sources = import.meta.glob<string>("/{core,ui,frame,shell,features,admin}/**/*.graphql", {
  eager: true,
  query: "?raw",
  import: "default",
});
const documents = Object.entries(sources).map(([path, text]) => ({ path, document: parse(text) }));
const definitions = documents.flatMap(({ document }) => document.definitions);

const findFragment = (name: string) =>
  definitions.find((node) => node.kind === Kind.FRAGMENT_DEFINITION && node.name.value === name);

/** The client asks for the type of every object. */
const withTypename = (node: SelectionSetNode, _key: unknown, parent: unknown) =>
  isOperation(parent) ? undefined : { ...node, selections: [typename, ...node.selections] };
/**
 * Object() turns a missing parent into an empty object, so reading its kind can't throw.
 */
const isOperation = (node: unknown) => Object(node).kind === Kind.OPERATION_DEFINITION;
const typename = {
  kind: Kind.FIELD,
  name: { kind: Kind.NAME, value: "__typename" },
} satisfies FieldNode;

/** An operation of the screens with all fragments that it spreads. */
export const operation = (name: string): string => {
  const root = definitions.find(
    (node) => node.kind === Kind.OPERATION_DEFINITION && node.name?.value === name,
  );
  if (!root) throw new Error(`no operation ${name}`);
  // A Set also visits entries added during its loop, so fragments spread inside other fragments
  // are reached. One that is spread twice is kept once, which also ends the loop on circular
  // spreads.
  const found = new Set([root]);
  for (const node of found)
    visitNodes(node, {
      FragmentSpread: (spread) => {
        const fragment = findFragment(spread.name.value);
        if (fragment) found.add(fragment);
      },
    });
  const document: DocumentNode = { kind: Kind.DOCUMENT, definitions: [...found] };
  return print(visitNodes(document, { SelectionSet: withTypename }));
};
