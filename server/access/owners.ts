import { domains, joined } from "../domains";

/**
 * Arguments and input fields that name a record of one company or one person. Every operation that
 * takes one is refused before it runs when the record is not the viewer's to touch.
 */
export const ownerByArgument = joined(domains.map(({ owners }) => owners));

export const withoutOwner = new Set(domains.flatMap(({ withoutOwner: names }) => names ?? []));
