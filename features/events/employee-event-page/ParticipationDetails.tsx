/*
 * Lists the places a person holds, session by session, in a panel that a button below it opens and
 * closes. Each session's tickets are grouped by placesByPrice, and a click on a session's name
 * reports its id to the parent. Whether the panel is open is known only here.
 */
import { useId, useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { placesByPrice, type HeldSession } from "./participation";

interface ParticipationDetailsProps {
  /**
   * HeldSession has no name, so it is asked for on top.
   */
  sessions: readonly (HeldSession & { name: string })[];
  onSessionClicked: (sessionId: string) => void;
}

/** Which places the person holds in which session. */
export const ParticipationDetails = ({ sessions, onSessionClicked }: ParticipationDetailsProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUserActiveParticipation",
  });
  const formatMoney = useFormatMoney();
  // Ties the button to its panel through aria-controls, and stays unique if the component is
  // rendered twice.
  const panelId = useId();
  const [isOpen, setIsOpen] = useState(false);
  // The list stays in the document while closed so that the grid row can animate between 0fr and
  // 1fr; the list's hidden overflow clips it on the way. Being inert keeps the buttons in the
  // closed panel out of the tab order. Two adult tickets and a child's read as "2x Adult" and "1x
  // Child", each with its price.
  return (
    <div className="border-t border-primary-lighter">
      <div
        id={panelId}
        inert={!isOpen}
        className={cn(
          "grid transition-[grid-template-rows,opacity] duration-150 ease-in-out",
          isOpen ? "grid-rows-[1fr]" : "grid-rows-[0fr] opacity-0",
        )}
      >
        <ul className="flex flex-col gap-3 overflow-hidden px-4 md:px-6">
          {sessions.map((session) => (
            <li key={session.id} className="flex flex-col items-start first:pt-4">
              <button
                type="button"
                onClick={() => onSessionClicked(session.id)}
                className="min-h-6 text-left font-semibold underline underline-offset-2 wrap-anywhere"
              >
                {session.name}
              </button>
              <span>
                {placesByPrice(session).map(({ priceId, count, price }, index) => (
                  <span key={priceId}>
                    {index > 0 && ", "}
                    <strong>
                      {count}x {price?.name ?? "?"}
                    </strong>{" "}
                    ({price?.price ? formatMoney(price.price) : t("free")})
                  </span>
                ))}
              </span>
            </li>
          ))}
        </ul>
      </div>
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={panelId}
        onClick={() => setIsOpen(!isOpen)}
        className="flex min-h-11 w-full items-center justify-center gap-2 text-caption font-semibold text-primary-dark focus-visible:-outline-offset-2"
      >
        {t(isOpen ? "detailOpened" : "detailClosed")}
        <KitIcon name={isOpen ? "ChevronUpOutline" : "ChevronDownOutline"} />
      </button>
    </div>
  );
};
