/*
 * Draws the popup of a searchable select: a text when no option matches, otherwise the groups with
 * their options. The items come from the surrounding Base.Root, which must have been given groups,
 * since the list's render function reads a label and items from each entry. Scrolling near the end
 * calls onNearEnd, which is how further pages get requested.
 */
import { Combobox as Base } from "@base-ui/react/combobox";
import type { RefObject, UIEvent } from "react";
import { KitIcon } from "../../../icons/KitIcon";
import { useFormTexts } from "../../useFormTexts";
import type { ItemGroup, SelectOption } from "./options";
import type { SelectProps } from "./selectProps";

interface SearchMenuProps extends Pick<
  SelectProps<SelectOption<unknown>>,
  "maxMenuHeight" | "menuPlacement" | "customComponents" | "customStyles" | "loading"
> {
  /**
   * While undefined, the portal falls back to its own default place, the page's body.
   */
  container: HTMLElement | undefined;
  /**
   * The menu is placed against the whole frame, not the narrower input inside it.
   */
  frame: RefObject<HTMLElement | null>;
  emptyText?: string | undefined;
  /**
   * Seen only while the list is empty; when a further page loads, the options already there stay
   * in view.
   */
  loadingText?: string | undefined;
  onNearEnd: () => void;
}

/**
 * True once less than half a visible height is left below. With 1000px of content in a 300px list,
 * scrollTop 550 leaves exactly 150 and is not enough, while 551 leaves 149 and is.
 */
const nearEnd = ({ scrollHeight, scrollTop, clientHeight }: HTMLElement) =>
  scrollHeight - scrollTop - clientHeight < clientHeight / 2;

/** The options that match what was typed. */
export const SearchMenu = ({
  container,
  frame,
  maxMenuHeight = 300,
  menuPlacement = "auto",
  customComponents: { GroupHeading, Option } = {},
  customStyles = {},
  loading = false,
  emptyText,
  loadingText,
  onNearEnd,
}: SearchMenuProps) => {
  const t = useFormTexts();
  // Options are keyed by their value as text, so values in one group must differ as text: 1 and
  // "1" would share a key. Groups are keyed by position.
  return (
    <Base.Portal container={container}>
      <Base.Positioner
        className="menu-layer"
        anchor={frame}
        side={menuPlacement === "top" ? "top" : "bottom"}
        sideOffset={6}
      >
        <Base.Popup
          role="dialog"
          aria-label={t("select.options")}
          className="menu-panel"
          style={customStyles.menu}
          aria-busy={loading}
        >
          <Base.Empty className="menu-panel__empty">
            {loading
              ? (loadingText ?? t("select.loading"))
              : (emptyText ?? t("common:filters.noResult"))}
          </Base.Empty>
          <Base.List
            className="menu-panel__list"
            style={{ ["--menu-height" as string]: `${maxMenuHeight}px` }}
            onScroll={(event: UIEvent<HTMLElement>) => {
              // Runs for every scroll event in that zone, so the handler has to bear repeated
              // calls; the paged one ignores them while a page is loading or when none is left.
              if (nearEnd(event.currentTarget)) onNearEnd();
            }}
          >
            {(group: ItemGroup<SelectOption<unknown>>, i: number) => (
              <Base.Group key={i} items={group.items}>
                {group.label && (
                  <Base.GroupLabel className="menu-panel__heading">
                    {GroupHeading ? <GroupHeading>{group.label}</GroupHeading> : group.label}
                  </Base.GroupLabel>
                )}
                <Base.Collection>
                  {(option: SelectOption<unknown>) => (
                    <Base.Item
                      key={String(option.value)}
                      value={option}
                      disabled={option.disabled ?? false}
                      className="menu-option"
                      style={customStyles.option}
                    >
                      <span>
                        {Option ? <Option option={option}>{option.label}</Option> : option.label}
                      </span>
                      <Base.ItemIndicator>
                        <KitIcon name="CheckOutline" size={16} className="text-primary-dark" />
                      </Base.ItemIndicator>
                    </Base.Item>
                  )}
                </Base.Collection>
              </Base.Group>
            )}
          </Base.List>
        </Base.Popup>
      </Base.Positioner>
    </Base.Portal>
  );
};
