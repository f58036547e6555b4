import { Popover } from "@base-ui/react/popover";
import { Suspense, type FocusEvent, type RefObject } from "react";
import { patientLazy } from "../../../../core/timing/patientLazy";
import { Loader } from "../../../controls/Loader";
import { useFormTexts } from "../../useFormTexts";
import type { CalendarOptions } from "./DatePickerCalendar";
import "./calendar.css";

const DatePickerCalendar = patientLazy(() => import("./DatePickerCalendar"));

interface CalendarPopoverProps extends CalendarOptions {
  open: boolean;
  onOpenChange: (open: boolean, details: { reason: string; event: Event }) => void;
  /** The field beside which it opens. */
  field: RefObject<HTMLElement | null>;
  popup: RefObject<HTMLDivElement | null>;
  container: HTMLElement | undefined;
  onBlur: (event: FocusEvent) => void;
  onSelect: (day: Date) => void;
}

/** The calendar of a date field. It loads when one first opens. */
const CalendarPopover = ({
  open,
  onOpenChange,
  field,
  popup,
  container,
  onBlur,
  ...calendar
}: CalendarPopoverProps) => {
  const t = useFormTexts();
  return (
    <Popover.Root open={open} onOpenChange={onOpenChange}>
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
            onBlur={onBlur}
          >
            <Popover.Arrow className="calendar-panel__arrow" />
            <Suspense fallback={<Loader size="medium" />}>
              <DatePickerCalendar {...calendar} />
            </Suspense>
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  );
};
export default CalendarPopover;
