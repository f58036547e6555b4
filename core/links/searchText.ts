import * as z from "zod/mini";

/** A text in the address, also one that the router has read as a number or a yes or no. */
export const searchText = z.pipe(
  z.union([z.string(), z.number(), z.boolean()]),
  z.transform(String),
);

/** The same where it may be missing; what is no text is dropped. */
export const optionalSearchText = z.catch(z.optional(searchText), undefined);
