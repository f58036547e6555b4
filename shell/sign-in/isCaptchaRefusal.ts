import { RestError } from "../../core/rest/rest";

/** The server didn't take the captcha's token, or missed it. */
export const isCaptchaRefusal = (error: unknown): boolean =>
  error instanceof RestError &&
  (error.body.message === "Missing captcha token" || error.body.message === "Invalid token");
