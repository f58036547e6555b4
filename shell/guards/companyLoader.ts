import { notFound } from "@tanstack/react-router";

interface LoaderInput<Company> {
  context: { viewer: { company: Company | null } };
}

/** For screens that show something of the viewer's company. */
export const companyLoader = <Company>({ context }: LoaderInput<Company>) => {
  const { company } = context.viewer;
  if (!company) throw notFound();
  return { company };
};
