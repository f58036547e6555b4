/*
 * Lists the options as checkboxes in a popover and keeps no choice of its own: a tick is reported
 * through `onToggle`, and `checked` follows once the parent passes a new `chosen`.
 */
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";
import { CheckFilterButton, type CheckFilterMenuProps } from "./CheckFilterButton";

/** Open from the start: it takes the place of the button that was pressed. */
const CheckFilterPanel = ({ label, options, chosen, onToggle }: CheckFilterMenuProps) => (
  <Popover defaultOpen>
    <PopoverTrigger render={<CheckFilterButton label={label} />} />
    <PopoverContent align="end" aria-label={label} className="flex min-w-48 flex-col gap-3">
      {options.map(({ value, label: text }) => (
        <Checkbox
          key={value}
          value={value}
          label={text}
          checked={chosen.includes(value)}
          onCheckedChange={() => onToggle(value)}
        />
      ))}
    </PopoverContent>
  </Popover>
);

/**
 * `CheckFilter` imports this module dynamically for its lazy menu, which takes the component from
 * the default export.
 */
export default CheckFilterPanel;
