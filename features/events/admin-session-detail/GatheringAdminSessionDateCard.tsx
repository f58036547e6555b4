/*
 * Draws a time span as a card with a title, a picture, both dates and a progress bar. The current
 * time is measured against the span, and the result decides the look: faded picture with a check
 * mark once over, highlighted border while running, grey when disabled. A disabled card counts as
 * neither ended nor running, whatever its dates, yet its bar still gets the computed progress.
 */
import { useTranslation } from "react-i18next";
import { isSameDay } from "../../../core/dates/dates";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { progressBetween } from "./progressBetween";
import { isOver } from "./sessionActions";

interface GatheringAdminSessionDateCardProps {
  start: Date;
  end: Date;
  title: string;
  image: string;
  disabled: boolean;
}

/** A time from its start to its end, and how far it is. */
export const GatheringAdminSessionDateCard = ({
  start,
  end,
  title,
  image,
  disabled,
}: GatheringAdminSessionDateCardProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSessionDateCard",
  });
  const now = useNow();
  const hasEnded = !disabled && isOver(end, now);
  // isOver also looks at the real clock, while progressBetween knows only the last drawn `now`.
  // For a span from minute 0 to 10, with `now` drawn at 9 and the clock at 10, progressBetween
  // gives 90, so an ended span is set to 100 outright.
  const progress = hasEnded ? 100 : progressBetween(start, end, now);
  // Progress is in rounded whole percent: 0.4 becomes 0, so the highlight is not on yet.
  const isRunning = !disabled && progress > 0 && progress < 100;
  const isOneDay = isSameDay(start, end);

  return (
    <section
      className={cn(
        "flex min-w-0 items-center gap-4 rounded-xl border border-neutral-lighter p-4",
        isRunning && "border-primary ring-3 ring-primary-lightest",
        disabled && "bg-neutral-lightest",
      )}
    >
      <div className="relative size-14 shrink-0">
        <img
          src={image}
          alt=""
          className={cn("size-full", hasEnded && "opacity-25", disabled && "opacity-50")}
        />
        {hasEnded && (
          <KitIcon
            name="CheckCircleOutline"
            size={40}
            className="absolute inset-0 m-auto text-neutral-dark"
          />
        )}
      </div>
      <div className="flex min-w-0 flex-1 flex-col gap-1.5">
        <Text type="caption" bold as="h3" className="first-letter:uppercase">
          {title}
        </Text>
        <Text type="caption" className="flex flex-wrap items-center gap-x-1.5">
          <span>{t(isOneDay ? "startDate" : "fullDate", { date: start })}</span>
          <KitIcon name="ArrowRightOutline" size={14} className="text-neutral-medium" />
          <span>{t(isOneDay ? "hourOnly" : "fullDate", { date: end })}</span>
        </Text>
        <ProgressBar value={progress} isDisabled={disabled} />
      </div>
    </section>
  );
};
