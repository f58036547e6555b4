/** A refusal that the client understands by its code. Anything else is a fault of the backend. */
export class ApiError extends Error {
  constructor(
    readonly code: string,
    message: string = code,
    /** Further entries of the error's `extensions`. */
    readonly details: Record<string, unknown> = {},
  ) {
    super(message);
    this.name = "ApiError";
  }
}

/** The client sends a person without a session to the sign-in page by this error's name. */
export class UnauthorizedError extends ApiError {
  constructor() {
    super("auth/login-required", "Sign in first");
    this.name = "UnauthorizedError";
  }
}

/** `fields` names the rule that each wrong field breaks, such as `{ email: "isEmail" }`. */
export const validationError = (fields: Record<string, string>) =>
  new ApiError("validation-error", `Invalid input: ${Object.keys(fields).join(", ")}`, {
    fields: Object.fromEntries(
      Object.entries(fields).map(([field, rule]) => [field, { [rule]: `${field} breaks ${rule}` }]),
    ),
  });

/** Thrown to cut the connection instead of answering. */
export class ConnectionLost extends Error {
  constructor() {
    super("The connection was cut on request");
    this.name = "ConnectionLost";
  }
}
