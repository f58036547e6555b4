import type { ReactNode } from "react";
import { pageContentId } from "../layout/PageContent";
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
    <main
      id={pageContentId}
      tabIndex={-1}
      className="shadow-none outline-none my-auto w-full max-w-md"
    >
      {children}
    </main>
  </div>
);
