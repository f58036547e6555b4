/*
 * Shows the status button at once and leaves the panel to a dynamic import.
 */
import { lazyMenu, type MenuTriggerEvents } from "../../../ui/overlays/lazyMenu";
import { ProfileStatusButton, type ProfileStatusFilterProps } from "./ProfileStatusButton";

/**
 * Both filter callbacks are taken out here so that they don't reach the button as props.
 */
const Trigger = ({
  filter,
  onFilterChange: _onFilterChange,
  onFilterReset: _onFilterReset,
  ...events
}: ProfileStatusFilterProps & MenuTriggerEvents) => (
  <ProfileStatusButton count={filter.length} {...events} />
);

export const ProfileStatusFilter = lazyMenu<ProfileStatusFilterProps>(
  Trigger,
  () => import("./ProfileStatusPanel"),
);
