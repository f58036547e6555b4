/** A step failed, and the person knows. */
export class ToldError extends Error {}
