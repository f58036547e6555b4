/*
 * Validates the SSO error page's search with the shared schema of error codes.
 */
import { createFileRoute } from "@tanstack/react-router";
import { ssoErrorSearch } from "../../../shell/sso/ssoErrorCodes";

export const Route = createFileRoute("/auth/sso/error")({ validateSearch: ssoErrorSearch });
