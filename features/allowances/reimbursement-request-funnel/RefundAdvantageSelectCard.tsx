/*
 * Draws one allowance as a card that is a radio button as a whole. The parent holds the choice:
 * checked comes in, onSelect goes out. What is left and whether a request may be made come from
 * the helpers in refundAmounts; a card that isn't open is greyed and its input disabled, yet its
 * facts stay readable.
 */
import { isSubventionFund } from "../../../core/pricing/typeguards";
import { Link } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { diffInDays } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { RadioInput } from "../../../ui/forms/inputs/RadioInput";
import { Text } from "../../../ui/text/Text";
import { ReimbursementsLeftChip } from "../allowance-detail/ReimbursementsLeftChip";
import { subventionIconUrl } from "../allowance-detail/subventionIconUrl";
import { isExhausted, mayRequest, remainingAmount } from "./refundAmounts";
import type { FunnelAdvantageFragment } from "./ReimbursementRequestFunnel.generated";

interface RefundAdvantageSelectCardProps {
  advantage: FunnelAdvantageFragment;
  checked: boolean;
  onSelect: () => void;
}

/**
 * Only a line for the eye, so hidden from screen readers.
 */
const Rule = () => <span aria-hidden className="h-3 w-px bg-neutral-light" />;

export const RefundAdvantageSelectCard = ({
  advantage,
  checked,
  onSelect,
}: RefundAdvantageSelectCardProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundAdvantageSelectCard" });
  const formatMoney = useFormatMoney();
  // requestsLeft may be no number at all; the chip then stays away, while 0 still shows it.
  const { node, amountTotal, remainingReimbursementRequests: requestsLeft } = advantage;
  // Taken once per card, so the days left don't shift between renders.
  const [now] = useState(() => new Date());
  const isOpen = mayRequest(advantage);
  // An end that has passed shows as 0 days, not as a negative number; a missing one counts as 1970
  // and so as 0 too.
  const daysLeft = Math.max(diffInDays(node.endsAt ?? 0, now), 0);
  // Both ids are built on the allowance's, which keeps them apart from those of other cards; the
  // radio input takes its name from the one and its description from the other.
  const nameId = `${node.id}-name`;
  const factsId = `${node.id}-facts`;

  // The card is the frame in which the radio input is stretched, so the wrapper around that input
  // is made static; the link has a z-index to stay clickable above it.
  return (
    <div
      className={cn(
        "relative flex items-center gap-3 rounded-xl border p-4 transition-colors",
        checked ? "border-primary-dark bg-primary-lightest" : "border-neutral-light",
        isOpen ? "hover:border-primary-dark" : "bg-neutral-lightest text-neutral-medium",
      )}
    >
      <img
        src={subventionIconUrl(node)}
        alt="icon"
        className={cn("size-8 shrink-0 object-contain md:size-10", !isOpen && "grayscale")}
      />
      <div className="min-w-0 flex-1">
        <Text type="heading-4" as="p" bold id={nameId} className="wrap-anywhere">
          {node.name}
        </Text>
        <div className="mt-0.5 flex flex-wrap items-center gap-x-2 text-note">
          <span id={factsId} className="flex flex-wrap items-center gap-x-2">
            {isExhausted(advantage) ? (
              <span>{t("empty")}</span>
            ) : (
              isSubventionFund(node) && (
                <span>
                  <strong>{formatMoney(remainingAmount(advantage))}</strong>
                  <span className="text-neutral-medium"> / {formatMoney(amountTotal ?? 0)}</span>
                </span>
              )
            )}
            <Rule />
            <span>
              {daysLeft} {t("daysLeft", { count: daysLeft })}
            </span>
          </span>
          <span className="relative z-1 hidden items-center gap-2 md:flex">
            <Rule />
            <Link
              to="/advantages"
              search={{ subventionId: node.id, drawerName: "detail" }}
              className="underline underline-offset-2 hover:text-neutral-darkest"
            >
              {t("seeDetails")}
            </Link>
          </span>
        </div>
        {typeof requestsLeft === "number" && <ReimbursementsLeftChip count={requestsLeft} />}
      </div>
      {/* The button itself lies over the whole card, under the link. */}
      <span className="*:static [&_input]:size-full">
        <RadioInput
          id={node.id}
          name="subvention"
          value={node.id}
          checked={checked}
          disabled={!isOpen}
          onChange={onSelect}
          aria-labelledby={nameId}
          aria-describedby={factsId}
          className="relative top-0 block"
        />
      </span>
    </div>
  );
};
