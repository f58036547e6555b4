type Operation = { insert: string; attributes?: Record<string, unknown> };

/** A description as the editor writes it: "# " begins a heading, "- " a point, stars make bold. */
export const describe = (text: string): { ops: Operation[] } => ({
  ops: text
    .trim()
    .split("\n")
    .flatMap((line): Operation[] => {
      const [, mark, content = ""] = /^(# |- )?(.*)$/.exec(line.trim()) ?? [];
      const pieces = content.split("**").flatMap((insert, index): Operation[] => {
        if (!insert) return [];
        return index % 2 ? [{ insert, attributes: { bold: true } }] : [{ insert }];
      });
      const block = mark === "# " ? { header: 2 } : mark === "- " ? { list: "bullet" } : undefined;
      return [...pieces, block ? { insert: "\n", attributes: block } : { insert: "\n" }];
    }),
});
