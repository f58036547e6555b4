import { Link } from "@tanstack/react-router";
import type { ReactNode } from "react";

interface ReimbursementLinkProps {
  /** The page whose drawer shows the request. */
  to: "/advantages" | "/advantages/reimbursements";
  reimbursementId: string;
  children: ReactNode;
}

/** A row of a list of requests, which opens its request. */
export const ReimbursementLink = ({ to, reimbursementId, children }: ReimbursementLinkProps) => (
  <Link
    to={to}
    search={{ reimbursementId, drawerName: "reimbursementDetail" }}
    resetScroll={false}
    role="button"
    tabIndex={0}
    // Enter follows any link; what calls itself a button answers the space bar too.
    onKeyDown={(event) => {
      if (event.key !== " ") return;
      event.preventDefault();
      event.currentTarget.click();
    }}
    className="-mx-3 block rounded-lg px-3 transition-colors hover:bg-neutral-lightest"
  >
    {children}
  </Link>
);
