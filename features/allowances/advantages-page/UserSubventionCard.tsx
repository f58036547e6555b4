import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { ReimbursementsLeftChip } from "../allowance-detail/ReimbursementsLeftChip";
import type { SubventionCard } from "./subventionCard";
import { SubventionCardHeadline } from "./SubventionCardHeadline";
import { SubventionCardTerms } from "./SubventionCardTerms";
import { useUserSubventionCardDisplay } from "./useUserSubventionCardDisplay";

interface UserSubventionCardProps {
  subvention: SubventionCard;
  /** The small form, which is itself one link to the allowance. */
  isMobileDisplay?: boolean;
  className?: string;
}

/** One allowance of the employee, with what is left of it. */
export const UserSubventionCard = ({
  subvention,
  isMobileDisplay = false,
  className,
}: UserSubventionCardProps) => {
  const { t } = useTranslation("subvention", { keyPrefix: "components.userSubventionCard" });
  const { track } = useTracking();
  const display = useUserSubventionCardDisplay(subvention);
  const { isActive, consumption } = display;
  const { id, name, type, endsAt, remainingReimbursementRequests: requestsLeft } = subvention;

  const ground = isActive ? "bg-primary-lightest" : "bg-neutral-lightest";
  const picture = (
    <img
      src={display.iconUrl}
      alt="icon"
      className={cn(
        "shrink-0 object-contain",
        isMobileDisplay ? "size-14" : "size-24",
        !isActive && "opacity-70 grayscale",
      )}
    />
  );
  const headline = (
    <SubventionCardHeadline subvention={subvention} display={display} isShort={isMobileDisplay} />
  );
  const bar = (
    <ProgressBar
      value={100 - Math.trunc(consumption * 100)}
      isDisabled={!isActive}
      className="w-full bg-white"
    />
  );
  const terms = <SubventionCardTerms subvention={subvention} display={display} />;
  const headlineColor = isActive ? "text-primary-dark" : "text-neutral-dark";

  if (isMobileDisplay)
    return (
      <div
        className={cn(
          "flex h-38.5 w-60 flex-col justify-between rounded-xl p-3.5",
          ground,
          className,
        )}
      >
        <div className="flex items-center gap-3">
          {picture}
          <Text type="heading-4" as="p" bold className={cn("min-w-0 tabular-nums", headlineColor)}>
            {headline}
          </Text>
        </div>
        {bar}
        <div>
          <Text semibold className="truncate" title={name}>
            {name}
          </Text>
          <Text type="note" className="truncate text-neutral-dark empty:hidden">
            {terms}
          </Text>
        </div>
      </div>
    );

  return (
    <article
      className={cn(
        "flex h-full w-114 flex-col overflow-hidden rounded-xl border border-neutral-lighter bg-white transition-shadow hover:shadow-md",
        className,
      )}
    >
      <div className={cn("flex min-h-40 items-center gap-5 px-6 py-5", ground)}>
        {picture}
        <div className="min-w-0 flex-1">
          <Text type="heading-2" as="p" className={cn("mb-3 tabular-nums", headlineColor)}>
            {headline}
          </Text>
          {bar}
          <Text type="caption" className="mt-2 text-neutral-dark empty:hidden">
            {terms}
          </Text>
          {typeof requestsLeft === "number" && <ReimbursementsLeftChip count={requestsLeft} />}
        </div>
      </div>
      <div className="flex flex-1 flex-col gap-1 px-6 pt-4 pb-6">
        <Tag
          color={isActive ? "primary" : "neutral"}
          iconLeft={type === "FUND" ? "GiftOutline" : "LabelOutline"}
          className="self-start"
        >
          {t(type === "FUND" ? "type.fund" : "type.discount")}
        </Tag>
        <Text type="heading-3" className="mt-1 truncate" title={name}>
          {name}
        </Text>
        {endsAt && (
          <Text type="caption" className="text-neutral-medium">
            {t(isActive ? "endsAt" : "endedAt", { date: endsAt })}
          </Text>
        )}
        <div className="mt-auto flex flex-col gap-2 pt-4">
          <ButtonLink
            to="/advantages"
            search={{ subventionId: id, drawerName: "detail" }}
            resetScroll={false}
            onClick={() =>
              track("u_benefits_knowmore-button_click", { benefit_id: id, benefit_name: name })
            }
            fluid
            variant="stroke"
            iconLeft="EyeOnOutline"
          >
            {t("buttons.detail")}
          </ButtonLink>
          {(display.showsCatalog || display.showsReimbursement) && (
            <div className="grid auto-cols-fr grid-flow-col gap-2">
              {display.showsCatalog && (
                <ButtonLink to="/catalog" search={{ sub: [id] }} iconLeft="SearchOutline">
                  {t("buttons.catalog")}
                </ButtonLink>
              )}
              {display.showsReimbursement && (
                <ButtonLink
                  to="/advantages"
                  search={{ subventionId: id, drawerName: "reimbursementFunnel" }}
                  resetScroll={false}
                  iconLeft="SearchOutline"
                >
                  {t("buttons.reimbursement")}
                </ButtonLink>
              )}
            </div>
          )}
        </div>
      </div>
    </article>
  );
};
