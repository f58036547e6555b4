/*
 * Takes chosen files through an import into one folder and keeps an entry with the outcome for
 * each. Choosing files rebuilds the entries through toImport, run hands them to importFiles, which
 * gets the upload and create steps, and each outcome is put back at its own index. The busy state
 * is kept here and mirrored to the caller. The drive is refreshed once a run has created
 * something, and again on unmount if an entry failed.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useAttachmentCreate } from "../../../ui/uploads/useAttachmentCreate";
import { useRefreshDrive } from "../documents-drive-admin-actions/useRefreshDrive";
import type { CompanyDocumentLineFragment } from "../documents-drive-data/DocumentsDriveData.generated";
import { useCompanyDocumentCreateMutation } from "./DocumentImport.generated";
import { importFiles, isWaiting, toImport, type ImportedFile } from "./importFiles";

type Entry = ImportedFile<{ id: string; originalName: string }, CompanyDocumentLineFragment>;

interface DocumentImport {
  folderId: string;
  onBusyChange: (isBusy: boolean) => void;
  onDocumentCreated: (documents: CompanyDocumentLineFragment[]) => void;
}

/** The chosen files, and their way into the folder. */
export const useDocumentImport = ({
  folderId,
  onBusyChange,
  onDocumentCreated,
}: DocumentImport) => {
  const { t } = useTranslation("translation");
  const [entries, setEntries] = useState<Entry[]>([]);
  const [isBusy, setIsBusy] = useState(false);
  const upload = useAttachmentCreate({ type: "DOCUMENT" });
  const [createDocument] = useCompanyDocumentCreateMutation();
  const refreshDrive = useRefreshDrive();

  // Throws when the answer has no payload, so importFiles gets a rejection and not an empty
  // document.
  const create = async ({ id: fileId, originalName: name }: NonNullable<Entry["upload"]>) => {
    const { data } = await createDocument({ variables: { input: { folderId, fileId, name } } });
    if (!data?.companyDocumentCreate) throw new Error("The document was not created");
    return data.companyDocumentCreate.companyDocument;
  };
  const setBusy = (value: boolean) => {
    setIsBusy(value);
    onBusyChange(value);
  };

  const run = async () => {
    // A running copy, because entries stays as it was when run was called; each outcome adds to
    // the ones before it.
    const results = [...entries];
    setBusy(true);
    await importFiles(entries, {
      upload,
      create,
      onEnd: (index, result) => {
        results[index] = result;
        setEntries([...results]);
      },
    });
    setBusy(false);
    // A folder that is gone would take this dialog away, and the names of the files with it.
    if (results.some(({ document }) => document)) refreshDrive();
    // Files that failed stay in the dialog, named, for another try.
    if (results.some((entry, index) => !entry.document && isWaiting(entries[index]!))) return;
    toast.success(t("companyDrive.admin.modal.documentCreate.submit.success"));
    // Results start from the entries, so with two documents kept from an earlier run and one made
    // now, three are handed over.
    onDocumentCreated(results.flatMap(({ document }) => document ?? []));
  };

  // Of a file that failed, only the answer may have been lost.
  const leave = useEffectEvent(() => {
    if (entries.some(({ error }) => error === "failed")) refreshDrive();
  });
  // The cleanup runs on unmount, and the effect event lets it read the latest entries and not
  // those of the first render.
  useEffect(() => () => leave(), []);

  return {
    entries,
    choose: (files: File[]) => setEntries(toImport(files, entries)),
    isBusy,
    waitingCount: entries.filter(isWaiting).length,
    run,
  };
};
