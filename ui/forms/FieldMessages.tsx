import { useState, type ReactNode } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { Text } from "../text/Text";
import type { ErrorLine } from "./fieldErrorLines";

interface FieldMessagesProps {
  id: string;
  note?: ReactNode;
  lines: ErrorLine[];
  /** What is wrong is read out. */
  isJustLeft: boolean;
  /** What was read out before is wrong anew if it is there afterwards. */
  isSubmitting: boolean;
}

const isIn = (lines: ErrorLine[], { key }: ErrorLine) => lines.some((line) => line.key === key);
// A rule may say something else by now.
const textOf = ({ key, message }: ErrorLine) => `${key} ${message}`;

/** The help text and the errors under a field; errors that come or go later are animated. */
export const FieldMessages = ({
  id,
  note,
  lines,
  isJustLeft,
  isSubmitting,
}: FieldMessagesProps) => {
  const [first] = useState(lines);
  const [known, setKnown] = useState(lines);
  const [leaving, setLeaving] = useState<ErrorLine[]>([]);
  const [alerts, setAlerts] = useState<string[]>([]);

  if (lines.length !== known.length || !lines.every((line) => isIn(known, line))) {
    const gone = known.filter((line) => !isIn(lines, line));
    setKnown(lines);
    setLeaving([...leaving.filter((line) => !isIn([...lines, ...gone], line)), ...gone]);
  }

  const texts = lines.map(textOf);
  const nowAlerts = isJustLeft
    ? texts
    : alerts.filter((text) => !isSubmitting && texts.includes(text));
  if (nowAlerts.join() !== alerts.join()) setAlerts(nowAlerts);

  return (
    <div id={id} className="mt-1.5 flex flex-col gap-1">
      {note && (
        <Text type="note" as="div" className="flex items-start gap-1.5 text-neutral-medium">
          <KitIcon name="InfoCircleOutline" size={16} className="mt-px shrink-0" />
          <div className="min-w-0">{note}</div>
        </Text>
      )}
      {lines.map((line) => {
        const isAlert = alerts.includes(textOf(line));
        return (
          <div
            key={line.key}
            className={cn("field-line", !isIn(first, line) && "field-line--coming")}
          >
            {/* Drawn anew: a text that is there already and becomes an alert isn't read out. */}
            <Text
              key={String(isAlert)}
              role={isAlert ? "alert" : undefined}
              type="caption"
              className="text-error"
            >
              {line.message}
            </Text>
          </div>
        );
      })}
      {leaving.map((line) => (
        <div
          key={`${line.key} leaving`}
          aria-hidden
          className="field-line field-line--leaving"
          onAnimationEnd={() => setLeaving((now) => now.filter(({ key }) => key !== line.key))}
        >
          <Text type="caption" className="text-error">
            {line.message}
          </Text>
        </div>
      ))}
    </div>
  );
};
