import { startTransition, Suspense, useImperativeHandle, useRef, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { patientLazy } from "../../../core/timing/patientLazy";
import { ToggleGroup } from "../../../ui/controls/ToggleGroup";
import { Drawer } from "../../../ui/overlays/Drawer";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { GatheringEventIdViewGatheringFragment } from "../employee-event-page/EmployeeEventPage.generated";
import { GatheringUserSessionBlock } from "../session-registration-block/GatheringUserSessionBlock";
import { SessionList, type SessionListHandle } from "./SessionList";
import {
  calendarItems,
  firstMonth,
  firstViewMode,
  orderSessions,
  sessionsOn,
} from "./sessionOrder";

const MonthCalendar = patientLazy(async () => ({
  default: (await import("../../../ui/forms/inputs/dates/MonthCalendar")).MonthCalendar,
}));

export interface SessionBlockListHandle {
  /** Brings a session into view. */
  sessionActionTrigger: (sessionId: string) => void;
}

interface GatheringUserSessionBlockListProps {
  gathering: GatheringEventIdViewGatheringFragment;
  ref?: Ref<SessionBlockListHandle>;
}

/** The sessions of an event, one under the other or by month. */
export const GatheringUserSessionBlockList = ({
  gathering,
  ref,
}: GatheringUserSessionBlockListProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUserSessionBlockList",
  });
  const now = useNow();
  const sessions = orderSessions(gathering.sessions, now);
  const [mode, setMode] = useState(() => firstViewMode(sessions));
  const [month] = useState(() => firstMonth(sessions, now));
  // The day stays while its drawer slides away.
  const [day, setDay] = useState<Date>();
  const [isDayOpen, setIsDayOpen] = useState(false);
  const list = useRef<SessionListHandle>(null);
  const ofDay = day ? sessionsOn(sessions, day) : [];
  const joined = new Set(
    sessions.filter(({ viewerTicketCount }) => viewerTicketCount > 0).map(({ id }) => id),
  );
  const { maxSessionPerUserCount, status } = gathering;
  const openDay = (chosen: Date | undefined) => {
    if (!chosen || sessionsOn(sessions, chosen).length === 0) return;
    setDay(chosen);
    setIsDayOpen(true);
  };

  useImperativeHandle(ref, () => ({
    sessionActionTrigger: (sessionId) => {
      if (mode === "calendar") openDay(sessions.find(({ id }) => id === sessionId)?.sessionStart);
      else list.current?.scrollTo(sessionId);
    },
  }));

  const block = (session: (typeof sessions)[number]) => (
    <GatheringUserSessionBlock
      session={session}
      gathering={gathering}
      viewerSessionParticipation={joined}
    />
  );
  const modeSwitch = (
    <ToggleGroup
      aria-label={t("title")}
      options={[
        { value: "list", label: t("listView") },
        { value: "calendar", label: t("calendarView") },
      ]}
      value={mode}
      // The switch answers at once, however many sessions there are to draw.
      onChange={(next) => startTransition(() => setMode(next === "calendar" ? "calendar" : "list"))}
    />
  );

  return (
    <section className="flex min-w-0 flex-col gap-4">
      <div className="flex flex-col gap-1">
        <Text type="heading-3" as="h2">
          {t("title")}
        </Text>
        {maxSessionPerUserCount !== null && status !== "CANCELLED" && (
          <Text className="text-neutral-dark">
            <Translation
              i18nKey="gathering:components.gatheringUserSessionBlockList.warning"
              count={maxSessionPerUserCount}
              components={{ 1: <strong /> }}
            />
          </Text>
        )}
      </div>
      {mode === "list" ? (
        <>
          <div>{modeSwitch}</div>
          <SessionList ref={list} sessions={sessions} renderSession={block} />
        </>
      ) : (
        <Suspense fallback={<Skeleton className="h-96 w-full rounded-xl" />}>
          <MonthCalendar
            items={calendarItems(sessions, now)}
            initialMonth={month}
            header={modeSwitch}
            todayLabel={t("today")}
            onDayClick={openDay}
          />
        </Suspense>
      )}
      <Drawer
        isOpen={isDayOpen}
        onCloseModal={() => setIsDayOpen(false)}
        closesOnBack
        className="p-4 md:w-[min(894px,90vw)] md:p-8"
      >
        <OverlayTitle className="pr-12">{t("sessionsOfDay", { date: day })}</OverlayTitle>
        <Text className="sr-only">{t("sessionsOfDayDescription")}</Text>
        <ul className="mt-6 flex flex-col gap-4">
          {ofDay.map((session) => (
            <li key={session.id}>{block(session)}</li>
          ))}
        </ul>
      </Drawer>
    </section>
  );
};
