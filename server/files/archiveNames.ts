/** A name that every system can unpack, and that stays in its folder. */
export const entryName = (name: string): string =>
  name
    // eslint-disable-next-line no-control-regex -- they are what must go
    .replaceAll(/[\\/:*?"<>|\u0000-\u001F]/g, "_")
    .replace(/^[\s.]+|[\s.]+$/g, "")
    .slice(0, 150) || "_";

const splitName = (name: string) => /^(.+?)(\.[^.]*)?$/s.exec(name)?.slice(1) ?? [name];

/** "Report.pdf", then "Report (2).pdf": letters alone don't tell two entries apart everywhere. */
export const unusedName = (taken: Set<string>, name: string): string => {
  const [start = "", end = ""] = splitName(name);
  let unused = name;
  for (let count = 2; taken.has(unused.toLowerCase()); count += 1)
    unused = `${start} (${count})${end}`;
  taken.add(unused.toLowerCase());
  return unused;
};
