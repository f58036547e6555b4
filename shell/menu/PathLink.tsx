/*
 * Renders an anchor for an address known only at run time, and hands plain clicks on addresses of
 * this origin to the router, so that the app isn't loaded anew. Other clicks are left to the
 * browser.
 */
import { useRouter } from "@tanstack/react-router";
import type { ComponentProps, MouseEvent } from "react";
import { safeUrl } from "../../core/links/safeUrl";

interface PathLinkProps extends Omit<ComponentProps<"a">, "href"> {
  href: string | null | undefined;
  /** Opens in a new tab. */
  blank?: boolean | undefined;
}

/**
 * A middle click, or one with a modifier key, usually asks for a new tab or window, so the browser
 * has to keep it.
 */
const isPlainClick = (event: MouseEvent) =>
  event.button === 0 && !event.metaKey && !event.ctrlKey && !event.shiftKey && !event.altKey;

/** A link to an address that isn't known beforehand, such as one that a company typed. */
export const PathLink = ({ href, blank = false, onClick, children, ...props }: PathLinkProps) => {
  const router = useRouter();
  const address = safeUrl(href);
  // The check for an address comes first because new URL throws without one.
  const isOwn = !!address && new URL(address).origin === window.location.origin;

  const follow = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event);
    // The caller's onClick has already run here, so it can stop the navigation with
    // preventDefault.
    if (!isOwn || blank || event.defaultPrevented || !isPlainClick(event)) return;
    event.preventDefault();
    // Cutting off the origin leaves path, query and hash, such as /feed?page=2.
    void router.navigate({ href: address.slice(window.location.origin.length) });
  };

  return (
    <a
      {...props}
      href={address}
      onClick={follow}
      rel={isOwn ? undefined : "noopener noreferrer"}
      target={blank ? "_blank" : undefined}
    >
      {children}
    </a>
  );
};
