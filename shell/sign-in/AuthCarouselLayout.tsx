import type { ReactNode } from "react";
import { lateComponent } from "../../core/timing/lateComponent";
import { whenIdle } from "../../core/timing/whenIdle";
import { MainContent } from "../layout/PageContent";
import { AuthLogo } from "./AuthLogo";
import { PageFooter } from "./PageFooter";
import "./authLayout.css";

// Nobody waits for it to sign in.
const OnboardingCarousel = lateComponent(async () => {
  await whenIdle();
  return (await import("./carousel/OnboardingCarousel")).OnboardingCarousel;
});

interface AuthCarouselLayoutProps {
  companyLogo?: string | null | undefined;
  companyName?: string | null | undefined;
  children: ReactNode;
}

/** The frame of the sign-in pages: the page itself, and on wide screens what Plenvo is about. */
export const AuthCarouselLayout = ({
  companyLogo,
  companyName,
  children,
}: AuthCarouselLayoutProps) => (
  <div className="grid min-h-dvh flex-1 md:grid-cols-3">
    <div className="auth-page md:col-span-2">
      <AuthLogo
        logoUrl={companyLogo}
        name={companyName ?? "Plenvo logo"}
        className="self-center md:self-start"
      />
      <MainContent className="flex w-full max-w-md flex-1 flex-col self-center md:my-auto md:min-h-112 md:flex-none">
        {children}
      </MainContent>
      <PageFooter className="text-neutral-medium max-md:hidden" />
    </div>
    <aside className="auth-carousel max-md:hidden">
      <OnboardingCarousel className="w-full" />
    </aside>
  </div>
);
