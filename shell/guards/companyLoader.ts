import { notFound } from "@tanstack/react-router";
import type { ViewerCompany } from "../start/routerContext";

interface LoaderInput {
  context: { viewer: { company: ViewerCompany | null } };
}

/** For screens that show something of the viewer's company. */
export const companyLoader = ({ context }: LoaderInput) => {
  const { company } = context.viewer;
  if (!company) throw notFound();
  return { company };
};
