/*
 * Turns dates into texts on the way out and texts into dates on the way back, so that the rest of
 * the app handles Date objects. Variables are converted by the types that the operation declares,
 * and answers by walking the selections of the same document next to the data. Both directions
 * look up the scalars in generated tables and leave what is not listed there as it is. The answer
 * is built as a copy, while the operation's variables are replaced before it is forwarded.
 */
import { ApolloLink } from "@apollo/client";
import type { DocumentNode, SelectionSetNode, TypeNode } from "graphql";
import { Kind } from "graphql";
import { map } from "rxjs";
import { formatIsoDate } from "../dates/dates";
import { readStyles } from "./readStyles";
import { inputScalars, outputScalars } from "./scalars.generated";

type Json = Record<string, unknown>;

const isObject = (value: unknown): value is Json => typeof value === "object" && value !== null;

/**
 * Lists and non-null marks are peeled off one by one: `[Date!]!` ends as `Date`.
 */
const typeName = (type: TypeNode): string =>
  type.kind === Kind.NAMED_TYPE ? type.name.value : typeName(type.type);

/** Writes the dates of an input as texts, however deep it holds them. */
export const serialize = (type: string, value: unknown): unknown => {
  if (Array.isArray(value)) return value.map((item) => serialize(type, item));
  // A Date given for any other type keeps its time and is sent as an instant in UTC.
  if (value instanceof Date) return type === "Date" ? formatIsoDate(value) : value.toISOString();
  const fields = inputScalars[type];
  if (!fields || !isObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => [
      name,
      fields[name] ? serialize(fields[name], item) : item,
    ]),
  );
};

/** A bare day is local midnight of that day, in every time zone. */
const parseDay = (text: string): Date => {
  // The Date constructor would read a bare day as midnight in UTC, which is still the day before
  // in zones west of it. So 2024-03-05 is taken apart and becomes new Date(2024, 2, 5), as months
  // count from 0.
  const bare = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text);
  if (bare) return new Date(Number(bare[1]), Number(bare[2]) - 1, Number(bare[3]));
  const date = new Date(text);
  // A text with a time is read as an instant first and then cut to the start of the local day it
  // falls on.
  date.setHours(0, 0, 0, 0);
  return date;
};

const parseScalar = (type: string, value: unknown): unknown => {
  if (Array.isArray(value)) return value.map((item) => parseScalar(type, item));
  // Null stays null instead of becoming a date in 1970.
  if (typeof value !== "string") return value;
  return type === "Date" ? parseDay(value) : new Date(value);
};

/** Follows an answer along its document: the texts of dates become dates, rich texts get their styles. */
const parseData = (document: DocumentNode, data: Json): Json => {
  const fragments = new Map<string, SelectionSetNode>();
  let root: SelectionSetNode | undefined;
  for (const definition of document.definitions) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION)
      fragments.set(definition.name.value, definition.selectionSet);
    if (definition.kind === Kind.OPERATION_DEFINITION) root = definition.selectionSet;
  }

  const parseObject = (selections: SelectionSetNode, source: Json, target: Json): Json => {
    for (const selection of selections.selections) {
      if (selection.kind === Kind.FRAGMENT_SPREAD) {
        const fragment = fragments.get(selection.name.value);
        // The fragment's fields belong to the same object, so they go into the same target.
        if (fragment) parseObject(fragment, source, target);
      } else if (selection.kind === Kind.INLINE_FRAGMENT) {
        parseObject(selection.selectionSet, source, target);
      } else {
        // The answer holds a field under its alias, but the scalar tables and the HTML ending go
        // by the field's real name.
        const key = (selection.alias ?? selection.name).value;
        // A field may be absent, as when its fragment is for another type or a directive leaves it
        // out.
        if (!(key in source)) continue;
        const scalars = outputScalars[selection.name.value];
        // Where a field name means different scalars in different types, the entry is a table by
        // type name, and the object needs its `__typename` to be found in it.
        const scalar = typeof scalars === "object" ? scalars[source.__typename as string] : scalars;
        // Taken from the source and not from the target, so a field selected twice is parsed from
        // its text again.
        const value = source[key];
        if (scalar) target[key] = parseScalar(scalar, value);
        else if (typeof value === "string" && selection.name.value.endsWith("HTML"))
          target[key] = readStyles(value);
        else if (selection.selectionSet)
          target[key] = parseValue(selection.selectionSet, value, target[key]);
      }
    }
    return target;
  };

  // A field may be selected twice, by two fragments: each pass goes on from what the last one made.
  const parseValue = (selections: SelectionSetNode, source: unknown, target: unknown): unknown => {
    // Source and target have the same length and order, so the index finds what an earlier pass
    // made of the same item.
    if (Array.isArray(source))
      return source.map((item, i) => parseValue(selections, item, (target as unknown[])[i]));
    return isObject(source) ? parseObject(selections, source, { ...(target as Json) }) : source;
  };

  // Starting from a copy keeps fields that the document does not select.
  return root ? parseObject(root, data, { ...data }) : data;
};

const serializeVariables = (document: DocumentNode, variables: Json): Json => {
  const operation = document.definitions.find((d) => d.kind === Kind.OPERATION_DEFINITION);
  const types = new Map(
    operation?.variableDefinitions?.map((v) => [v.variable.name.value, typeName(v.type)]),
  );
  return Object.fromEntries(
    Object.entries(variables).map(([name, value]) => [
      name,
      serialize(types.get(name) ?? "", value),
    ]),
  );
};

export const scalarsLink = new ApolloLink((operation, forward) => {
  operation.variables = serializeVariables(operation.query, operation.variables);
  return forward(operation).pipe(
    map((result) =>
      isObject(result.data) ? { ...result, data: parseData(operation.query, result.data) } : result,
    ),
  );
});
