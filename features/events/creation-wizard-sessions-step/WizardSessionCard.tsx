/*
 * Draws one session as a card: its name, ticket limit and facts, then the error texts and the list
 * of its prices. Handlers for the whole session are gathered in the rest props and passed on to
 * WizardSessionMenu, while the handlers for a price are tied to its position and given to the
 * price's own card. The card keeps no state, so a change shows once the parent passes a new
 * session.
 */
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { GatheringSessionsFormCard } from "../session-form-screen/GatheringSessionsFormCard";
import { SessionFacts } from "../session-form-screen/SessionFacts";
import { WizardSessionMenu, type SessionActions } from "./WizardSessionMenu";

interface WizardSessionCardProps extends SessionActions {
  session: GatheringSessionFormValues;
  /** What has become wrong since the session was saved. */
  errors?: string[];
  /**
   * The index is the position in session.prices, so it only holds for the session that was
   * rendered with it.
   */
  onUpdatePriceClick?: (index: number) => void;
  onRemovePriceClick?: (index: number) => void;
  onDuplicatePriceClick?: (index: number) => void;
}

/** A session that isn't stored yet, with its tickets. */
export const WizardSessionCard = ({
  session,
  errors = [],
  onUpdatePriceClick,
  onRemovePriceClick,
  onDuplicatePriceClick,
  ...actions
}: WizardSessionCardProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringSessionsFormCard" });
  const { prices } = session;
  // Without an action this gives undefined rather than an empty function, so the price card can
  // tell that there is nothing to offer. With an action and index 1 it gives a function that calls
  // action(1).
  const bind = (action: ((index: number) => void) | undefined, index: number) =>
    action && (() => action(index));

  // The negative tabIndex lets code focus the article without making it a tab stop. The error
  // texts serve as keys below, so they must differ from each other.
  return (
    <article
      id={session.id}
      tabIndex={-1}
      className="scroll-my-28 flex flex-col gap-3 rounded-lg border border-neutral-lighter p-4"
    >
      <div className="flex items-start justify-between gap-3">
        <div className="flex min-w-0 flex-wrap items-center gap-x-3 gap-y-1">
          <Text type="heading-4" as="h3" className="truncate">
            {session.name}
          </Text>
          {typeof session.maxTicketCount === "number" && (
            <Tag iconLeft="TicketOutline">
              {t("maxTicketCount", { value: session.maxTicketCount })}
            </Tag>
          )}
        </div>
        <WizardSessionMenu {...actions} />
      </div>
      <SessionFacts session={session} />
      {errors.map((error) => (
        <Text key={error} type="caption" className="text-error">
          {error}
        </Text>
      ))}
      {prices.length > 0 && (
        <ul className="divide-y divide-neutral-lighter rounded-md border border-neutral-lighter">
          {prices.map((price, i) => (
            <li key={price.id ?? i} className="px-3 py-2">
              <GatheringSessionsFormCard
                price={price}
                variant="default"
                onEdit={bind(onUpdatePriceClick, i)}
                onDuplicate={bind(onDuplicatePriceClick, i)}
                onRemove={bind(onRemovePriceClick, i)}
              />
            </li>
          ))}
        </ul>
      )}
    </article>
  );
};
