/*
 * Lays out one field of the mapping: the field itself, the column that feeds it and, where
 * allowed, a button to drop it. A required field is a plain tag that can be neither exchanged nor
 * removed, while an optional one opens a menu of the fields that could stand there instead.
 * Nothing is stored here; the choices go up through the three callbacks, and the new state comes
 * back as props.
 */
import { useTranslation } from "react-i18next";
import type { InputHeader } from "../../../core/imports/inputHeaders";
import { Button } from "../../../ui/controls/Button";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tag } from "../../../ui/controls/Tag";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { ColumnSelect } from "./ColumnSelect";
import { MappingLineFrame } from "./MappingLineFrame";

interface FieldMappingLineProps {
  /**
   * The key also makes the id of the column select, so two lines on one page must not share a key.
   */
  field: { key: string; label: string; required: boolean };
  /** The fields that could take this one's place. */
  others: readonly { key: string; label: string }[];
  /**
   * All headers of the file are offered, also those that another line uses; a double use is found
   * when the draft is checked.
   */
  inputHeaders: readonly InputHeader[];
  /**
   * Key of the chosen column; with null or undefined the select shows its placeholder.
   */
  value: string | null | undefined;
  error: string | undefined;
  onColumnChange: (column: string) => void;
  /**
   * Reached from optional lines only, as the button is not drawn for a required field.
   */
  onRemove: () => void;
  /**
   * Gets the key of the field to put here. It can be this line's own key, so the handler has to
   * cope with an exchange of a field for itself.
   */
  onExchange: (key: string) => void;
}

/** Which column feeds one field. */
export const FieldMappingLine = ({
  field,
  others,
  inputHeaders,
  value,
  error,
  onColumnChange,
  onRemove,
  onExchange,
}: FieldMappingLineProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.FieldMappingLine" });
  const { key, label, required } = field;
  return (
    <MappingLineFrame
      field={
        required ? (
          <Tag color="primary">{label}</Tag>
        ) : (
          <ActionsMenu
            align="start"
            trigger={
              <Button
                size="small"
                variant="stroke"
                color="neutral"
                iconRight="ChevronDownOutline"
                title={t("exchange", { field: label })}
              >
                {label}
              </Button>
            }
            items={[field, ...others].map((one) => ({
              label: one.label,
              // The line's own field comes first in the menu, and picking it calls the handler
              // like any other entry.
              onSelect: () => onExchange(one.key),
            }))}
          />
        )
      }
      column={
        <ColumnSelect
          id={`column-${key}`}
          label={label}
          inputHeaders={inputHeaders}
          value={value}
          onChange={onColumnChange}
          error={error}
        />
      }
      action={
        !required && (
          <IconButton
            icon="TrashOutline"
            size="small"
            label={t("remove", { field: label })}
            onClick={onRemove}
          />
        )
      }
    />
  );
};
