import { useQuery } from "@apollo/client/react";
import type { ReactNode } from "react";
import { RootIndexDocument } from "../core/graphql/RootIndex.generated";
import { AuthenticatedLayoutContext } from "../frame/layout/AuthenticatedLayoutContext";

/** The company of the account that is signed in, as every screen has it. */
export const DemoCompany = ({ children }: { children: ReactNode }) => {
  const { viewer } = useQuery(RootIndexDocument, { errorPolicy: "all" }).data ?? {};
  if (!viewer?.company) return null;
  return (
    <AuthenticatedLayoutContext value={{ viewer, company: viewer.company }}>
      {children}
    </AuthenticatedLayoutContext>
  );
};
