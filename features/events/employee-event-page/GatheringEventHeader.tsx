/*
 * Draws the top of the event page: the cover, the name, the number of people and the number of
 * sessions. The figures come from the gathering, but the wording also depends on the clock, since
 * the maximum is named only while registrations are open.
 */
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { pageSides } from "../../../frame/layout/pageSides";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Text } from "../../../ui/text/Text";
import { eventCapacity } from "../event-records/eventCapacity";
import type { GatheringEventHeaderFragment } from "./EmployeeEventPage.generated";

interface GatheringEventHeaderProps {
  gathering: GatheringEventHeaderFragment;
  className?: string;
}

/** The event's cover with its name, and how many people and sessions there are. */
export const GatheringEventHeader = ({ gathering, className }: GatheringEventHeaderProps) => {
  const now = useNow();
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringEventHeader" });
  // The ticket count is renamed because i18next picks the plural form by an option called count.
  const { name, coverURL, sessions, sessionsInfo, currentTicketCount: count } = gathering;
  const max = eventCapacity(gathering);
  const end = sessionsInfo.maxRegistrationEnd;
  // Without an end the event counts as open; at the exact end it is closed. With 12 places taken
  // of 30, the header names both numbers before the end and only the 12 from then on. A maximum of
  // 0 or none also leads to the shorter text.
  const isOpen = !end || now < end;
  // Cancelled sessions are left out: four sessions with one cancelled give 3.
  const active = sessions.filter(({ cancelledAt }) => !cancelledAt).length;

  // The dark background carries the white words when there is no cover.
  return (
    <header
      className={cn("relative h-64 overflow-hidden bg-neutral-dark text-white md:h-80", className)}
    >
      {coverURL && (
        <img src={coverURL} alt="" className="absolute inset-0 size-full object-cover" />
      )}
      <ButtonLink
        to="/gathering"
        size="small"
        variant="plain"
        color="inverse"
        iconOnly="ChevronLeftOutline"
        aria-label={t("back")}
        className="absolute! top-4 left-4 md:hidden"
      />
      {/* Clear of the page that stands over the lower edge. */}
      <WordsOnPicture as="div" className="px-0 pb-12">
        <div className={pageSides}>
          <Text type="heading-1" as="h1" className="text-balance">
            {name}
          </Text>
          <div className="mt-2 flex flex-wrap gap-x-5 gap-y-1 text-caption font-semibold">
            <span className="flex items-center gap-2">
              <KitIcon name="UsersOutline" />
              {isOpen && max
                ? t("participationWithMax", { count, max })
                : t("participationNoMax", { count })}
            </span>
            <span className="flex items-center gap-2">
              <KitIcon name="CalendarV2Outline" />
              {t("session", { count: active })}
            </span>
          </div>
        </div>
      </WordsOnPicture>
    </header>
  );
};
