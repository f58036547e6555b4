/*
 * Floats the playground's controls over the page. It starts as a small button and unfolds into a
 * panel with the two actions, both of which are left to the parent. Only the folded state is kept
 * here.
 */
import { useState } from "react";
import { Button } from "../../../ui/controls/Button";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { Text } from "../../../ui/text/Text";

interface DevPlaygroundPanelProps {
  onOpenPlayground: () => void;
  /**
   * Throws the edit away, so the loaded groups are shown again.
   */
  onClearPlayground: () => void;
}

/**
 * Shared by the button and the panel, so that both sit in the same corner when one takes the place
 * of the other.
 */
const place = "fixed top-24 right-2 z-40";
const title = "Orders test Playground";

export const DevPlaygroundPanel = ({
  onOpenPlayground,
  onClearPlayground,
}: DevPlaygroundPanelProps) => {
  // Opening the editor or clearing doesn't fold the panel; only its collapse button does.
  const [isExpanded, setIsExpanded] = useState(false);
  if (!isExpanded)
    return (
      <div className={place}>
        <Tooltip label={title}>
          <Button
            size="small"
            variant="stroke"
            color="danger"
            iconOnly="ChevronLeftOutline"
            aria-label={title}
            onClick={() => setIsExpanded(true)}
          />
        </Tooltip>
      </div>
    );
  return (
    <section
      aria-label={title}
      className={`${place} flex w-64 flex-col gap-3 rounded-xl bg-white p-4 shadow-lg`}
    >
      <div className="flex items-center justify-between">
        <Text type="heading-4" as="h2" className="text-error">
          Playground
        </Text>
        <Button
          size="small"
          variant="ghost"
          color="danger"
          iconOnly="ChevronDownOutline"
          aria-label="Collapse"
          onClick={() => setIsExpanded(false)}
        />
      </div>
      <Text type="caption">You are currently in development mode</Text>
      <Button size="small" onClick={onOpenPlayground}>
        Playground
      </Button>
      <Button size="small" variant="stroke" onClick={onClearPlayground}>
        Clear Playground
      </Button>
    </section>
  );
};
