import { Icon, type IconName } from "./Icon";
import { KitIcon, type KitIconName } from "./KitIcon";

export type AnyIconName = IconName | KitIconName;

// The names of the kit's icons begin with a capital, the system's own never do.
const isKitIconName = (name: AnyIconName): name is KitIconName => /^[A-Z]/.test(name);

/** A 16 px icon of either set, for controls that take both. */
export const AnyIcon = ({ name, className }: { name: AnyIconName; className?: string }) =>
  isKitIconName(name) ? (
    <KitIcon name={name} className={className} />
  ) : (
    <Icon name={name} size="small" className={className} />
  );
