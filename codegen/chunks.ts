interface ModuleInfo {
  importedIds: readonly string[];
}
interface Modules {
  getModuleInfo: (id: string) => ModuleInfo | null;
}

const root = new URL("..", import.meta.url).pathname;
/** The screens that a signed-out visitor sees first. */
const signIn = ["route.lazy.tsx", "login/route.lazy.tsx", "login/index.lazy.tsx"].map(
  (file) => `${root}routes/auth/_auth-carousel-layout/${file}`,
);

/** All routes: their options, guards and loaders. The sign-in is drawn without them. */
export const routes = "routes";

/** What stands around every screen of a signed-in person. */
export const frame = "frame";

/** The home page, and what asks for its data while the page itself arrives. */
export const home = "home";
export const homeData = "home-data";

/** What runs before the rest has arrived. */
export const early = "early";

/** Every module that loads at once with these. */
const closure = (entries: string[], modules: Modules) => {
  const found = new Set<string>();
  const waiting = [...entries];
  for (let id = waiting.pop(); id !== undefined; id = waiting.pop()) {
    if (found.has(id)) continue;
    found.add(id);
    waiting.push(...(modules.getModuleInfo(id)?.importedIds ?? []));
  }
  return found;
};

/**
 * The files of the first screens. Left alone, the bundler cuts them into dozens of crumbs, as later
 * screens share a part of each, and a phone waits for every one.
 */
const group = (name: string, find: (modules: Modules) => Set<string>, test?: RegExp) => {
  let members: Set<string> | undefined;
  return {
    debugName: name,
    ...(test && { test }),
    name: (id: string, modules: Modules) => {
      members ??= find(modules);
      return members.has(id) ? name : null;
    },
  };
};
const needs =
  (...entries: string[]) =>
  (modules: Modules) =>
    closure(entries, modules);

const signInNeeds = needs(...signIn);
const signedInNeeds = needs(
  `${root}shell/layout/AuthenticatedLayout.tsx`,
  `${root}routes/_authenticated-layout/home/index.lazy.tsx`,
);
const routesNeed = needs(`${root}routeTree.gen.ts`);

export const earlyChunk = group(early, needs(`${root}core/early/send.ts`));

export const firstChunks = [
  group("start", (modules) => {
    const others = routesNeed(modules);
    // With what the sign-in shares with the other routes, so that neither loads the other, and with
    // its few styles: so early, a file more costs more than its content.
    const shared = [...signInNeeds(modules)].filter((id) => others.has(id) || id.endsWith(".css"));
    return new Set([...closure([`${root}main.tsx`], modules), ...shared]);
  }),
  // Before the forms, which would take along what the signed-in pages need too.
  group(
    "kit",
    signInNeeds,
    /^(?!.*(ui\/forms|react-hook-form|@hookform)\/).*\/(ui|core|(frame|shell)\/phone|node_modules)\//,
  ),
  group("forms", signInNeeds, /\/(ui|node_modules)\//),
  group("sign-in", signInNeeds, /\/(frame|shell|routes)\//),
  group(routes, routesNeed),
  group(homeData, needs(`${root}features/home/home-page/preloadHome.ts`)),
  // The frame of all signed-in pages, with the parts that the first of them shares with others.
  group(frame, signedInNeeds, /\/(ui|core|frame|shell|node_modules)\//),
  group(home, signedInNeeds, /\/features\/home\//),
];
