import { Link } from "@tanstack/react-router";
import type { ReactNode } from "react";

interface EventCardLinkProps {
  gatheringId: string;
  /** The event's page for employees, unless told otherwise. */
  to?: "/admin/gathering/$gatheringId" | "/gathering/$gatheringId";
  children: ReactNode;
}

/** The name of a card that leads to its event: the whole card, which must be positioned, is the link. */
export const EventCardLink = ({
  gatheringId,
  to = "/gathering/$gatheringId",
  children,
}: EventCardLinkProps) => (
  <Link
    to={to}
    params={{ gatheringId }}
    className="outline-none after:absolute after:inset-0 after:rounded-xl focus-visible:shadow-none focus-visible:after:outline-2 focus-visible:after:-outline-offset-2 focus-visible:after:outline-neutral-darkest"
  >
    {children}
  </Link>
);
