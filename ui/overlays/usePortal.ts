import { useLayoutEffect, useState } from "react";
import { appendPortalContainer, createPortalContainer } from "./portalContainer";

const createPortalNode = () =>
  Object.assign(document.createElement("div"), { className: "portal" });

/** The caller's own node in a named container of the page, to draw above everything else. */
export const usePortal = (name = "root"): HTMLElement => {
  const [node] = useState(createPortalNode);

  useLayoutEffect(() => {
    let container = document.getElementById(name);
    if (!container) {
      container = createPortalContainer(name);
      appendPortalContainer(container);
    }
    container.append(node);
    return () => {
      node.remove();
      if (!container.hasChildNodes()) container.remove();
    };
  }, [name, node]);

  return node;
};
