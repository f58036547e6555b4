import type { ReactNode } from "react";
import { MainContent } from "../layout/PageContent";
import { AuthLogo } from "./AuthLogo";

interface InvitationLayoutProps {
  companyLogo?: string | null | undefined;
  companyName?: string | null | undefined;
  children: ReactNode;
}

export const InvitationLayout = ({ companyLogo, companyName, children }: InvitationLayoutProps) => (
  <div className="relative flex min-h-dvh flex-1 flex-col items-center gap-4 px-5 py-6">
    <AuthLogo
      logoUrl={companyLogo}
      name={companyName ?? "Plenvo"}
      className="lg:absolute lg:top-6 lg:left-10"
    />
    <MainContent className="my-auto w-full max-w-md">{children}</MainContent>
  </div>
);
