import { createRoute, redirect, type AnyRoute } from "@tanstack/react-router";
import type { routeTree } from "../routeTree.gen";
import { Route as root } from "./__root";
import { Route as carousel } from "./auth/_auth-carousel-layout/route";
import { Route as loginForm } from "./auth/_auth-carousel-layout/login/index";
import { Route as login } from "./auth/_auth-carousel-layout/login/route";
import { Route as auth } from "./auth/route";

/** Says where a route stands, in the words of the generated tree. */
const place = (route: AnyRoute, parent: AnyRoute, id: string, path?: string) =>
  Object.assign(route.options, { id, path, getParentRoute: () => parent });

/**
 * The routes of the sign-in, which is drawn before the others are there: their options, guards and
 * addresses weigh nothing on it. Any other address brings them first and is then opened again.
 */
export const firstRoutes = (bringOthers: () => Promise<void>) => {
  place(auth, root, "/auth", "/auth");
  place(carousel, auth, "/_auth-carousel-layout");
  place(login, carousel, "/login", "/login");
  place(loginForm, login, "/", "/");
  carousel.lazy(() => import("./auth/_auth-carousel-layout/route.lazy").then((file) => file.Route));
  login.lazy(() =>
    import("./auth/_auth-carousel-layout/login/route.lazy").then((file) => file.Route),
  );
  loginForm.lazy(() =>
    import("./auth/_auth-carousel-layout/login/index.lazy").then((file) => file.Route),
  );

  const others = createRoute({
    getParentRoute: () => root,
    path: "$",
    beforeLoad: async ({ location: { href, state } }) => {
      await bringOthers();
      throw redirect({ href, state, replace: true });
    },
  });
  const routes: AnyRoute = root.addChildren([
    auth.addChildren([carousel.addChildren([login.addChildren([loginForm])])]),
    others,
  ]);
  // Links are checked against all routes, which are there when they are followed.
  return routes as typeof routeTree;
};
