/*
 * Shows a list's title and, if onAdd is given, a button to add a record: with its text on wide
 * screens, as an icon alone on narrow ones. The button is disabled while isAdding holds and gets
 * the focus back when that ends.
 */
import { useEffect, useRef } from "react";
import { Button } from "../../../ui/controls/Button";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Text } from "../../../ui/text/Text";

interface RecordListHeaderProps {
  title: string;
  addText: string;
  /** Why none can be added while one is being written. */
  addingText: string;
  isAdding: boolean;
  /** Without it nothing can be added. */
  onAdd?: (() => void) | undefined;
}

export const RecordListHeader = ({
  title,
  addText,
  addingText,
  isAdding,
  onAdd,
}: RecordListHeaderProps) => {
  const isWide = useMediaWidth("tablet");
  const button = useRef<HTMLButtonElement>(null);
  // Remembers isAdding from the effect's last run, so that only the step from true to false moves
  // the focus. A first render with false leaves the focus alone.
  const wasAdding = useRef(isAdding);
  // The form took the focus, and goes with it.
  useEffect(() => {
    // Effects run after the commit, so the button is enabled again by now; a disabled one couldn't
    // take the focus.
    if (wasAdding.current && !isAdding) button.current?.focus();
    wasAdding.current = isAdding;
  }, [isAdding]);

  return (
    <div className="flex items-center justify-between gap-4">
      <Text type="heading-3" as="h2">
        {title}
      </Text>
      {onAdd &&
        (isWide ? (
          <Tooltip label={addingText} placement="left" disabled={!isAdding}>
            <Button ref={button} iconLeft="PlusOutline" disabled={isAdding} onClick={onAdd}>
              {addText}
            </Button>
          </Tooltip>
        ) : (
          <Button
            ref={button}
            size="small"
            iconOnly="PlusOutline"
            aria-label={addText}
            disabled={isAdding}
            onClick={onAdd}
          />
        ))}
    </div>
  );
};
