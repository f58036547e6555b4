import { useRouterState } from "@tanstack/react-router";
import { useEffect, useRef, useState } from "react";
import { isVisible } from "../../ui/isVisible";
import { pageContentId } from "./PageContent";

const product = "Plenvo";

const visibleHeading = () =>
  [...document.querySelectorAll("h1")].find((heading) => isVisible(heading))?.textContent;

/** The page's own title is the last one: those that screens bring come before it, and win. */
const nameByHeading = () => {
  const heading = visibleHeading()?.trim();
  const title = [...document.head.querySelectorAll("title")].at(-1);
  if (title) title.textContent = heading ? `${heading} · ${product}` : product;
};

/**
 * Tells where one is after each change of page, as a browser does between documents: the title is
 * right and read out, and the focus begins at the screen unless it already has a place in it.
 */
export const PageAnnouncer = () => {
  const path = useRouterState({ select: (state) => state.resolvedLocation?.pathname });
  const lastPath = useRef(path);
  const [place, setPlace] = useState("");

  useEffect(() => {
    const hasMoved = lastPath.current !== undefined && lastPath.current !== path;
    lastPath.current = path;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isFocused = !hasMoved;

    const tell = () => {
      timer = undefined;
      const content = document.getElementById(pageContentId);
      if (!isFocused && !content?.contains(document.activeElement))
        content?.focus({ preventScroll: true });
      isFocused = true;
      nameByHeading();
      if (document.title === product) return;
      observer.disconnect();
      if (hasMoved) setPlace(document.title);
    };
    // After the page is drawn: the focus and the look for a heading must not hold it up.
    const tellLater = () => {
      timer ??= setTimeout(tell);
    };
    // A screen may learn its name only with its data.
    const observer = new MutationObserver(tellLater);
    observer.observe(document.body, { childList: true, subtree: true });
    tellLater();
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, [path]);

  // An empty page keeps its loader, which anything drawn here would end.
  return path ? <output className="sr-only">{place}</output> : null;
};
