import { isNotFound, SearchParamError } from "@tanstack/react-router";
import { errorText } from "../../core/errors/errorText";
import { isNetworkFailure } from "../../core/errors/graphqlErrors";
import { RestError } from "../../core/rest/rest";

/** What a company's administrator needs to know of a failed single sign-on. */
export const describeAuthError = (error: unknown): string => {
  if (isNotFound(error)) return "Not found";
  // Its own message is the schema library's, for developers.
  if (error instanceof SearchParamError) return "Incomplete link";
  if (error instanceof RestError) return JSON.stringify(error.body, null, 2);
  if (isNetworkFailure(error)) return errorText(error);
  if (typeof error === "object" && error && "code" in error && typeof error.code === "string")
    return error.code;
  return error instanceof Error ? error.message : "Unknown error";
};
