/*
 * Previews who the unsaved answers of the grantees' form would reach. It watches four form values,
 * so the preview follows each change without a save, and passes them on in the shape the preview
 * takes.
 */
import { useFormContext, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { CohortUserPreview } from "../../../features/targeting/recipients-preview/CohortUserPreview";
import { CohortWarningBanner } from "../../../features/targeting/recipients-preview/CohortWarningBanner";
import { defaultCohortAdditionalFilters } from "../../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Alert } from "../../../ui/feedback/Alert";
import type { SubventionGranteesFormValues } from "./subventionGranteesSchema";

/** How many shares the answers so far give out. */
export const GranteesCount = () => {
  const { t } = useTranslation("translation", {
    keyPrefix: "SubventionGranteesStep.granteesFrozen",
  });
  const { id } = useSelectedCompany();
  const { control } = useFormContext<SubventionGranteesFormValues>();
  // The order of the names must match the order of the destructured variables, since the values
  // come back as an array.
  const [cohort, granteeTypes, frozen, frozenAt] = useWatch({
    control,
    name: ["cohort", "grantees", "frozen", "frozenAt"],
  });
  // While the question is open, the `frozen` prop is left out rather than passed as undefined. A
  // day chosen earlier stays in the form but is passed as null once the list is closed: with
  // frozen true and 1 January 2050 the preview gets null, with frozen false it gets the day. The
  // warning banner is also shown while the question is still unanswered.
  return (
    <>
      <CohortUserPreview
        value={cohort}
        granteeTypes={granteeTypes}
        {...(frozen !== undefined && { frozen })}
        frozenAt={frozen ? null : (frozenAt ?? null)}
        additionalFilters={defaultCohortAdditionalFilters(id)}
        cohortExportFeature="subventions"
        whenEmpty={
          // Nobody can come to match later, whatever the way of choosing.
          frozen && (
            <Alert color="danger" role="status">
              {t("nobody")}
            </Alert>
          )
        }
      />
      {!frozen && <CohortWarningBanner value={cohort} />}
    </>
  );
};
