/*
 * Lets the user pick a file, shows what is wrong with it, and hands it on once it passes the
 * schema. The state of the file lives in useImportFile; the schema is applied to it twice, on each
 * render for the message and again on submit. Submitting is started from outside through the ref,
 * as the step has no button of its own for it.
 */
import { useImperativeHandle, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { Alert } from "../../../ui/feedback/Alert";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { FileDropZone } from "../../../ui/uploads/FileDropZone";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import type { UserImportKind } from "../import-fields/userImportKind";
import { ChosenImportFile } from "./ChosenImportFile";
import { importFileStepSchema, type ImportFileStepValues } from "./importFileStepSchema";
import { ImportTemplate } from "./ImportTemplate";
import { useImportFile } from "./useImportFile";

const importFileAcceptTypes =
  "application/vnd.ms-excel, application/vnd.openxmlformats-officedocument.spreadsheetml.sheet, text/csv";

interface ImportFileStepProps {
  funnelType: UserImportKind;
  /** The file chosen before, when one comes back to the step. */
  defaultValues?: ImportFileStepValues | undefined;
  /** Whose data may be exported to be edited. */
  cohort?: CohortUserValue | undefined;
  /**
   * Gets only a file that has passed the schema.
   */
  onSubmitted: (file: File) => unknown;
  ref?: Ref<ImportStepHandle>;
}

/**
 * Full keys, because the notice is drawn by Translation with the namespace in front and not by the
 * prefixed t. An upsert uses the text stored under "update".
 */
const notices = {
  add: "components.ImportFileStep.warning.add",
  upsert: "components.ImportFileStep.warning.update",
  deactivate: "components.ImportFileStep.warning.deactivate",
};
/**
 * The comparisons narrow the kind to the keys of notices. Others, "update" among them, show no
 * notice.
 */
const noticeOf = (kind: UserImportKind) =>
  kind === "add" || kind === "upsert" || kind === "deactivate" ? notices[kind] : undefined;

/** Takes the file of people, and refuses one without any. */
export const ImportFileStep = ({
  funnelType,
  defaultValues = { file: null, rowsNumber: 0 },
  cohort,
  onSubmitted,
  ref,
}: ImportFileStepProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.ImportFileStep" });
  useTrackOnMount("a_import_file-step_view", { import_type: importActionKey(funnelType) });
  const { values, isReading, choose, clear, settled } = useImportFile(defaultValues);
  // Stays true after the first submit. Until then a missing file is no error; from then on,
  // removing the file brings the message up at once.
  const [isChecked, setIsChecked] = useState(false);
  // Built on each render, so that the message for a file without data can give the reason of the
  // latest refusal.
  const schema = importFileStepSchema({
    required: t("required"),
    noDataToImport: t(values.refusal ?? "noDataToImport"),
  });
  const { file, rowsNumber } = values;
  // Nothing is reported during reading, when the number of rows isn't settled. A chosen file is
  // checked without waiting for a submit, and only the first issue is shown.
  const error =
    isReading || (!file && !isChecked) ? undefined : schema.safeParse(values).error?.issues[0];
  const notice = noticeOf(funnelType);

  // Has no dependency list, so the handle is renewed with each render and submit doesn't work with
  // an old schema or callback.
  useImperativeHandle(ref, () => ({
    submit: async () => {
      setIsChecked(true);
      // Checks what settled returns and not values, which belong to the render that made this
      // handle and may be out of date once the wait is over.
      const checked = schema.safeParse(await settled());
      // A refused file ends the submit quietly: the step stays, and the message comes from the
      // render.
      if (checked.success) await onSubmitted(checked.data.file);
    },
  }));

  return (
    <div className="flex flex-col gap-5">
      {notice && (
        <Alert color="primary">
          <Translation
            i18nKey={`usersImport:${notice}`}
            components={{ important: <strong className="underline" /> }}
          />
        </Alert>
      )}
      <div className="flex flex-col gap-2">
        <label htmlFor="import-file" className="text-body font-semibold">
          {t("label")}
        </label>
        <FileDropZone
          id="import-file"
          accept={importFileAcceptTypes}
          disabled={file !== null}
          status={error ? "error" : undefined}
          aria-describedby="import-file-error"
          onFiles={([first]) => first && choose(first)}
        >
          {t("dragAndDrop")} <span className="text-primary-dark underline">{t("explore")}</span>
        </FileDropZone>
        {file && (
          <ChosenImportFile
            file={file}
            rowsNumber={rowsNumber}
            isReading={isReading}
            onRemove={clear}
          />
        )}
        <div id="import-file-error" role="alert">
          {error && (
            <Text type="caption" className="flex items-start gap-1.5 text-error">
              <KitIcon name="WarningTriangleOutline" size={16} className="mt-0.5 shrink-0" />
              {error.message}
            </Text>
          )}
        </div>
      </div>
      <ImportTemplate funnelType={funnelType} cohort={cohort} />
    </div>
  );
};
