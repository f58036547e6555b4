import { Collapsible } from "@base-ui/react/collapsible";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { placesByPrice, type HeldSession } from "./participation";
import "../../../ui/collapsibles/foldableBox.css";

interface ParticipationDetailsProps {
  sessions: readonly (HeldSession & { name: string })[];
  onSessionClicked: (sessionId: string) => void;
}

/** Which places the person holds in which session. */
export const ParticipationDetails = ({ sessions, onSessionClicked }: ParticipationDetailsProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUserActiveParticipation",
  });
  const formatMoney = useFormatMoney();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Collapsible.Root
      open={isOpen}
      onOpenChange={setIsOpen}
      className="border-t border-primary-lighter"
    >
      <Collapsible.Panel className="fold-panel overflow-hidden opacity-100 transition-[height,opacity] duration-150! data-ending-style:opacity-0 data-starting-style:opacity-0">
        <ul className="flex flex-col gap-3 px-4 pt-4 md:px-6">
          {sessions.map((session) => (
            <li key={session.id} className="flex flex-col items-start">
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
      </Collapsible.Panel>
      <Collapsible.Trigger className="flex min-h-11 w-full items-center justify-center gap-2 text-caption font-semibold text-primary-dark">
        {t(isOpen ? "detailOpened" : "detailClosed")}
        <KitIcon name={isOpen ? "ChevronUpOutline" : "ChevronDownOutline"} />
      </Collapsible.Trigger>
    </Collapsible.Root>
  );
};
