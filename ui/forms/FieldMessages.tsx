import { useState, type ReactNode } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { Text } from "../text/Text";
import type { ErrorLine } from "./fieldErrorLines";

interface FieldMessagesProps {
  id: string;
  note?: ReactNode;
  lines: ErrorLine[];
}

const isIn = (lines: ErrorLine[], { key }: ErrorLine) => lines.some((line) => line.key === key);

/** The help text and the errors under a field; errors that come or go later are animated. */
export const FieldMessages = ({ id, note, lines }: FieldMessagesProps) => {
  const [first] = useState(lines);
  const [known, setKnown] = useState(lines);
  const [leaving, setLeaving] = useState<ErrorLine[]>([]);

  if (lines.length !== known.length || !lines.every((line) => isIn(known, line))) {
    const gone = known.filter((line) => !isIn(lines, line));
    setKnown(lines);
    setLeaving([...leaving.filter((line) => !isIn([...lines, ...gone], line)), ...gone]);
  }

  return (
    <div id={id} className="mt-1.5 flex flex-col gap-1">
      {note && (
        <Text type="note" as="div" className="flex items-start gap-1.5 text-neutral-medium">
          <KitIcon name="InfoCircleOutline" size={16} className="mt-px shrink-0" />
          <div className="min-w-0">{note}</div>
        </Text>
      )}
      {lines.map((line) => (
        <div
          key={line.key}
          className={cn("field-line", !isIn(first, line) && "field-line--coming")}
        >
          <Text type="caption" className="text-error">
            {line.message}
          </Text>
        </div>
      ))}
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
