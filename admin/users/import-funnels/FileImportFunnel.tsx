/*
 * Leads through the steps of an import and holds what they produce, so that a step finds its
 * values again when one goes back to it. Each step hands its result to a callback here, which
 * stores it and shows the next step; the mapping step ends in the upload. The page around it
 * triggers the step on screen through one shared handle, and going back only changes the step.
 */
import { startTransition, useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import type { ImportFileContent } from "../../../core/imports/inputHeaders";
import { toast } from "../../../core/notices/toasts";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import type { ImportMapping, MappingDraft } from "../import-fields/importMapping";
import { isAdding, type UserImportKind } from "../import-fields/userImportKind";
import { useImportFileReader } from "../import-reading/useImportFileReader";
import { useFieldsMappingStepQuery } from "../import-fields/ImportFields.generated";
import { FieldsMappingStep, loadMappingStep, UserEditCohortStep } from "./heavySteps";
import { ImportFileStep } from "./ImportFileStep";
import { ImportFunnelPage } from "./ImportFunnelPage";
import type { UserSelection } from "./userEditCohortStepSchema";
import { useUsersImportUpload } from "./useUsersImportUpload";

type Step = "import-file" | "mapping" | "selection";

export interface FunnelProps {
  /** The heading of the page. */
  title: string;
  /** The server has the file, and will go through it. */
  onFunnelCompleted: () => unknown;
}

interface FileImportFunnelProps extends FunnelProps {
  funnelType: UserImportKind;
  /**
   * Never empty, as the first entry is where the funnel starts. The callbacks move on to
   * "import-file" and "mapping" by name, so a list that leads there must contain them, or the page
   * can't find its position.
   */
  steps: readonly [Step, ...Step[]];
  texts: { previous: string; next: string; confirm: string; error: string };
  /** Keeps the mapping for the company's next import. */
  saveMapping?: (mapping: ImportMapping) => Promise<unknown>;
}

/** People by file: whom it may concern, the file, its columns, then the upload. */
export const FileImportFunnel = ({
  title,
  onFunnelCompleted,
  funnelType,
  steps,
  texts,
  saveMapping,
}: FileImportFunnelProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components" });
  const { track } = useTracking();
  const { id: companyId } = useSelectedCompany();
  const upload = useUsersImportUpload(companyId, funnelType);
  const { getInputHeadersFromFile } = useImportFileReader();
  // Passed to whichever step is on screen, so submit always means that one.
  const handle = useRef<ImportStepHandle>(null);
  const [step, showStep] = useState<Step>(steps[0]);
  // A step stays until the next one has loaded: its buttons would do nothing.
  const setStep = (next: Step) => startTransition(() => showStep(next));
  useEffect(() => void loadMappingStep(), []);
  // As its code, it is there by the time that the file is chosen.
  useFieldsMappingStepQuery({ variables: { companyId } });
  const [selection, setSelection] = useState<UserSelection>({ cohort: { mode: "ALL" } });
  const [chosen, setChosen] = useState<ImportFileContent & { file: File }>();
  // Not cleared when another file is taken: the mapping step gets it as the earlier draft, next to
  // the new headers.
  const [draft, setDraft] = useState<MappingDraft>();
  // Adding people starts with their e-mail as identifier. The other kinds have none until the
  // mapping step sets it, and send refuses to go on without one.
  const [uidField, setUidField] = useState(isAdding(funnelType) ? "email" : undefined);

  const takeFile = async (file: File) => {
    try {
      // The file is read before anything is stored, so a failed reading leaves the former file and
      // the step as they were.
      setChosen({ file, ...(await getInputHeadersFromFile(file)) });
      setStep("mapping");
    } catch {
      // It was changed or moved since it was chosen.
      toast.error(texts.error);
    }
  };
  const send = async (mapping: ImportMapping) => {
    // The errors thrown below only lead to the catch: the user sees the general error text, not
    // their messages.
    try {
      if (!uidField) throw new Error("No identifier selected");
      // Comes before the upload: if saving fails nothing is uploaded, and if the upload fails the
      // mapping has still been kept.
      await saveMapping?.(mapping);
      if (!chosen) throw new Error("No file selected");
      const { file, inputHeaders } = chosen;
      // Counts attempts, as it runs before the upload is known to succeed.
      track("a_import_confirm-button_click", { import_type: importActionKey(funnelType) });
      await upload({ file, mapping, inputHeaders, uidField });
    } catch {
      toast.error(texts.error);
      return;
    }
    // Outside the try, so that a failure after a successful upload isn't reported as a failed
    // import. It goes on to the caller instead.
    await onFunnelCompleted();
  };

  // Counted from 1 in the steps of this funnel: with a selection before it, "import-file" is
  // number 2, without one it is 1.
  const number = { step: steps.indexOf(step) + 1 };
  const headings = {
    selection: t("UserEditCohortStep.title"),
    "import-file": t("ImportFileStep.title", number),
    mapping: t("FieldsMappingStep.title", number),
  };
  const content = () => {
    switch (step) {
      case "selection":
        return (
          <UserEditCohortStep
            ref={handle}
            funnelType="update"
            defaultValues={selection}
            onSubmit={(values) => {
              setSelection(values);
              setStep("import-file");
            }}
          />
        );
      // The cohort is passed on only if the funnel has a selection step; otherwise the default of
      // everybody would look like a choice.
      case "import-file":
        return (
          <ImportFileStep
            ref={handle}
            funnelType={funnelType}
            defaultValues={chosen}
            cohort={steps.includes("selection") ? selection.cohort : undefined}
            onSubmitted={takeFile}
          />
        );
      case "mapping":
        return (
          <FieldsMappingStep
            ref={handle}
            funnelType={funnelType}
            inputHeaders={chosen?.inputHeaders ?? []}
            setUidField={setUidField}
            earlier={draft}
            onChange={setDraft}
            onSubmit={({ headers }) => send(headers)}
          />
        );
    }
  };

  return (
    <ImportFunnelPage
      title={title}
      kind={funnelType}
      steps={steps}
      step={step}
      onStepChange={setStep}
      heading={headings[step]}
      introduction={step === "mapping" && t("FieldsMappingStep.subtitle")}
      previousLabel={texts.previous}
      nextLabel={step === "mapping" ? texts.confirm : texts.next}
      handle={handle}
    >
      {content()}
    </ImportFunnelPage>
  );
};
