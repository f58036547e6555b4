/*
 * Lays out what surrounds the value of a select: the label above, then the bordered box with its
 * decorations on both sides. It keeps no state and hands out two elements by ref: the outer one,
 * from which the menu's container is found, and the box itself, to which the menu is anchored.
 * Screens can replace the arrow and the separator, or wrap the whole box in a Control.
 */
import type { ReactElement, ReactNode, Ref } from "react";
import { cn } from "../../../cn";
import { KitIcon } from "../../../icons/KitIcon";
import { Loader } from "../../../controls/Loader";
import { InputWrapper } from "../../InputWrapper";
import { NullComponent, type SelectOption } from "./options";
import type { SelectProps } from "./selectProps";

interface SelectFrameProps extends Pick<
  SelectProps<SelectOption<unknown>>,
  | "label"
  | "id"
  | "width"
  | "inputSpacing"
  | "noBorder"
  | "disabled"
  | "loading"
  | "error"
  | "status"
  | "customComponents"
  | "customStyles"
  | "className"
> {
  /**
   * Gets the outer element, label included; with skipRootEl that element itself becomes the menu's
   * container.
   */
  findContainer: (element: HTMLElement | null) => void;
  frameRef: Ref<HTMLDivElement>;
  /**
   * Drawn between the loader and the separator; null leaves the place empty.
   */
  clear: ReactNode;
  /** Stands before the value. */
  before?: ReactElement | undefined;
  children: ReactElement;
}

const DropdownArrow = () => (
  <KitIcon name="ChevronDownOutline" size={16} className="select-control__arrow shrink-0" />
);

/** Label, frame and arrow around the value or the search text of a select. */
export const SelectFrame = ({
  label,
  id,
  width = "100%",
  inputSpacing = { x: "0", y: "12px" },
  noBorder = false,
  disabled = false,
  loading = false,
  status,
  error = status === "error",
  customComponents = {},
  customStyles = {},
  className,
  findContainer,
  frameRef,
  clear,
  before,
  children,
}: SelectFrameProps) => {
  // The defaults stand in only for undefined, so a screen that wants no arrow has to pass a
  // component that draws nothing.
  const {
    Control,
    DropdownIndicator = DropdownArrow,
    IndicatorSeparator = NullComponent,
  } = customComponents;
  // Disabled wins over an error, and an error over any other status: a disabled select with status
  // "error" is shown as disabled.
  const frame = (
    <InputWrapper
      ref={frameRef}
      state={disabled ? "disabled" : error ? "error" : (status ?? "default")}
      className={cn("select-control", noBorder && "border-0")}
      decoratorLeft={before && <span className="-mr-2 ml-3 flex">{before}</span>}
      decoratorRight={
        <>
          {loading && <Loader size="small" />}
          {clear}
          <IndicatorSeparator />
          <DropdownIndicator />
        </>
      }
    >
      {children}
    </InputWrapper>
  );
  // The label's id has to keep the form that ariaOf builds, or the input loses its name. The
  // default spacing becomes "0 12px", and customStyles.control comes after it, so it can override
  // the variable.
  return (
    <div ref={findContainer} className={cn("min-w-0", className)} style={{ width }}>
      {label && (
        <label id={`${id}-label`} htmlFor={id} className="mb-1.5 block text-body font-semibold">
          {label}
        </label>
      )}
      <div
        style={{
          ["--select-spacing" as string]: `${inputSpacing.x} ${inputSpacing.y}`,
          ...customStyles.control,
        }}
      >
        {Control ? <Control>{frame}</Control> : frame}
      </div>
    </div>
  );
};
