export interface TreeNode {
  key: string;
  value: string;
  label: string;
  children?: readonly TreeNode[];
}

export const valuesUnder = ({ value, children = [] }: TreeNode): string[] => [
  value,
  ...children.flatMap(valuesUnder),
];

/** Adds the values, or takes them all out when the first is already chosen. */
export const toggleValues = (chosen: readonly string[], values: readonly string[]): string[] =>
  chosen.includes(values[0]!)
    ? chosen.filter((value) => !values.includes(value))
    : [...new Set([...chosen, ...values])];
