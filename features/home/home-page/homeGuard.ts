import { redirect } from "@tanstack/react-router";
import type { ViewerCompany } from "../../../frame/session/routerContext";

/** A company without communication starts with the catalogue. */
export const homeGuard = ({ context }: { context: { company: ViewerCompany } }) => {
  if (!context.company.features?.communication) throw redirect({ to: "/discover", replace: true });
};
