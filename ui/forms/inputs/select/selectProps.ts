import type { ReactNode, RefCallback } from "react";
import type { InputStatus } from "../../useInputState";
import type { Options, SelectComponents, SelectOption, SelectStyles } from "./options";

export interface SelectProps<Option extends SelectOption<unknown>> {
  options?: Options<Option>;
  value?: Option | null | undefined;
  defaultValue?: Option | null | undefined;
  onChange?: ((option: Option | null) => void) | undefined;
  /** Hears the text typed in a searchable select. */
  onInputChange?: (text: string) => void;
  onBlur?: () => void;
  isSearchable?: boolean;
  isClearable?: boolean;
  placeholder?: string;
  label?: ReactNode;
  error?: boolean;
  status?: InputStatus | undefined;
  disabled?: boolean;
  loading?: boolean;
  width?: string | number;
  /** Inner room of the value: x above and below it, y at its sides. */
  inputSpacing?: { x: string; y: string };
  maxMenuHeight?: number;
  menuPlacement?: "auto" | "top" | "bottom";
  menuIsOpen?: boolean;
  openMenuOnClick?: boolean;
  onMenuOpen?: () => void;
  onMenuClose?: () => void;
  customComponents?: SelectComponents;
  customStyles?: SelectStyles;
  noBorder?: boolean;
  /** Keeps the menu out of the dialog around the select. */
  skipRootEl?: boolean;
  className?: string;
  id?: string;
  name?: string;
  ref?: RefCallback<HTMLElement> | undefined;
  "aria-label"?: string;
  "aria-labelledby"?: string;
  "aria-describedby"?: string;
  "aria-invalid"?: boolean;
  "aria-required"?: boolean;
}

/** What a select's menu and its two kinds of control share. */
export const menuSettings = ({
  menuIsOpen,
  openMenuOnClick = true,
  onMenuOpen,
  onMenuClose,
}: Pick<
  SelectProps<SelectOption<unknown>>,
  "menuIsOpen" | "openMenuOnClick" | "onMenuOpen" | "onMenuClose"
>) => ({
  ...(menuIsOpen !== undefined && { open: menuIsOpen }),
  onOpenChange: (open: boolean, details: { reason: string; cancel: () => void }) => {
    if (open && !openMenuOnClick && /press/.test(details.reason)) return details.cancel();
    if (open) onMenuOpen?.();
    else onMenuClose?.();
  },
});

/** How the control is named and described; its label counts also while the menu hides the page. */
export const ariaOf = (
  props: Pick<
    SelectProps<SelectOption<unknown>>,
    "label" | (`aria-${string}` & keyof SelectProps<SelectOption<unknown>>)
  >,
  id: string,
) => ({
  "aria-label": props["aria-label"],
  "aria-labelledby": props["aria-labelledby"] ?? (props.label ? `${id}-label` : undefined),
  "aria-describedby": props["aria-describedby"],
  "aria-invalid": props["aria-invalid"],
  "aria-required": props["aria-required"],
});
