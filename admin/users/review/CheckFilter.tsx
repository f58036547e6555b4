import { Button } from "../../../ui/controls/Button";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { Popover, PopoverContent, PopoverTrigger } from "../../../ui/overlays/Popover";

interface CheckFilterProps<Value extends string> {
  label: string;
  options: readonly { value: Value; label: string }[];
  chosen: readonly Value[];
  onChange: (chosen: Value[]) => void;
}

/** A filter of several values behind a button, which tells how many are chosen. */
export const CheckFilter = <Value extends string>({
  label,
  options,
  chosen,
  onChange,
}: CheckFilterProps<Value>) => (
  <Popover>
    <CountBadge count={chosen.length} position="top-right">
      <PopoverTrigger
        render={<Button variant="stroke" color="neutral" iconRight="ChevronDownOutline" />}
      >
        {label}
      </PopoverTrigger>
    </CountBadge>
    <PopoverContent align="end" aria-label={label} className="flex min-w-48 flex-col gap-3">
      {options.map(({ value, label: text }) => (
        <Checkbox
          key={value}
          value={value}
          label={text}
          checked={chosen.includes(value)}
          onCheckedChange={(isChosen) =>
            onChange(isChosen ? [...chosen, value] : chosen.filter((other) => other !== value))
          }
        />
      ))}
    </PopoverContent>
  </Popover>
);
