import { buttonClass } from "../../ui/controls/buttonClass";

export interface HeaderIconLook {
  /** The company's colour behind it asks for a light icon. */
  isBackgroundDark?: boolean | undefined;
  /** Black stands on a picture. */
  variant?: "default" | "black" | undefined;
  className?: string | undefined;
}

/** The look that the icons of the headers share. */
export const headerIconClass = ({
  isBackgroundDark = false,
  variant = "default",
  className,
}: HeaderIconLook) =>
  buttonClass(
    variant === "black"
      ? { variant: "plain", color: "black", className }
      : { variant: "ghost", color: isBackgroundDark ? "inverse" : "black", className },
    "button--icon-only",
  );
