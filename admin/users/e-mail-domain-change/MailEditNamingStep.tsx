/*
 * Asks for the domain that the chosen people's addresses are to get, and shows how many people the
 * cohort counts. The count is queried when the step opens and once more when the form is sent; the
 * domain goes to the caller if both numbers agree, and otherwise a notice appears and nothing is
 * handed on. The same cohort feeds the export behind the download button. Sending can start from
 * outside as well, since the ref is passed straight to the form.
 */
import { useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { showApiError } from "../../../core/errors/showApiError";
import { toast } from "../../../core/notices/toasts";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { cohortToUsersFilter } from "../../../features/targeting/audience/cohortToUsersFilter";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { defaultCohortAdditionalFilters } from "../../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { exportCohort } from "../../../features/targeting/recipients-preview/exportCohort";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import { useMailEditNamingStepQuery } from "./EMailDomainChange.generated";
import { mailDomainSchema } from "./mailDomainSchema";

interface MailEditNamingStepProps {
  /**
   * Both the count and the export are built from this one value, so a change to it must suit both.
   */
  cohort: CohortUserValue;
  /** Takes the domain without blanks around it. */
  onSubmitted: (domain: string) => unknown;
  ref?: Ref<ImportStepHandle>;
}

/** The new domain of the chosen people's addresses, and how many people that is. */
export const MailEditNamingStep = ({ cohort, onSubmitted, ref }: MailEditNamingStepProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.MailEditNamingStep" });
  const { id: companyId } = useSelectedCompany();
  useTrackOnMount("a_import_mail-edit-step_view", { import_type: importActionKey("emails-edit") });
  // Asked of the server and not read from the Apollo cache, so that the number shown is a fresh
  // one. The cohort's filter is spread last: where it has a key that the company defaults have
  // too, the cohort's value wins.
  const { data, error, refetch } = useMailEditNamingStepQuery({
    fetchPolicy: "network-only",
    variables: {
      filter: { ...defaultCohortAdditionalFilters(companyId), ...cohortToUsersFilter(cohort) },
    },
  });
  const form = useSchemaForm({
    validationSchema: z.object({
      name: mailDomainSchema({ required: t("required"), invalidFormat: t("invalidFormat") }),
    }),
    defaultValues: { name: "" },
  });
  // Undefined until the first answer has come, which the code below tells apart from a count of 0.
  const count = data?.cohortUserPreviewCount.userCount;
  const [isLoading, setIsLoading] = useState(false);
  // A failed export ends in showApiError instead of a rejection, so the line that takes the button
  // out of its loading state is reached in that case too.
  const download = async () => {
    setIsLoading(true);
    const people = { value: cohort, granteeTypes: ["USER"] as const, companyId };
    await exportCohort({ ...people, exportFullUsers: true }).catch(showApiError);
    setIsLoading(false);
  };

  /** It can't be undone: other people than were counted are shown before they are changed. */
  const submit = async (domain: string) => {
    // A failed refetch becomes undefined here instead of rejecting; the number already on screen
    // then stands in for the new one.
    const answer = await refetch().catch(() => undefined);
    const countNow = answer?.data?.cohortUserPreviewCount.userCount ?? count;
    // Here count is still the number from the render in which the form was sent. With 12 shown and
    // 13 counted now, the notice appears and the step stays; the refetch has put 13 on screen, so
    // sending again compares 13 with 13 and goes on. Without a first number there is nothing to
    // compare.
    if (count !== undefined && countNow !== count) return toast.info(t("changed"));
    return onSubmitted(domain);
  };

  // The info text gets 0 while the first count is under way, and an error message takes its place
  // when the query fails. The download button stands outside that choice and is there in both
  // cases.
  return (
    <Form
      ref={ref}
      form={form}
      onValid={({ name }) => submit(name)}
      className="flex flex-col gap-5"
    >
      <HeldFields className="flex items-start gap-2">
        <span aria-hidden className="mt-10 shrink-0 text-neutral-dark">
          {t("collabs")}
        </span>
        <FormField name="name" label={t("label")} required className="max-w-88">
          <TextField
            placeholder={t("placeholder")}
            autoCapitalize="none"
            autoComplete="off"
            inputMode="url"
            spellCheck={false}
          />
        </FormField>
      </HeldFields>
      <Alert>
        {error ? (
          t("countFailed")
        ) : (
          <Translation
            i18nKey="usersImport:components.MailEditNamingStep.info"
            count={count ?? 0}
          />
        )}
        <Button
          variant="ghost"
          size="small"
          loading={isLoading}
          onClick={() => void download()}
          className="-ml-3 flex underline"
        >
          {t("download")}
        </Button>
      </Alert>
      <Alert color="warning">
        <strong className="block">{t("alert1")}</strong>
        <Translation i18nKey="usersImport:components.MailEditNamingStep.alert2" />
      </Alert>
    </Form>
  );
};
