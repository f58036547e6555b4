/*
 * Lists the icons found in the JSON file, in two sets, each drawn at two sizes above its name.
 * Adding an icon to the file is enough to see it here.
 */
import { Icon, type IconName, type IconVariant } from "../../ui/icons/Icon";
import icons from "../../ui/icons/icons.json";
import { KitIcon, type KitIconName } from "../../ui/icons/KitIcon";
import { Specimen } from "../Specimen";

/**
 * Names such as ArrowRightOutline have no space to wrap at, so break-words keeps them inside the
 * fixed width.
 */
const tile = "flex w-36 flex-col gap-1 text-xs break-words";

/**
 * The first set gives one tile per variant, so an icon with two variants takes two tiles;
 * "default" is left out of the caption. Object.keys returns plain strings, hence the casts, which
 * check nothing when the page runs.
 */
const Icons = () => (
  <>
    <Specimen title="Icon">
      {Object.entries(icons.system).flatMap(([name, variants]) =>
        Object.keys(variants).map((variant) => (
          <div key={`${name}-${variant}`} className={tile}>
            <div className="flex items-center gap-2">
              <Icon name={name as IconName} variant={variant as IconVariant} />
              <Icon name={name as IconName} variant={variant as IconVariant} size="small" />
            </div>
            {variant === "default" ? name : `${name} ${variant}`}
          </div>
        )),
      )}
    </Specimen>
    <Specimen title="KitIcon">
      {Object.keys(icons.kit).map((name) => (
        <div key={name} className={tile}>
          <div className="flex items-center gap-2">
            <KitIcon name={name as KitIconName} size={24} />
            <KitIcon name={name as KitIconName} />
          </div>
          {name}
        </div>
      ))}
    </Specimen>
  </>
);
export default Icons;
