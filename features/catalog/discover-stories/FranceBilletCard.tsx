import { useLocation } from "@tanstack/react-router";
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { openFile } from "../../../ui/overlays/openFile";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import background from "./france-ticket-bg.svg?no-inline";
import { FranceBilletConsent } from "./FranceBilletConsent";
import { usePartnerAddress } from "./usePartnerAddress";
import { scrollBehavior } from "../../../ui/theme/motion";

const anchor = "france-billet";

/** The way into the ticketing partner's shop. */
export const FranceBilletCard = ({ className }: { className?: string }) => {
  const { t } = useTranslation();
  const { track } = useTracking();
  const { featureConfig } = useSelectedCompany();
  const { status, address } = usePartnerAddress();
  const [isConsentOpen, setIsConsentOpen] = useState(false);
  const banner = useRef<HTMLButtonElement>(null);
  const isAimedAt = useLocation({ select: ({ hash }) => hash === anchor });

  useEffect(() => {
    if (!isAimedAt || status !== "known") return undefined;
    const timer = setTimeout(
      () => banner.current?.scrollIntoView({ behavior: scrollBehavior() }),
      150,
    );
    return () => clearTimeout(timer);
  }, [isAimedAt, status]);

  const openPartner = () => {
    if (!address) return;
    openFile({ url: address });
    track("u_catalog_discover-page-francebillet-consent_click");
  };
  const handleClick = () => {
    track("u_catalog_discover-page-francebillet-banner_click");
    if (featureConfig?.franceBillet?.isSSO) setIsConsentOpen(true);
    else openPartner();
  };

  if (status === "failed") return null;
  if (status === "waiting") return <Skeleton className="block h-[200px] rounded-xl" />;
  return (
    <>
      <button
        ref={banner}
        id={anchor}
        type="button"
        onClick={handleClick}
        className={cn(
          "group relative isolate flex min-h-[200px] scroll-mt-24 flex-col items-start justify-center gap-2 overflow-hidden rounded-xl bg-neutral-darkest p-6 text-left text-white md:px-10",
          className,
        )}
      >
        <img
          src={background}
          alt=""
          className="absolute top-0 right-0 -z-1 h-full w-4/5 mask-l-from-10% object-cover opacity-80 transition-transform duration-500 group-hover:scale-103 md:w-3/5"
        />
        <Text type="heading-3" as="span">
          <Translation
            i18nKey="translation:FranceBilletCard.heading"
            components={{ 1: <span className="text-yellow" /> }}
          />
        </Text>
        <Text as="span" className="max-w-md text-pretty">
          <Translation
            i18nKey="translation:FranceBilletCard.content"
            components={{ 1: <strong /> }}
          />
        </Text>
        <span className="mt-2 inline-flex items-center gap-2 rounded-full bg-white px-4 py-2 text-button text-neutral-darkest">
          {t("FranceBilletCard.button")}
          <KitIcon name="ArrowRightOutline" />
        </span>
      </button>
      <FranceBilletConsent
        isOpen={isConsentOpen}
        onClose={() => setIsConsentOpen(false)}
        onContinue={openPartner}
      />
    </>
  );
};
