import { Suspense, useRef, useState, type FocusEvent, type KeyboardEvent } from "react";
import { patientLazy } from "../../../../core/timing/patientLazy";
import { flushSync } from "react-dom";
import { KitIcon } from "../../../icons/KitIcon";
import { TextField, type TextFieldProps } from "../../TextField";
import { useFormTexts } from "../../useFormTexts";
import { useMenuContainer } from "../select/useMenuContainer";
import type { CalendarOptions } from "./DatePickerCalendar";

const CalendarPopover = patientLazy(() => import("./CalendarPopover"));

export interface DateFieldProps extends Omit<
  TextFieldProps,
  "value" | "onChange" | "onBlur" | "onKeyDown" | "onSelect" | "type"
> {
  /** What stands there while nobody types. */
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
  // Never rewritten under the hands of who types.
  const [typed, setTyped] = useState<string>();
  const [open, setOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  if (open && !wasOpened) setWasOpened(true);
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

  const finish = () => {
    setTyped(undefined);
    onLeave?.();
  };

  const leave = (event: FocusEvent) => {
    if (isInside(event.relatedTarget)) return;
    if (event.relatedTarget) setOpen(false);
    if (!open || event.relatedTarget) finish();
  };

  const pressKey = (event: KeyboardEvent) => {
    if (!open) return;
    if (event.key === "Escape") {
      // The calendar is in front: what the field stands in doesn't hear of it.
      event.stopPropagation();
      setOpen(false);
    }
    // An open calendar is the next stop; who has typed the day goes on to the next field.
    if (event.key === "Tab" && typed !== undefined) flushSync(() => setOpen(false));
  };

  return (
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
        value={typed ?? text}
        onChange={({ target }) => {
          setTyped(target.value);
          onText(target.value);
        }}
        onKeyDown={pressKey}
        onClick={() => setOpen(!open)}
        onBlur={leave}
        decoratorRight={
          <button
            type="button"
            className="input-button"
            disabled={disabled}
            tabIndex={typed === undefined ? 0 : -1}
            aria-label={t("date.openCalendar")}
            aria-haspopup="dialog"
            aria-expanded={open}
            onKeyDown={pressKey}
            onClick={(event) => {
              event.stopPropagation();
              setOpen(!open);
            }}
          >
            <KitIcon name="CalendarV2Outline" size={20} />
          </button>
        }
      />
      {wasOpened && (
        <Suspense>
          <CalendarPopover
            {...dayPickerProps}
            open={open}
            onOpenChange={(next, { reason, event }) => {
              // A press on the field is answered by the field itself.
              if (reason === "outside-press" && isInside(event.target)) return;
              setOpen(next);
              if (!next && reason === "outside-press") finish();
            }}
            field={field}
            popup={popup}
            container={container}
            onBlur={leave}
            selected={selected}
            month={month}
            onMonthChange={setMonth}
            onSelect={(day) => {
              setTyped(undefined);
              onSelect(day);
              if (closesOnSelect) setOpen(false);
            }}
          />
        </Suspense>
      )}
    </div>
  );
};
