import { Select as Base } from "@base-ui/react/select";
import { useId, useRef } from "react";
import { KitIcon } from "../../../icons/KitIcon";
import { useFormTexts } from "../../useFormTexts";
import { toGroups, type SelectOption } from "./options";
import { SelectFrame } from "./SelectFrame";
import { ariaOf, menuSettings, type SelectProps } from "./selectProps";
import { useMenuContainer } from "./useMenuContainer";
import "./select.css";

/** A select without search: the options are chosen from a list, or by typing how one begins. */
export const ListSelect = <Option extends SelectOption<unknown>>(props: SelectProps<Option>) => {
  const t = useFormTexts();
  const ownId = useId();
  const {
    options = [],
    value,
    defaultValue,
    onChange,
    isClearable = false,
    placeholder,
    disabled = false,
    maxMenuHeight = 300,
    menuPlacement = "auto",
    customComponents = {},
    customStyles = {},
    skipRootEl,
    id = ownId,
    ref,
    name,
    onBlur,
  } = props;
  const { container, findContainer } = useMenuContainer(skipRootEl);
  const frame = useRef<HTMLDivElement>(null);
  const groups = toGroups(options);
  const { GroupHeading, Option: OptionPart, ClearIndicator } = customComponents;

  return (
    <Base.Root<Option>
      modal={false}
      disabled={disabled}
      {...(name && { name })}
      {...(value === undefined ? { defaultValue: defaultValue ?? null } : { value })}
      onValueChange={(option) => onChange?.(option)}
      isItemEqualToValue={(a, b) => a.value === b.value}
      itemToStringLabel={({ label }) => label}
      itemToStringValue={(option) => String(option.value)}
      {...menuSettings(props)}
    >
      <SelectFrame
        {...props}
        id={id}
        findContainer={findContainer}
        frameRef={frame}
        clear={
          isClearable &&
          value &&
          !disabled && (
            <button
              type="button"
              className="input-button select-control__clear"
              aria-label={t("select.clear")}
              onClick={() => onChange?.(null)}
            >
              {ClearIndicator ? <ClearIndicator /> : <KitIcon name="CrossOutline" size={16} />}
            </button>
          )
        }
      >
        <Base.Trigger
          id={id}
          ref={ref}
          className="select-control__trigger"
          onBlur={({ relatedTarget }) => {
            // Into its own menu is not away from the select.
            if (!relatedTarget?.closest(".menu-panel")) onBlur?.();
          }}
          {...ariaOf(props, id)}
        >
          <Base.Value>
            {(option: Option | null) => (
              <span className={option ? "truncate" : "truncate text-neutral-medium"}>
                {option ? option.label : placeholder}
              </span>
            )}
          </Base.Value>
        </Base.Trigger>
      </SelectFrame>
      <Base.Portal container={container}>
        <Base.Positioner
          className="menu-layer"
          anchor={frame}
          alignItemWithTrigger={false}
          side={menuPlacement === "top" ? "top" : "bottom"}
          sideOffset={6}
        >
          <Base.Popup
            role="dialog"
            aria-label={t("select.options")}
            className="menu-panel"
            style={customStyles.menu}
          >
            <Base.List
              className="menu-panel__list"
              style={{ ["--menu-height" as string]: `${maxMenuHeight}px` }}
            >
              {groups.map(({ label, items }, i) => (
                <Base.Group key={i}>
                  {label && (
                    <Base.GroupLabel className="menu-panel__heading">
                      {GroupHeading ? <GroupHeading>{label}</GroupHeading> : label}
                    </Base.GroupLabel>
                  )}
                  {items.map((option) => (
                    <Base.Item
                      key={String(option.value)}
                      value={option}
                      disabled={option.disabled ?? false}
                      className="menu-option"
                      style={customStyles.option}
                    >
                      <Base.ItemText>
                        {OptionPart ? (
                          <OptionPart option={option}>{option.label}</OptionPart>
                        ) : (
                          option.label
                        )}
                      </Base.ItemText>
                      <Base.ItemIndicator>
                        <KitIcon name="CheckOutline" size={16} className="text-primary-dark" />
                      </Base.ItemIndicator>
                    </Base.Item>
                  ))}
                </Base.Group>
              ))}
              {!groups.length && (
                <p className="menu-panel__empty">{t("common:filters.noResult")}</p>
              )}
            </Base.List>
          </Base.Popup>
        </Base.Positioner>
      </Base.Portal>
    </Base.Root>
  );
};
