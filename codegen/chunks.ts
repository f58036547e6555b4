interface ModuleInfo {
  importedIds: readonly string[];
}
interface Modules {
  getModuleInfo: (id: string) => ModuleInfo | null;
}

const root = new URL("..", import.meta.url).pathname;
/** The screens that a signed-out visitor sees first. */
export const signIn = ["route.lazy.tsx", "login/route.lazy.tsx", "login/index.lazy.tsx"].map(
  (file) => `${root}routes/auth/_auth-carousel-layout/${file}`,
);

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
const group = (name: string, entries: string[], test?: RegExp) => {
  let members: Set<string> | undefined;
  return {
    debugName: name,
    ...(test && { test }),
    name: (id: string, modules: Modules) => {
      members ??= closure(entries, modules);
      return members.has(id) ? name : null;
    },
  };
};

export const earlyChunk = group(early, [`${root}core/early/send.ts`]);

export const firstChunks = [
  group("start", [`${root}main.tsx`]),
  // Before the forms, which would take along what the signed-in pages need too.
  group(
    "kit",
    signIn,
    /^(?!.*(ui\/forms|react-hook-form|@hookform)\/).*\/(ui|core|node_modules)\//,
  ),
  group("forms", signIn, /\/(ui|node_modules)\//),
  group("sign-in", signIn, /\/shell\//),
];
