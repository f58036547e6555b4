/*
 * Lets one say by which field people are recognised, and which column of the file holds that
 * field's values. The choices are the id, the mail address and a custom field of the company if
 * its key fits, so the company's fields are queried first. Both selections and both errors live in
 * the parent. While the query runs a skeleton stands in for the field menu, but the column can
 * already be chosen.
 */
import { useTranslation } from "react-i18next";
import type { InputHeader } from "../../../core/imports/inputHeaders";
import { Button } from "../../../ui/controls/Button";
import { Tag } from "../../../ui/controls/Tag";
import { QueryError } from "../../../ui/feedback/QueryError";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { ColumnSelect } from "./ColumnSelect";
import { useIdMappingLineQuery } from "./ImportFields.generated";
import { MappingLineFrame } from "./MappingLineFrame";

interface IdMappingLineProps {
  inputHeaders: readonly InputHeader[];
  /**
   * Key of the chosen field. One that is not among the choices shows the placeholder, just as
   * undefined does.
   */
  idField: string | undefined;
  idColumn: string | undefined;
  /**
   * Shown under the menu button and tied to it by id, so that screen readers read the message with
   * the button.
   */
  fieldError: string | undefined;
  /**
   * Handed to the column select, where it replaces the sample values.
   */
  columnError: string | undefined;
  onFieldChange: (key: string) => void;
  onColumnChange: (column: string) => void;
}

/** By what the people of the file are found. */
export const IdMappingLine = ({
  inputHeaders,
  idField,
  idColumn,
  fieldError,
  columnError,
  onFieldChange,
  onColumnChange,
}: IdMappingLineProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.IdMappingLine" });
  const { data, error, refetch } = useIdMappingLineQuery();
  // Empty until the answer is there, and also when the viewer or the company is null.
  const ownFields = data?.viewer?.company?.customFields ?? [];
  // The comparison ignores case and outer blanks, so a key such as " Matricule " is accepted. The
  // field object itself is left as it is, and its key is later reported with its blanks and
  // capitals.
  const choices = [
    { key: "id", label: t("id") },
    { key: "email", label: t("email") },
    ...ownFields.filter(({ key }) => key.trim().toLowerCase() === "matricule"),
  ];
  // Takes the place of the whole line, column included. An error that comes with data does not
  // lead here, and the choices are then built from what did arrive.
  if (error && !data) return <QueryError size="small" onRetry={refetch} />;
  return (
    <MappingLineFrame
      field={
        <>
          <Tag color="primary">{t("identifiant")}</Tag>
          {data ? (
            <ActionsMenu
              align="start"
              trigger={
                <Button
                  id="import-id-field"
                  size="small"
                  variant="stroke"
                  color={fieldError ? "danger" : "neutral"}
                  iconRight="ChevronDownOutline"
                  aria-invalid={Boolean(fieldError)}
                  aria-describedby="import-id-field-error"
                >
                  {choices.find(({ key }) => key === idField)?.label ?? t("placeholder")}
                </Button>
              }
              items={choices.map(({ key, label }) => ({
                label,
                // Reports the key and not the label, since labels change with the language.
                onSelect: () => onFieldChange(key),
              }))}
            />
          ) : (
            <Skeleton className="h-9 w-32 rounded-lg" />
          )}
          {fieldError && (
            <Text type="caption" id="import-id-field-error" className="text-error">
              {fieldError}
            </Text>
          )}
        </>
      }
      column={
        <ColumnSelect
          id="column-id"
          label={t("identifiant")}
          inputHeaders={inputHeaders}
          value={idColumn}
          onChange={onColumnChange}
          error={columnError}
        />
      }
    />
  );
};
