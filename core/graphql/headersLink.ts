/*
 * Merges requestHeaders over headers already in the context, reading the language for each
 * request.
 */
import { SetContextLink } from "@apollo/client/link/context";
import i18next from "i18next";
import { requestHeaders } from "./requestHeaders";

export const headersLink = new SetContextLink(({ headers }) => ({
  headers: { ...headers, ...requestHeaders(i18next.language) },
}));
