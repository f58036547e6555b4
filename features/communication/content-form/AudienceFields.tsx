/*
 * Lets the administrator choose a cohort and shows at once what the choice comes to.
 * CohortUserField sits in the form field "cohort", and the watched value of that same field feeds
 * the preview and the warning banner, so neither keeps a copy of its own. The preview is further
 * narrowed by default filters made from the id of the selected company.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { FormField } from "../../../ui/forms/FormField";
import { CohortUserField } from "../../targeting/editor/CohortUserField";
import { CohortExportFeature } from "../../targeting/recipients-preview/cohortExportFeature";
import { CohortUserPreview } from "../../targeting/recipients-preview/CohortUserPreview";
import { CohortWarningBanner } from "../../targeting/recipients-preview/CohortWarningBanner";
import { defaultCohortAdditionalFilters } from "../../targeting/recipients-preview/defaultCohortAdditionalFilters";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import type { ContentName } from "./ContentForm";

/** Who may read an article or a post, and how many that are. */
export const AudienceFields = ({ content }: { content: ContentName }) => {
  const { t } = useTranslation("communication", {
    keyPrefix: `forms.${content}Form.fields.cohort`,
  });
  const { id } = useSelectedCompany();
  // No control is passed, so a form provider is needed above. Watching, rather than reading once,
  // is what draws the preview again when the cohort changes.
  const cohort = useWatch<{ cohort: CohortUserValue }, "cohort">({ name: "cohort" });
  return (
    <div className="flex flex-col gap-4">
      <FormField name="cohort" label={t("label")}>
        <CohortUserField />
      </FormField>
      <CohortUserPreview
        value={cohort}
        additionalFilters={defaultCohortAdditionalFilters(id)}
        cohortExportFeature={
          CohortExportFeature[content === "article" ? "ARTICLES" : "PUBLICATION"]
        }
      />
      <CohortWarningBanner value={cohort} />
    </div>
  );
};
