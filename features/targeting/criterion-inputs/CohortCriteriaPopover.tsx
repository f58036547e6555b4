import { useRef, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { ZodMiniType } from "zod/mini";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { FittingText } from "./FittingText";
import { isValid } from "./ruleErrors";

export interface CohortCriteriaPopoverProps {
  label: string;
  description?: string | null | undefined;
  /** In place of a description that is too long for its line. */
  descriptionFallback?: string;
  isFilled: boolean;
  /** Decides alone when it is given; otherwise the rule does. */
  isErrored?: boolean | undefined;
  validationSchema?: ZodMiniType;
  value?: unknown;
  disabled?: boolean | undefined;
  /** What the card opens; a function gets the way to close it. */
  children: ReactNode | ((onOpenChange: (open: boolean) => void) => ReactNode);
  className?: string;
  popOverClassName?: string;
}

const look = (isErrored: boolean, isActive: boolean) => {
  if (isErrored) return "border-error bg-error-lighter";
  return isActive
    ? "border-primary-dark bg-white"
    : "border-neutral-light bg-white hover:border-neutral-medium";
};

/** A criterion as a card that says what was chosen and opens its editor. */
export const CohortCriteriaPopover = ({
  label,
  description,
  descriptionFallback,
  isFilled,
  validationSchema,
  value,
  isErrored = validationSchema ? !isValid(validationSchema, value) : false,
  disabled = false,
  children,
  className,
  popOverClassName,
}: CohortCriteriaPopoverProps) => {
  const { t } = useTranslation("cohort");
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);
  const popup = useRef<HTMLDivElement>(null);
  return (
    <Popover open={isOpen} onOpenChange={setIsOpen}>
      <PopoverTrigger
        disabled={disabled}
        data-wrong={isErrored || undefined}
        className={cn(
          "flex min-h-14 w-full min-w-0 items-center gap-2 rounded-lg border px-3.5 py-2 @md:min-h-16 text-left transition",
          look(isErrored, !disabled && (isFilled || isOpen)),
          disabled && "pointer-events-none text-neutral-medium",
          className,
        )}
      >
        <span className="min-w-0 flex-1">
          <span className="block truncate text-body font-semibold">{label}</span>
          {description && (
            <span
              className={cn("block text-caption", disabled ? undefined : "text-neutral-medium")}
            >
              <FittingText text={description} fallback={descriptionFallback} />
            </span>
          )}
        </span>
        {isErrored && (
          <KitIcon
            name="WarningTriangleOutline"
            label={t("components.cohortCriteriaPopover.invalid")}
            className="shrink-0 text-error"
          />
        )}
        <KitIcon
          name="ChevronDownOutline"
          className={cn("shrink-0 transition-transform", isOpen && "rotate-180")}
        />
      </PopoverTrigger>
      <PopoverContent
        ref={popup}
        // What is wrong stands there as it was typed when the card is opened again.
        keepMounted={isErrored && wasOpened}
        align="start"
        aria-label={label}
        className={cn("w-(--anchor-width) min-w-80 p-0", popOverClassName)}
        // The first control, not "Reset"; on phones nothing, for the keyboard would cover the half.
        initialFocus={(openedBy) =>
          openedBy === "touch" ||
          popup.current?.querySelector<HTMLElement>("[data-criterion] input")
        }
      >
        {typeof children === "function" ? children(setIsOpen) : children}
      </PopoverContent>
    </Popover>
  );
};
