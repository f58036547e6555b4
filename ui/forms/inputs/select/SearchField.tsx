/*
 * Draws the text input of a searchable select in its frame, and the menu anchored to that frame.
 * It has to stand inside a Base.Root, which holds the items, the chosen value and the typed text.
 * The frame hands its outer element to findContainer, and the container found from it tells the
 * menu where to be drawn. A caller can wrap the input through children, as chips do.
 */
import { Combobox as Base } from "@base-ui/react/combobox";
import { useId, useRef, type ReactElement, type ReactNode } from "react";
import { keepValueOnEscape } from "./keepValueOnEscape";
import type { SelectOption } from "./options";
import { SearchMenu } from "./SearchMenu";
import { SelectFrame } from "./SelectFrame";
import { ariaOf, type SelectProps } from "./selectProps";
import { waitForOptions } from "./waitForOptions";
import { useMenuContainer } from "./useMenuContainer";
import type { useSearch } from "./useSearch";
import "./select.css";

interface SearchFieldProps
  extends
    Pick<ReturnType<typeof useSearch>, "loading" | "onNearEnd">,
    Omit<
      SelectProps<SelectOption<unknown>>,
      "defaultValue" | "loading" | "onChange" | "options" | "value"
    > {
  before?: ReactElement;
  emptyText?: string;
  loadingText?: string;
  clear?: ReactNode;
  /** Draws what is chosen around the text that is typed. */
  children?: (input: ReactElement) => ReactElement;
}

/** The text that searches for options, in its frame, and the menu of those that match. */
export const SearchField = ({
  clear = null,
  children = (input) => input,
  ...props
}: SearchFieldProps) => {
  const ownId = useId();
  // The label, the input and aria-labelledby all build on this one id, so frame and input must get
  // the same.
  const { id = ownId, ref } = props;
  const { container, findContainer } = useMenuContainer(props.skipRootEl);
  const frame = useRef<HTMLDivElement>(null);
  return (
    <>
      <SelectFrame {...props} id={id} findContainer={findContainer} frameRef={frame} clear={clear}>
        {children(
          <Base.Input
            id={id}
            ref={ref}
            placeholder={props.placeholder}
            onBlur={props.onBlur}
            onKeyDown={(event) => {
              // Acts only while the menu is closed; with an open menu Escape stays with the
              // primitive.
              keepValueOnEscape(event);
              // With the menu closed and nothing loading, Enter passes through and can still send
              // the form around.
              if (props.loading || event.currentTarget.getAttribute("aria-expanded") === "true")
                waitForOptions(event);
            }}
            {...ariaOf(props, id)}
          />,
        )}
      </SelectFrame>
      <SearchMenu {...props} container={container} frame={frame} />
    </>
  );
};
