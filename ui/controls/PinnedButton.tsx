import { useState, type MouseEventHandler } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { Text } from "../text/Text";

interface PinnedButtonProps {
  /** Whether the item is on the company's front page. */
  pinned: boolean;
  /** Only the star shows on phones, for lines that hold more. */
  compact?: boolean;
  onClick: MouseEventHandler<HTMLButtonElement>;
}

export const PinnedButton = ({ pinned, compact = false, onClick }: PinnedButtonProps) => {
  const { t } = useTranslation("translation");
  const [hovered, setHovered] = useState(false);
  const lit = pinned || hovered;
  return (
    <button
      type="button"
      aria-pressed={pinned}
      onClick={onClick}
      // A finger doesn't hover: its star must show the real state after the tap.
      onPointerEnter={(event) => setHovered(event.pointerType === "mouse")}
      onPointerLeave={() => setHovered(false)}
      className={cn(
        "inline-flex items-center gap-1 transition-transform active:scale-95",
        compact && "max-md:size-9 max-md:justify-center",
      )}
    >
      <KitIcon
        name={lit ? "StarsSolid" : "StarsOutline"}
        size={24}
        className={lit ? "text-yellow" : "text-neutral-medium"}
      />
      {/* The star's yellow can't be read as text: the label takes its dark shade. */}
      <Text
        type="note"
        as="span"
        semibold
        className={cn(
          "whitespace-nowrap",
          lit ? "text-warning" : "text-neutral-medium",
          compact && "max-md:sr-only",
        )}
      >
        {t("atoms.PinnedButton.label", "A LA UNE")}
      </Text>
    </button>
  );
};
