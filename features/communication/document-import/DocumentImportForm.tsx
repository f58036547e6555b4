/*
 * Lets the administrator choose files for a folder and import them, showing names, errors and
 * progress. The state of the files lives in useDocumentImport; everything shown here is worked out
 * from its entries on each render. Choosing files only fills the list, and the import starts with
 * the submit. While it runs, the drop zone is disabled and leaving the route is asked about.
 */
import { useTranslation } from "react-i18next";
import { toAcceptAttribute } from "../../../core/files/mimeTypes";
import { useUnsaved } from "../../../core/session/unsaved";
import { Button } from "../../../ui/controls/Button";
import { buttonClass } from "../../../ui/controls/buttonClass";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { RouteLeaveModalWarning } from "../../../ui/navigation/RouteLeaveModalWarning";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { FileDropZone } from "../../../ui/uploads/FileDropZone";
import type { CompanyDocumentLineFragment } from "../documents-drive-data/DocumentsDriveData.generated";
import { ChosenFiles } from "./ChosenFiles";
import { FileErrorList } from "./FileErrorList";
import { allowedExtensions, documentImportFileTypes } from "./importableFiles";
import { useDocumentImport } from "./useDocumentImport";

interface DocumentImportFormProps {
  folderId: string;
  /** The form must stay while files are on their way. */
  onBusyChange: (isBusy: boolean) => void;
  onDocumentCreated: (documents: CompanyDocumentLineFragment[]) => void;
}

/**
 * Start of two key paths: documentsCreate holds the texts of the form, documentCreate the
 * description.
 */
const texts = "companyDrive.admin.modal";

export const DocumentImportForm = (props: DocumentImportFormProps) => {
  const { t } = useTranslation("translation", { keyPrefix: `${texts}.documentsCreate.form` });
  const { entries, choose, isBusy, waitingCount, run } = useDocumentImport(props);
  // Counts from the moment files wait, before any import has started. The route warning below
  // depends on isBusy instead.
  useUnsaved(waitingCount > 0);
  // The index is that of the entry, not of the error, so it stays a unique key when two files
  // share a name and a message. Entries without an error add nothing.
  const errors = entries.flatMap(({ file, error }, index) =>
    error ? [{ index, message: t(`errors.${error}`, { fileName: file.name }) }] : [],
  );
  // Files that failed or were refused don't count. With 3 of 4 entries imported the bar stands at
  // 75, and it stays below 100 if one can't be imported.
  const imported = entries.filter(({ document }) => document).length;
  const progress = { done: imported, total: entries.length };

  return (
    <form
      className="flex flex-col gap-4"
      onSubmit={(event) => {
        event.preventDefault();
        // React passes events up through portals to parent components, so a form around this one
        // would otherwise be submitted too.
        event.stopPropagation();
        // The button is disabled when nothing waits, but the submit event is checked here as well,
        // so a running import isn't started twice.
        if (!isBusy && waitingCount) void run();
      }}
    >
      <Text as="div" className="text-neutral-dark">
        <Translation
          i18nKey={`translation:${texts}.documentCreate.description`}
          values={{ allowedExtensions }}
          components={{ 1: <br />, 2: <strong />, 3: <br />, 4: <strong /> }}
        />
      </Text>
      <FileDropZone
        multiple
        accept={toAcceptAttribute(documentImportFileTypes)}
        disabled={isBusy}
        onFiles={choose}
      >
        <span className={buttonClass({ variant: "stroke", color: "neutral", size: "small" })}>
          {t("button.import.label")}
        </span>
      </FileDropZone>
      {entries.length ? (
        <ChosenFiles entries={entries} />
      ) : (
        <Text type="caption" className="text-center text-neutral-medium">
          {t("content.empty")}
        </Text>
      )}
      <FileErrorList errors={errors} />
      {isBusy && entries.length > 1 && (
        <div className="flex items-center gap-3 text-caption text-neutral-dark tabular-nums">
          <ProgressBar
            className="grow"
            value={(imported / entries.length) * 100}
            label={t("progress", progress)}
          />
          {t("progress", progress)}
        </div>
      )}
      <Button type="submit" fluid iconLeft="download" disabled={!waitingCount} loading={isBusy}>
        {t("submit.label")}
      </Button>
      <RouteLeaveModalWarning shouldPrompt={isBusy} />
    </form>
  );
};
