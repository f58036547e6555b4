/*
 * Shows the audience editor in five settings, inside a demo admin account and a demo company. The
 * first is a working form: the field writes the cohort into the form state, a watch hands unsaved
 * edits to the warning banner and the recipients preview, and a valid submit prints the cohort as
 * JSON. The four others do without a form and keep the value in local state, starting from cohorts
 * that put the editor in particular situations. The form reads the selected company, so it has to
 * stay under the wrappers that the default export puts around it.
 */
import { useState } from "react";
import { useWatch } from "react-hook-form";
import * as z from "zod/mini";
import type { CohortUserValue } from "../../features/targeting/audience/cohortUserValue";
import { CohortUser, type CohortUserProps } from "../../features/targeting/editor/CohortUser";
import { CohortUserField } from "../../features/targeting/editor/CohortUserField";
import { cohortUserSchema } from "../../features/targeting/editor/cohortUserSchema";
import { CohortUserPreview } from "../../features/targeting/recipients-preview/CohortUserPreview";
import { CohortWarningBanner } from "../../features/targeting/recipients-preview/CohortWarningBanner";
import { defaultCohortAdditionalFilters } from "../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { useSelectedCompany } from "../../frame/layout/AuthenticatedLayoutContext";
import { Form } from "../../ui/forms/Form";
import { FormField } from "../../ui/forms/FormField";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { DemoAccount } from "../DemoAccount";
import { DemoCompany } from "../DemoCompany";
import { Specimen } from "../Specimen";

const schema = z.object({ cohort: cohortUserSchema() });

const AudienceForm = () => {
  const { id } = useSelectedCompany();
  // Stays empty until the first valid submit. The text is already indented by two spaces, and
  // whitespace-pre-wrap on the output keeps that layout.
  const [saved, setSaved] = useState("");
  const form = useSchemaForm({
    validationSchema: schema,
    defaultValues: { cohort: { mode: "ALL" } },
  });
  // Subscribes to the cohort, so an edit renders this component again and the banner and the
  // preview follow what is being chosen, not what was last saved.
  const cohort = useWatch({ control: form.control, name: "cohort" });
  return (
    <Form
      form={form}
      onValid={(values) => setSaved(JSON.stringify(values.cohort, null, 2))}
      className="flex w-full flex-col gap-4"
    >
      <FormField name="cohort" label="Who receives it">
        <CohortUserField />
      </FormField>
      <CohortWarningBanner value={cohort} />
      <CohortUserPreview
        value={cohort}
        additionalFilters={defaultCohortAdditionalFilters(id)}
        cohortExportFeature="articles"
      />
      <SubmitButton>Save</SubmitButton>
      <output className="text-caption whitespace-pre-wrap">{saved}</output>
    </Form>
  );
};

/**
 * start only seeds the state: giving another one later has no effect until the editor is mounted
 * again. value and onChange come after the spread, so they win over the same props passed by a
 * caller.
 */
const Editor = ({ start, ...props }: CohortUserProps & { start: CohortUserValue }) => {
  const [value, setValue] = useState(start);
  return <CohortUser {...props} value={value} onChange={setValue} />;
};

/**
 * No seniority can be both at least 12 and at most 6, which gives the editor a criterion in error,
 * while the children's ages from 3 to 10 form a proper range.
 */
const chosen: CohortUserValue = {
  mode: "FILTER",
  filters: {
    contract: ["CDI", "CDD", "Alternance", "Stage", "Intérim"],
    seniority: { gte: 12, lte: 6 },
    children: { has: true, age: { gte: 3, lte: 10 } },
    customFields: [{ key: "team", type: "STRING", value: ["Nord"] }],
  },
};

export default function Audiences() {
  return (
    <DemoAccount as="admin">
      <DemoCompany>
        <Specimen title="In a form, with what it reaches">
          <AudienceForm />
        </Specimen>
        <Specimen title="Chosen criteria, one wrong and one on a field that is gone">
          <Editor start={chosen} />
        </Specimen>
        <Specimen title="All but some">
          <Editor start={{ mode: "SELECT", isExclusionMode: true, userIds: [] }} />
        </Specimen>
        <Specimen title="Chosen by hand, one of whom has left since">
          <Editor start={{ mode: "SELECT", userIds: ["user-1", "user-4"] }} />
        </Specimen>
        <Specimen title="An audience that may only widen">
          <Editor
            start={{ mode: "FILTER", filters: { contract: ["CDI"], seniority: { gte: 6 } } }}
            modes={["ALL", "FILTER"]}
            storedIn="ticket"
            options={{ contract: { requiredItems: ["CDI"] }, seniority: { gte: 6 } }}
            disabled
          />
        </Specimen>
      </DemoCompany>
    </DemoAccount>
  );
}
