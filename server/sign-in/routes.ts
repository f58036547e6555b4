import { Hono } from "hono";
import type { Backend } from "../backend";
import { passwordSignIn } from "./password";
import { passwordReset } from "./passwordReset";
import { registration } from "./registration";
import { accessLinks, companyProviders, singleSignOn } from "./singleSignOn";

/** Every way in, under /api. */
export const signInRoutes = (backend: Backend) =>
  new Hono()
    .route("/v1/authentication", passwordSignIn(backend))
    .route("/v1/authentication", passwordReset(backend))
    .route("/v1/authentication", registration(backend))
    .route("/v1/authentication", companyProviders(backend))
    .route("/v1/captcha", backend.captcha.routes)
    .route("/v1/sessions", accessLinks(backend))
    .route("/auth/sso", singleSignOn(backend));
