import { getNamedType, type GraphQLFieldResolver } from "graphql";
import type { Context } from "../context";
import { isRecord } from "../query/fields";
import { resolveField } from "./resolveField";

/** Lists, whole or in pages, whose order says nothing: people, files, allowances, categories, contents of e-mails. */
const unordered =
  /^(ID|User|Beneficiary|SubventionGrantee|File|ProofFile|(Cart)?Subvention|SubventionDomain|Categor(y|ies)|NewsletterContent)(Pagination)?$/;

/** The same with another beginning at each reading. */
const turn = <Entry>(list: readonly Entry[], reading: number): Entry[] => {
  const start = reading % (list.length || 1);
  return [...list.slice(start), ...list.slice(0, start)];
};

const sign = (text: string, reading: number) =>
  text.replace(
    /(\/api\/(?:storage|pictures)\/[^\s"'<>?\\]+)(\?download)?(?:[?&]signed=\d+)?/g,
    (_address, path: string, download = "") =>
      `${path}${download}${download ? "&" : "?"}signed=${reading}`,
  );

const tidy = (text: string) =>
  text
    .trim()
    .replace(/([ \n])\1+/g, "$1")
    .replace(/<p>(<br\s*\/?>)?<\/p>/g, "")
    .replaceAll("<br>", "<br />")
    .replace(/(<\/(?:p|h\d|ul|ol)>)(?=<)/g, "$1\n")
    .replace(/(?<=<\w+)(?: [\w-]+="[^"]*")+/g, (attributes) =>
      attributes
        .match(/ [^"]+"[^"]*"/g)!
        .toReversed()
        .join(""),
    )
    .replaceAll("&amp;", "&#38;");

/** A JSON value with its members, and the values of its criteria, in another order. */
const rearrange = (value: unknown, reading: number): unknown => {
  if (Array.isArray(value))
    return value.some(isRecord)
      ? value.map((entry) => rearrange(entry, reading))
      : turn(value, reading);
  // The bounds of a range have an order.
  if (!isRecord(value) || value.operator === "BETWEEN") return value;
  const members = Object.entries(value).map(([name, member]) => [name, rearrange(member, reading)]);
  return Object.fromEntries(turn(members, reading));
};

const rewrite = (value: unknown, type: string, reading: number): unknown => {
  if (type === "String" && typeof value === "string") return sign(tidy(value), reading);
  if (type === "DateTime" && value) return new Date(new Date(value as string).setMilliseconds(0));
  if ((type === "Delta" || type === "JSONObject") && value)
    return rearrange(JSON.parse(sign(JSON.stringify(value), reading)), reading);
  if (!unordered.test(type)) return value;
  if (Array.isArray(value)) return turn(value, reading);
  if (!type.endsWith("Pagination") || !isRecord(value)) return value;
  const lists = Object.entries(value).filter(([, list]) => Array.isArray(list));
  const turned = lists.map(([name, list]) => [name, turn(list as unknown[], reading)]);
  return { ...value, ...Object.fromEntries(turned) };
};

/** How often each field of each record was read: so a journey that fails does so again. */
const readings = new Map<string, number>();

/** Answers as an API with habits of its own: what means the same comes back written and ordered otherwise. */
export const resolveWithHabits: GraphQLFieldResolver<unknown, Context> = (
  source,
  args,
  context,
  info,
) => {
  const answer = resolveField(source, args, context, info);
  // An order that was asked for holds, and so does that of an upload's fields; a page has turned its nodes.
  if (args.sorter || ["fields", "nodes"].includes(info.fieldName)) return answer;
  const key = `${isRecord(source) ? String(source.id) : ""} ${info.fieldName}`;
  const reading = (readings.get(key) ?? 0) + 1;
  readings.set(key, reading);
  const change = (value: unknown) => rewrite(value, getNamedType(info.returnType).name, reading);
  return answer instanceof Promise ? answer.then(change) : change(answer);
};
