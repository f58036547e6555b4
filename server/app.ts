import { Hono } from "hono";
import { Backend, type BackendOptions } from "./backend";
import { searchIndex } from "./catalog/search/routes";
import { domains } from "./domains";
import { ConnectionLost } from "./errors";
import { control } from "./rest/control";
import { refuse } from "./rest/errors";
import { answerFailure } from "./rest/failure";
import { franceBillet } from "./rest/franceBillet";
import { graphQL } from "./rest/graphql";
import { payment } from "./rest/payment";
import { outsideForms } from "./rest/outsideForms";
import { outsidePages } from "./rest/outsidePages";
import { pictures } from "./rest/pictures";
import { storage } from "./rest/storage";
import { tiles } from "./rest/tiles";
import { waitingRoom } from "./rest/waitingRoom";
import { signInDesk } from "./sign-in/desk";
import { signInRoutes } from "./sign-in/routes";

/** Everything under /api and /dev, of a backend of its own or of a given one. */
export const createApp = (options?: BackendOptions | Backend) => {
  const backend = options instanceof Backend ? options : new Backend(options);
  const app = new Hono();

  app.use("/api/*", async (c, next) => {
    const failure = await backend.controls.next(c.req.path);
    if (failure) return answerFailure(c, failure);
    return next();
  });
  app.route("/api/graphql", graphQL(backend));
  app.route("/api", signInRoutes(backend));
  app.route("/api/v1/france-billet", franceBillet(backend));
  app.route("/api/storage", storage(backend));
  app.route("/api/pictures", pictures);
  app.route("/api/payment", payment(backend));
  app.route("/api/tiles", tiles);
  app.route("/api/search", searchIndex(backend));
  app.route("/api/waiting-room", waitingRoom(backend));
  for (const { routes } of domains)
    for (const [path, answer] of Object.entries(routes ?? {}))
      app.route(`/api${path}`, answer(backend));
  app.route("/dev", control(backend));
  app.route("/dev", signInDesk(backend));
  app.route("/dev/outside", outsideForms(backend));
  app.route("/dev/outside", outsidePages(backend));

  app.notFound((c) => refuse(c, 404, "not-found", `Nothing answers ${c.req.method} ${c.req.path}`));
  app.onError((error, c) => {
    if (error instanceof ConnectionLost) throw error;
    console.error("The local backend failed:", error);
    return refuse(c, 500, "default", "Internal error");
  });
  return app;
};

/** The backend of the development and preview servers. */
export const app = createApp();
