import { redirect } from "@tanstack/react-router";

/** A closed tab of the company's settings leads back to the first one. */
export const requireTab = (isOpen: boolean | undefined) => {
  if (!isOpen) throw redirect({ to: "/admin/company", replace: true });
};
