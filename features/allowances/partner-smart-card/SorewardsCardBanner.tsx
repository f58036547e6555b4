import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { SmartCardHand, SmartCardPicture } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

interface SorewardsCardBannerProps {
  onClick: () => void;
  /** The press before is still being answered. */
  loading?: boolean;
  className?: string;
}

/** Leads to the employee's payment card. */
export const SorewardsCardBanner = ({
  onClick,
  loading = false,
  className,
}: SorewardsCardBannerProps) => {
  const { t } = useTranslation("sorewards", { keyPrefix: "cardBanner" });
  return (
    <button
      type="button"
      aria-busy={loading || undefined}
      onClick={onClick}
      className={cn(
        "relative flex w-full items-center justify-between gap-6 overflow-hidden rounded-xl bg-primary-lightest px-5 py-4 text-center transition-[filter] hover:brightness-97 max-md:min-h-30.5 lg:h-30 lg:px-8 lg:text-left",
        loading && "cursor-progress opacity-70",
        className,
      )}
    >
      <span className="flex flex-1 flex-col gap-0.5">
        <Text as="span" type="heading-3" className="text-primary-dark">
          {t("title")}
        </Text>
        <Text as="span">{t("subtitle")}</Text>
        <Text as="span" type="caption" italic className="text-neutral-dark">
          {t("disclaimer")}
        </Text>
      </span>
      <span className="relative hidden shrink-0 self-end pt-4 lg:block">
        <img src={SmartCardPicture} alt="" width={217} height={104} className="translate-y-3" />
        <img src={SmartCardHand} alt="hand" className="absolute -bottom-4 -left-10 h-20" />
      </span>
    </button>
  );
};
