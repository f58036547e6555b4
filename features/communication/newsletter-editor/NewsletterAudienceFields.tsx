import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import type { UserStatus } from "../../../core/graphql/types.generated";
import { FormField } from "../../../ui/forms/FormField";
import { CohortUserField } from "../../targeting/editor/CohortUserField";
import { CohortExportFeature } from "../../targeting/recipients-preview/cohortExportFeature";
import { CohortUserPreview } from "../../targeting/recipients-preview/CohortUserPreview";
import { CohortWarningBanner } from "../../targeting/recipients-preview/CohortWarningBanner";
import { ConsentField } from "./ConsentField";
import { ConsentNote } from "./ConsentNote";
import { newsletterConsentFilters } from "./newsletterConsentFilters";
import type { NewsletterFormValues } from "./newsletterFormSchema";

const activated: UserStatus[] = ["ACTIVATED"];
const everybody: UserStatus[] = ["ACTIVATED", "CREATED", "INVITED"];

/** Who receives the newsletter, and how many that are. */
export const NewsletterAudienceFields = ({
  includesNotActivated,
}: {
  includesNotActivated: boolean;
}) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.newsletterForm.fields" });
  const consent = useWatch<NewsletterFormValues, "consentEnforcement">({
    name: "consentEnforcement",
  });
  const cohort = useWatch<NewsletterFormValues, "cohort">({ name: "cohort" });
  const consentFilters = newsletterConsentFilters(includesNotActivated);
  return (
    <>
      <FormField
        name="consentEnforcement"
        label={t("consentEnforcement.label")}
        note={<ConsentNote />}
      >
        <ConsentField consentFilters={consentFilters} />
      </FormField>
      <div className="flex flex-col gap-4">
        <FormField name="cohort" label={t("cohort.label")} note={t("cohort.note")}>
          <CohortUserField
            statusFilter={consent === "allUsers" && includesNotActivated ? everybody : activated}
          />
        </FormField>
        <CohortUserPreview
          // Other people are counted now: nothing of the last choice may stay in sight.
          key={consent}
          frozen
          value={cohort}
          additionalFilters={consentFilters[consent]}
          cohortExportFeature={CohortExportFeature.NEWSLETTER}
        />
        <CohortWarningBanner value={cohort} />
      </div>
    </>
  );
};
