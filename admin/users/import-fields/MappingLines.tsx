/*
 * Holds the draft that says which column feeds which field, and draws a line for each field to be
 * filled. The functions from importMapping work out the next lines, and this component stores what
 * they return and reports each new draft to its parent. Sending starts from outside through the
 * ref: the draft is checked first, then turned into the mapping that onSubmit receives. The line
 * that identifies people appears only when the funnel does not add them.
 */
import { useEffect, useImperativeHandle, useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { SubmittingContext } from "../../../ui/forms/SubmittingContext";
import { FieldMappingLine } from "./FieldMappingLine";
import type { FieldsMappingStepProps } from "./FieldsMappingStep";
import { IdMappingLine } from "./IdMappingLine";
import type { FieldsMappingStepQuery } from "./ImportFields.generated";
import {
  addLine,
  chooseColumn,
  exchangeField,
  fieldsWithLine,
  fieldsWithoutLine,
  firstDraft,
  leaveOut,
  linesToFill,
  toImportMapping,
  type FieldLines,
  type MappingDraft,
} from "./importMapping";
import { scrollToFirstError } from "./scrollToFirstError";
import { useCompanyBaseFields } from "./useCompanyBaseFields";
import { isAdding } from "./userImportKind";
import { useMappingErrors } from "./useMappingErrors";

interface MappingLinesProps extends FieldsMappingStepProps {
  /**
   * Cannot be null here, as FieldsMappingStep shows an error with a retry while there is no
   * company.
   */
  company: NonNullable<FieldsMappingStepQuery["company"]>;
}

export const MappingLines = ({
  company: { customFields, importMapping: saved },
  inputHeaders,
  funnelType,
  onSubmit,
  setUidField,
  earlier,
  onChange,
  ref,
}: MappingLinesProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.FieldsMappingStep" });
  const { companyBaseFields: baseFields } = useCompanyBaseFields(funnelType);
  const isDeactivating = funnelType === "deactivate";
  // The function runs on the first render alone, so base fields, headers or an earlier draft that
  // change later do not rebuild the lines. For a deactivation the custom fields are left out from
  // the start.
  const [draft, setDraft] = useState<MappingDraft>(() =>
    firstDraft(
      {
        baseFields,
        customFields: isDeactivating ? [] : customFields,
        saved,
        inputHeaders,
      },
      earlier,
    ),
  );
  // Runs after the first render too, so the parent learns the initial draft before anything is
  // changed. It also runs when onChange is a new function, so a parent that stores the draft in
  // state should pass a stable one, or each report would bring on the next.
  useEffect(() => onChange(draft), [draft, onChange]);
  const [isSending, setIsSending] = useState(false);
  const { lines, idField, idColumn } = draft;
  const { errors, check } = useMappingErrors(funnelType, baseFields, draft);
  // Works on the latest known lines, not on those of the current render, so two changes in quick
  // succession do not overwrite each other. The id field and its column are carried over
  // untouched.
  const change = (next: (lines: FieldLines) => FieldLines) =>
    setDraft((known) => ({ ...known, lines: next(known.lines) }));

  // Given no dependency list, so the handle is renewed after each render. With a fixed one, submit
  // would go on checking and sending an old draft.
  useImperativeHandle(ref, () => ({
    submit: async () => {
      // With a failed check nothing is sent; the page scrolls to the first error and the draft
      // stays as it was.
      if (!check()) {
        scrollToFirstError();
        return;
      }
      // Goes down through SubmittingContext, so that what is inside can tell that sending is under
      // way.
      setIsSending(true);
      await onSubmit({ headers: toImportMapping(draft) });
      setIsSending(false);
    },
  }));

  // Base fields are searched before custom ones, so a base label wins where both have the key. A
  // key found in neither is shown as it is, and counts as not required.
  const fieldOf = (key: string) => ({
    key,
    label: [...baseFields, ...customFields].find((field) => field.key === key)?.label ?? key,
    required: baseFields.some((field) => field.key === key && field.required),
  });
  // Fields that have no line yet, worked out with the id field in view. They fill the exchange
  // menus, and when none is left the button to add a line is disabled.
  const free = fieldsWithoutLine(lines, idField);

  return (
    <SubmittingContext value={isSending}>
      <HeldFields className="flex flex-col items-start gap-4">
        <div className="w-full">
          <div
            aria-hidden
            className="hidden grid-cols-[minmax(0,2fr)_1.5rem_minmax(0,3fr)_2.5rem] gap-4 border-b border-neutral-lighter pb-3 text-caption font-semibold text-neutral-medium lg:grid"
          >
            <span>{t("PlenvoField")}</span>
            <span className="col-start-3">{t("xlsColumn")}</span>
          </div>
          <ul className="divide-y divide-neutral-lighter">
            {!isAdding(funnelType) && (
              <IdMappingLine
                inputHeaders={inputHeaders}
                idField={idField}
                idColumn={idColumn}
                fieldError={errors.idField}
                columnError={errors.idColumn ?? errors.uidField}
                onFieldChange={(key) => {
                  // The key goes both into the draft, from which the mapping is built, and to the
                  // parent if it asked to hear of it.
                  setDraft((known) => ({ ...known, idField: key }));
                  setUidField?.(key);
                }}
                onColumnChange={(column) => setDraft((known) => ({ ...known, idColumn: column }))}
              />
            )}
            {fieldsWithLine(linesToFill(draft)).map((key) => (
              <FieldMappingLine
                key={key}
                field={fieldOf(key)}
                others={free.map(fieldOf)}
                inputHeaders={inputHeaders}
                value={lines[key]?.value}
                error={errors[key]}
                onColumnChange={(column) => change((known) => chooseColumn(known, key, column))}
                onRemove={() => change((known) => leaveOut(known, key))}
                onExchange={(other) => change((known) => exchangeField(known, key, other))}
              />
            ))}
          </ul>
        </div>
        {!isDeactivating && (
          <Button
            variant="stroke"
            size="small"
            iconLeft="PlusOutline"
            disabled={!free.length}
            onClick={() => change((known) => addLine(known, idField))}
          >
            {t("addField")}
          </Button>
        )}
      </HeldFields>
    </SubmittingContext>
  );
};
