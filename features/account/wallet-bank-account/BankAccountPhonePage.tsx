import { Navigate } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { Page } from "../../../frame/layout/Page";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { useDraftsOfThesePages } from "./drafts";

/** A section of the wallet alone on a phone. In a wider window its tab takes its place. */
export const BankAccountPhonePage = ({
  title,
  children,
}: {
  title: string;
  children: ReactNode;
}) => {
  const isWide = useMediaWidth("tablet");
  useDraftsOfThesePages();
  // What is typed goes along.
  if (isWide) return <Navigate to="/account/bank-account" replace ignoreBlocker />;
  return (
    <Page title={title} backTo="/account/bank-account" width="text">
      {children}
    </Page>
  );
};
