export type Values = Record<string, unknown>;

/** An address, or a company's own fields: each member is a value for itself. */
export const isGroup = (value: unknown): value is Values =>
  Object.prototype.toString.call(value) === "[object Object]" &&
  !("id" in (value as Values)) &&
  Object.values(value as Values).every((one) => !(one instanceof Object) || one instanceof Date);
