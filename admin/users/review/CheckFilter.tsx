/*
 * Filters by several values at once, with the menu itself loaded lazily and a badge counting the
 * choice.
 */
import { CountBadge } from "../../../ui/controls/CountBadge";
import { lazyMenu, type MenuTriggerEvents } from "../../../ui/overlays/lazyMenu";
import { CheckFilterButton, type CheckFilterMenuProps } from "./CheckFilterButton";

/**
 * Takes the menu's props but drops the three that mean nothing to a button, which keeps them from
 * being spread onto it.
 */
const Trigger = ({
  options: _options,
  chosen: _chosen,
  onToggle: _onToggle,
  ...props
}: CheckFilterMenuProps & MenuTriggerEvents) => <CheckFilterButton {...props} />;

const Menu = lazyMenu<CheckFilterMenuProps>(Trigger, () => import("./CheckFilterPanel"));

interface CheckFilterProps<Value extends string> {
  label: string;
  options: readonly { value: Value; label: string }[];
  chosen: readonly Value[];
  /**
   * Hears the whole new choice, not the toggled value. With options a, b, c and a chosen, toggling
   * c gives a, c, and toggling a after that gives c. The result follows the order of the options,
   * and a chosen value that is not among them drops out.
   */
  onChange: (chosen: Value[]) => void;
}

/** A filter of several values behind a button, which tells how many are chosen. */
export const CheckFilter = <Value extends string>({
  label,
  options,
  chosen,
  onChange,
}: CheckFilterProps<Value>) => (
  <CountBadge count={chosen.length} position="round">
    <Menu
      label={label}
      options={options}
      chosen={chosen}
      onToggle={(toggled) =>
        onChange(
          options.flatMap(({ value }) =>
            chosen.includes(value) !== (value === toggled) ? [value] : [],
          ),
        )
      }
    />
  </CountBadge>
);
