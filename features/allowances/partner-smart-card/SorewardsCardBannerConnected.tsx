import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";
import { takeFocus } from "../../../ui/takeFocus";
import { Text } from "../../../ui/text/Text";
import type { SorewardsCardBannerConnectedFragment } from "./PartnerSmartCard.generated";
import { SorewardsCardBanner } from "./SorewardsCardBanner";
import type { SorewardsOnboardingModalProps } from "./SorewardsOnboardingModal";
import { useCardPlatform } from "./useCardPlatform";

const SorewardsOnboardingModal = lazyOverlay<SorewardsOnboardingModalProps>(
  () => import("./SorewardsOnboardingModal"),
);

interface SorewardsCardBannerConnectedProps {
  user: SorewardsCardBannerConnectedFragment;
}

/** The viewer's card: its partner asks for some data before the first visit. */
export const SorewardsCardBannerConnected = ({ user }: SorewardsCardBannerConnectedProps) => {
  const { t } = useTranslation("sorewards", { keyPrefix: "cardBanner" });
  const { track } = useTracking();
  const [isOnboarding, setIsOnboarding] = useState(false);
  const { open, loading, blockedAddress } = useCardPlatform(user.id);

  const visit = () => {
    track("u_benefits_my-smartcard-banner_click");
    if (user.sorewardsUser?.onboardingCompleted) void open();
    else setIsOnboarding(true);
  };

  return (
    <>
      <SorewardsCardBanner onClick={visit} loading={loading} />
      {blockedAddress && (
        <div className="mt-3 flex flex-wrap items-center gap-3">
          <Text as="output">{t("windowBlocked")}</Text>
          <ButtonAnchor
            ref={takeFocus}
            href={blockedAddress}
            target="_blank"
            rel="noopener noreferrer"
            iconRight="ExternalLinkOutline"
          >
            {t("title")}
          </ButtonAnchor>
        </div>
      )}
      <SorewardsOnboardingModal
        opened={isOnboarding}
        onOpenChange={setIsOnboarding}
        onSending={(sent) => void open(sent)}
        onValid={() => setIsOnboarding(false)}
      />
    </>
  );
};
