import { AppVersion } from "../../frame/app-version/AppVersion";
import { OnboardingCarousel } from "./carousel/OnboardingCarousel";
import { PageFooter } from "./PageFooter";

export const MascotDrawerContent = () => (
  <>
    <OnboardingCarousel />
    <PageFooter className="justify-center" />
    <AppVersion className="text-on-primary" />
  </>
);
