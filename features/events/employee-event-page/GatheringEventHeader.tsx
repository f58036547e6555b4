import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { KitIcon } from "../../../ui/icons/KitIcon";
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
  const { name, coverURL, sessions, sessionsInfo, currentTicketCount: count } = gathering;
  const max = eventCapacity(gathering);
  const end = sessionsInfo.maxRegistrationEnd;
  const isOpen = !end || now < end;
  const active = sessions.filter(({ cancelledAt }) => !cancelledAt).length;

  return (
    <header
      className={cn(
        "relative flex h-80 flex-col items-center justify-center gap-4 bg-neutral-dark px-6 pb-10 text-center text-white",
        className,
      )}
    >
      {coverURL && (
        <img src={coverURL} alt="" className="absolute inset-0 size-full object-cover" />
      )}
      <div className="absolute inset-0 bg-[#000]/50" />
      <ButtonLink
        to="/gathering"
        size="small"
        variant="plain"
        color="inverse"
        iconOnly="ChevronLeftOutline"
        aria-label={t("back")}
        className="absolute! top-4 left-4 md:hidden"
      />
      <Text type="heading-1" as="h1" className="relative max-w-3xl text-balance wrap-anywhere">
        {name}
      </Text>
      <div className="relative flex flex-wrap justify-center gap-x-5 gap-y-1 rounded-2xl bg-neutral-darkest/80 px-5 py-2 text-caption font-semibold">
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
    </header>
  );
};
