const pause = 2000;

/** A script of the page that is lost on the way is asked for again: else nothing would ever start. */
export const askAgainForLostScripts = () =>
  document.addEventListener(
    "error",
    ({ target: lost }) => {
      if (!(lost instanceof HTMLScriptElement) || lost.type !== "module") return;
      const { type, src, crossOrigin } = lost;
      const next = Object.assign(document.createElement("script"), { type, src, crossOrigin });
      setTimeout(() => lost.replaceWith(next), pause);
    },
    true,
  );
