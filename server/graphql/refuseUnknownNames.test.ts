import { expect, test } from "vitest";
import { refuseUnknownNames } from "./refuseUnknownNames";

test("names that the schema doesn't have are all told at once", () => {
  const read = () => null;
  expect(() =>
    refuseUnknownNames("Resolvers", {
      Company: { name: read, nmae: read, toString: read },
      Compny: { name: read },
      // An interface: its fields are answered by the types that have it.
      Subvention: { name: read },
    }),
  ).toThrow(/: Company\.nmae, Company\.toString, Compny, Subvention$/);
  expect(() => refuseUnknownNames("Resolvers", { Company: { name: read } })).not.toThrow();
});
