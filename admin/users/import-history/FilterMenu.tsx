import { Button } from "../../../ui/controls/Button";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";

interface FilterMenuProps<Value extends string> {
  label: string;
  allLabel: string;
  options: readonly { value: Value; label: string }[];
  value: Value | undefined;
  onChange: (value: Value | undefined) => void;
}

/** One filter; a dot tells that it is set. */
export const FilterMenu = <Value extends string>({
  label,
  allLabel,
  options,
  value,
  onChange,
}: FilterMenuProps<Value>) => (
  <CountBadge count={value === undefined ? 0 : 1} dot position="top-right">
    <ActionsMenu
      align="start"
      trigger={
        <Button variant="stroke" color="neutral" size="small" iconRight="ChevronDownOutline">
          {label}
        </Button>
      }
      items={[
        {
          label: allLabel,
          isChosen: value === undefined,
          onSelect: () => onChange(undefined),
        },
        ...options.map((option) => ({
          label: option.label,
          isChosen: option.value === value,
          onSelect: () => onChange(option.value),
        })),
      ]}
    />
  </CountBadge>
);
