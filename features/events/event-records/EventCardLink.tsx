import { Link } from "@tanstack/react-router";
import type { ReactNode } from "react";

/** The name of a card that leads to its event: the whole card, which must be positioned, is the link. */
export const EventCardLink = ({
  gatheringId,
  children,
}: {
  gatheringId: string;
  children: ReactNode;
}) => (
  <Link
    to="/gathering/$gatheringId"
    params={{ gatheringId }}
    className="outline-none after:absolute after:inset-0 after:rounded-xl focus-visible:shadow-none focus-visible:after:outline-2 focus-visible:after:-outline-offset-2 focus-visible:after:outline-neutral-darkest"
  >
    {children}
  </Link>
);
