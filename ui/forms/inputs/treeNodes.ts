import { stripAccents } from "../../../core/texts/stripAccents";

const fold = (text: string) => stripAccents(text).toLowerCase();

export interface TreeNode {
  key: string;
  value: string;
  label: string;
  children?: readonly TreeNode[];
}

/** Whether a node, or one under it, has the text in its name, whatever the case and the accents. */
export const isNamed = ({ label, children = [] }: TreeNode, text: string): boolean =>
  fold(label).includes(fold(text.trim())) || children.some((child) => isNamed(child, text));

export const valuesUnder = ({ value, children = [] }: TreeNode): string[] => [
  value,
  ...children.flatMap(valuesUnder),
];

/** Adds the values, or takes them all out when the first is already chosen. */
export const toggleValues = (chosen: readonly string[], values: readonly string[]): string[] =>
  chosen.includes(values[0]!)
    ? chosen.filter((value) => !values.includes(value))
    : [...new Set([...chosen, ...values])];
