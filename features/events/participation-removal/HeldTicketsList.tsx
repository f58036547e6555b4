import { Fragment, useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { heldPrices } from "./heldPrices";

interface HeldTicketsListProps {
  held: ReturnType<typeof heldPrices>;
  /** All tickets together. */
  count: number;
}

/** The tickets that are about to go, by session; the first lines until one asks for the rest. */
export const HeldTicketsList = ({ held, count }: HeldTicketsListProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminParticipationsTableActionsModal.modal.participations",
  });
  const formatMoney = useFormatMoney();
  const [isUnfolded, setIsUnfolded] = useState(false);
  const lineCount = held.flatMap(({ prices }) => prices).length;
  const hiddenCount = held.length > 0 ? lineCount - 1 : count;

  return (
    <div className="rounded-lg bg-neutral-lightest p-4">
      <div className={cn(!isUnfolded && "max-h-[2lh] overflow-hidden")}>
        {held.map(({ session, prices }, i) => (
          <Fragment key={session.id}>
            {i > 0 && <div aria-hidden>__</div>}
            <p className="font-semibold">{session.name}</p>
            <ul className="list-inside list-disc">
              {prices.map(({ id, name, price, count: tickets }) => (
                <li key={id}>
                  {tickets}x <span className="font-semibold">{name}</span> (
                  {price > 0 ? formatMoney(price) : t("free")})
                </li>
              ))}
            </ul>
          </Fragment>
        ))}
      </div>
      {hiddenCount > 0 && (
        <button
          type="button"
          aria-expanded={isUnfolded}
          className="mt-2 flex items-center gap-1 font-semibold text-primary-dark hover:underline"
          onClick={() => setIsUnfolded(!isUnfolded)}
        >
          {isUnfolded
            ? t("showLess")
            : `${t("showAll")} (+${hiddenCount} ${t("ticket", { count: hiddenCount })})`}
          <KitIcon name={isUnfolded ? "ChevronUpOutline" : "ChevronDownOutline"} />
        </button>
      )}
    </div>
  );
};
