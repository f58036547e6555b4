import { Popover } from "@base-ui/react/popover";
import { lazy, Suspense, useRef, useState, type FocusEvent } from "react";
import { Loader } from "../../../controls/Loader";
import { KitIcon } from "../../../icons/KitIcon";
import { TextField, type TextFieldProps } from "../../TextField";
import { useFormTexts } from "../../useFormTexts";
import { useMenuContainer } from "../select/useMenuContainer";
import type { CalendarOptions } from "./DatePickerCalendar";
import "./calendar.css";

const DatePickerCalendar = lazy(() => import("./DatePickerCalendar"));

export interface DateFieldProps extends Omit<
  TextFieldProps,
  "value" | "onChange" | "onBlur" | "onSelect" | "type"
> {
  text: string;
  onText: (text: string) => void;
  selected: Date | undefined;
  onSelect: (day: Date) => void;
  /** The person has left the field and its calendar. */
  onLeave?: (() => void) | undefined;
  closesOnSelect?: boolean;
  dayPickerProps?: CalendarOptions | undefined;
}

/** A date as typed text, with a calendar that opens beside it. */
export const DateField = ({
  text,
  onText,
  selected,
  onSelect,
  onLeave,
  closesOnSelect = false,
  dayPickerProps,
  disabled = false,
  className,
  ...props
}: DateFieldProps) => {
  const t = useFormTexts();
  const [open, setOpen] = useState(false);
  const [month, setMonth] = useState(() => selected ?? new Date());
  const [shownDay, setShownDay] = useState(selected?.getTime());
  const field = useRef<HTMLDivElement>(null);
  const popup = useRef<HTMLDivElement>(null);
  const { container, findContainer } = useMenuContainer();

  if (selected?.getTime() !== shownDay) {
    setShownDay(selected?.getTime());
    if (selected) setMonth(selected);
  }

  const isInside = (target: EventTarget | null) =>
    target instanceof Node &&
    Boolean(field.current?.contains(target) || popup.current?.contains(target));

  const leave = (event: FocusEvent) => {
    if (isInside(event.relatedTarget)) return;
    if (event.relatedTarget) setOpen(false);
    if (!open || event.relatedTarget) onLeave?.();
  };

  return (
    <Popover.Root
      open={open}
      onOpenChange={(next, { reason, event }) => {
        // A press on the field is answered by the field itself.
        if (reason === "outside-press" && isInside(event.target)) return;
        setOpen(next);
        if (!next && reason === "outside-press") onLeave?.();
      }}
    >
      <div
        ref={(element) => {
          field.current = element;
          findContainer(element);
        }}
        className={className ?? "w-full"}
      >
        <TextField
          autoComplete="off"
          placeholder={t("translation:forms.fields.inputDate.input.placeholder")}
          {...props}
          disabled={disabled}
          value={text}
          onChange={(event) => onText(event.target.value)}
          onClick={() => setOpen(!open)}
          onBlur={leave}
          decoratorRight={
            <Popover.Trigger
              className="input-button"
              disabled={disabled}
              aria-label={t("date.openCalendar")}
              onClick={(event) => event.stopPropagation()}
            >
              <KitIcon name="CalendarV2Outline" size={20} />
            </Popover.Trigger>
          }
        />
      </div>
      <Popover.Portal container={container}>
        <Popover.Positioner anchor={field} align="start" sideOffset={4} className="menu-layer">
          <Popover.Popup
            ref={popup}
            className="calendar-panel"
            aria-label={t("date.calendar")}
            // Who types goes on typing; who came by the button goes on in the calendar.
            initialFocus={() =>
              document.activeElement?.tagName !== "INPUT" &&
              (popup.current?.querySelector<HTMLElement>("td [tabindex='0']") ?? true)
            }
            onBlur={leave}
          >
            <Popover.Arrow className="calendar-panel__arrow" />
            <Suspense fallback={<Loader size="medium" />}>
              <DatePickerCalendar
                {...dayPickerProps}
                selected={selected}
                month={month}
                onMonthChange={setMonth}
                onSelect={(day) => {
                  onSelect(day);
                  if (closesOnSelect) setOpen(false);
                }}
              />
            </Suspense>
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  );
};
