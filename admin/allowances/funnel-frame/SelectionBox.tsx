/*
 * Draws one radio or checkbox as a large box with room for a title, a description, a picture and a
 * tooltip. The native input sits inside the label, so a click on the box reaches it, and its
 * change event calls onClick. The box holds no state: selected comes from the caller, who has to
 * change it in onClick for the mark to move. A disabled box is wrapped in a tooltip with a general
 * text, which takes the place of its own.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import "../../../ui/forms/inputs/choices.css";

interface SelectionBoxProps {
  type: "checkbox" | "radio";
  id: string;
  name: string;
  title?: string;
  description?: string | null | undefined;
  /** The address of a picture. */
  icon?: string | undefined;
  tooltip?: string | null | undefined;
  selected: boolean;
  disabled?: boolean;
  onClick: () => void;
  className?: string;
  titleClassName?: string;
  bodyClassName?: string;
}

/** A choice with room for what it means. The whole box is its control. */
export const SelectionBox = ({
  type,
  id,
  name,
  title,
  description,
  icon,
  tooltip,
  selected,
  disabled = false,
  onClick,
  className,
  titleClassName,
  bodyClassName,
}: SelectionBoxProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SelectionBox" });
  // The type is added to the name, so radios given the same name form one native group, such as
  // type-radio. A radio that is already checked fires no change, while a checkbox fires both ways.
  // With a title the control is named by it alone, without the description.
  const control = {
    type,
    id,
    name: `${name}-${type}`,
    checked: selected,
    disabled,
    onChange: onClick,
    "aria-labelledby": title && `${id}-title`,
  };
  const box = (
    <label className={cn("choice h-full w-full gap-4 p-4", className)}>
      <span
        className={cn(
          "flex min-w-0 flex-1 flex-col gap-1",
          // Titles side by side stand at one height, however long what follows them is.
          description && "self-start",
          bodyClassName,
        )}
      >
        {title && (
          <span className={cn("flex items-center gap-2 font-bold", titleClassName)}>
            {icon && <img src={icon} alt="" className="size-6 shrink-0" />}
            <span id={`${id}-title`}>{title}</span>
            {tooltip && !disabled && (
              <Tooltip label={tooltip} placement="top">
                <KitIcon name="InfoCircleOutline" size={16} className="text-neutral-medium" />
              </Tooltip>
            )}
          </span>
        )}
        {description && <span className="text-body text-neutral-medium">{description}</span>}
      </span>
      {!disabled && type === "checkbox" ? (
        <span className="checkbox__box">
          <input {...control} className="checkbox__checker" />
          <KitIcon name="Check12Outline" size={12} className="checkbox__mark" />
        </span>
      ) : (
        <input {...control} className={disabled ? "sr-only" : undefined} />
      )}
    </label>
  );
  return disabled ? (
    <Tooltip label={t("tooltip")} placement="top" className="h-full w-full">
      {box}
    </Tooltip>
  ) : (
    box
  );
};
