/*
 * Collects the name and type of an allowance, then creates it or updates the one that the funnel
 * already holds. A submit goes through save, which picks between creating, updating with a reset
 * of the later steps, and changing the name alone. The resulting allowance goes to onSuccess, and
 * errors thrown on the way end in a single catch. The funnel's type is dispatched before any
 * request, so the shared state knows it even while saving.
 */
import i18next from "i18next";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type {
  SubventionCreateInput,
  SubventionUpdateInput,
} from "../../../core/graphql/types.generated";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { CustomSubventionIconImage, SubventionIconImage } from "../../../ui/pictures/pictures";
import { Translation } from "../../../ui/text/Translation";
import { subventionNameMaxLength } from "../allowance-recap/subventionNameMaxLength";
import {
  useSubventionFunnelUpdateMutation,
  type SubventionFragment,
} from "../allowance-record/AllowanceRecord.generated";
import { SelectionBox } from "../funnel-frame/SelectionBox";
import { StepCard } from "../funnel-frame/StepCard";
import { SubventionCreationBottomBar } from "../funnel-frame/SubventionCreationBottomBar";
import { getStepResetFields } from "../funnel-state/getStepResetFields";
import { SubventionFunnelStep, SubventionFunnelType } from "../funnel-state/subventionFunnel";
import { useKeptStep } from "../funnel-state/useKeptStep";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { useSubventionCreationStepCreateMutation } from "./SubventionCreationStep.generated";

/**
 * What the form holds. The type is translated to the isCustom flag only when saving.
 */
interface CreationValues {
  name: string;
  type: SubventionFunnelType;
}

interface SubventionCreationStepProps {
  subventionId?: string | undefined;
  /**
   * Given when there is something to show again; without it the form begins with an empty name and
   * the TEMPLATE type.
   */
  defaultValues?: CreationValues | undefined;
  onSuccess: (subvention: SubventionFragment) => void;
}

/**
 * Trimming comes first, so both length checks see the trimmed name: three spaces become "" and
 * fail as a missing name, and spaces at the ends don't count towards the maximum.
 */
const schema = z.object({
  name: z.string().check(
    z.trim(),
    z.maxLength(subventionNameMaxLength),
    z.minLength(1, {
      // A function, so the message is looked up when the error arises; this schema is built once
      // at import, before a language need be ready.
      error: () => i18next.t("translation:SubventionCreationStep.name.required"),
    }),
  ),
  type: z.enum(SubventionFunnelType, {
    error: () => i18next.t("translation:SubventionCreationStep.type.required"),
  }),
});

/**
 * The form and the bottom bar must be given the same id.
 */
const formId = "subvention-creation-step";

/** Names an allowance and decides whether it follows a scheme. */
export const SubventionCreationStep = ({
  subventionId,
  defaultValues,
  onSuccess,
}: SubventionCreationStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionCreationStep" });
  const { id: companyId } = useSelectedCompany();
  // Whether an allowance exists here, and not the subventionId prop, decides between creating and
  // updating.
  const {
    state: { subvention },
    dispatch,
  } = useSubventionFunnelState();
  const [create] = useSubventionCreationStepCreateMutation();
  const [update] = useSubventionFunnelUpdateMutation();
  const readKept = useKeptStep();
  const tellFailure = useFunnelFailure(subventionId);
  // Passing the defaults as values too makes the form take over new ones that arrive after mount.
  const form = useSchemaForm<CreationValues>({
    validationSchema: schema,
    mode: "onChange",
    defaultValues: defaultValues ?? { name: "", type: SubventionFunnelType.TEMPLATE },
    // The recap above can rename it.
    values: defaultValues,
  });
  const { isValid, isSubmitting } = useFormState({ control: form.control });
  // Drives which of the two boxes is shown as selected, since they are set by code and not bound
  // as inputs.
  const chosen = useWatch({ control: form.control, name: "type" });
  useTrackOnMount("a_benefits_taxation-type-step_view");

  // Takes the id as an argument because it serves two cases: the allowance in the funnel's state,
  // and a draft just created that isn't there yet.
  const change = async (id: string, input: SubventionUpdateInput) => {
    const { data } = await update({ variables: { subventionId: id, input } });
    // An answer without a payload counts as a failure; otherwise the caller would go on with no
    // allowance.
    if (!data?.subventionUpdate) throw new Error("The allowance was not changed");
    return data.subventionUpdate.subvention;
  };
  // The first function creates the allowance and wraps it in an object; the second updates the one
  // already created and replaces latest in that object. The wrapper lets both share one record, so
  // the id for a further change comes from the newest answer.
  const draft = useDraftOnce(
    async (input: SubventionCreateInput) => {
      const { data } = await create({ variables: { companyId, input } });
      if (!data?.subventionCreate) throw new Error("The allowance was not created");
      return { latest: data.subventionCreate.subvention };
    },
    async (created, input) => {
      created.latest = await change(created.latest.id, input);
    },
  );

  // Gets the full values and those that changed. If changed has a type, the update also sends the
  // reset fields of the CREATION step, because later choices depend on whether a scheme is
  // followed. For example, going from TEMPLATE to CUSTOM sends the name, isCustom true and the
  // reset fields in one update.
  const save = async ({ name, type }: CreationValues, changed: Partial<CreationValues>) => {
    dispatch({ type: "SET_FUNNEL_TYPE", funnelType: type });
    // TEMPLATE gives isCustom false and CUSTOM gives true.
    const input = { name, isCustom: type === SubventionFunnelType.CUSTOM };
    // The draft's latest is returned, so a stored change yields the updated allowance and not the
    // first one.
    if (!subvention) return (await draft.store(input)).latest;
    // Another name takes nothing away from what the later steps have chosen.
    if ("type" in changed)
      return change(subvention.id, {
        ...input,
        ...getStepResetFields(SubventionFunnelStep.CREATION),
      });
    // Reached when the type is unchanged. What readKept returns is used if there is something;
    // otherwise only the name is sent, so neither isCustom nor the later steps are touched.
    return (await readKept(changed)) ?? change(subvention.id, { name });
  };
  // The one place where failures are caught: save and change simply throw. onSuccess runs only
  // after the save has resolved, so the funnel doesn't move on from a failed one.
  const submit = async (values: CreationValues, changed: Partial<CreationValues>) => {
    try {
      onSuccess(await save(values, changed));
    } catch (error) {
      tellFailure(error);
    }
  };
  // Returns the click handler for a box. Marking the field dirty matters, because save relies on
  // being told which values changed.
  const choose = (type: SubventionFunnelType) => () =>
    form.setValue("type", type, { shouldDirty: true, shouldValidate: true });

  return (
    <Form id={formId} form={form} onValid={submit} className="flex flex-col gap-4">
      <StepCard
        heading={t("title")}
        info={
          <Translation
            i18nKey="translation:SubventionCreationStep.infoBox"
            components={{ 2: <strong /> }}
          />
        }
      >
        <div role="radiogroup" aria-label={t("title")} className="grid gap-4 lg:grid-cols-2">
          <SelectionBox
            type="radio"
            id="exonere"
            name="type"
            title={t("exonerated.label")}
            icon={SubventionIconImage}
            tooltip={t("exonerated.tooltip")}
            description={t("exonerated.description")}
            selected={chosen === SubventionFunnelType.TEMPLATE}
            onClick={choose(SubventionFunnelType.TEMPLATE)}
          />
          <SelectionBox
            type="radio"
            id="custom"
            name="type"
            title={t("custom.label")}
            icon={CustomSubventionIconImage}
            tooltip={t("custom.tooltip")}
            description={t("custom.description")}
            selected={chosen === SubventionFunnelType.CUSTOM}
            onClick={choose(SubventionFunnelType.CUSTOM)}
          />
        </div>
        <FormField
          name="name"
          label={t("name.label")}
          appendToLabel={
            <Tooltip label={t("name.tooltip")} placement="top">
              <KitIcon name="InfoCircleOutline" size={16} className="text-neutral-medium" />
            </Tooltip>
          }
          className="max-w-126"
        >
          <TextField
            placeholder={t("name.placeholder")}
            maxLength={subventionNameMaxLength}
            autoComplete="off"
          />
        </FormField>
      </StepCard>
      <SubventionCreationBottomBar formId={formId} isValid={isValid} submitLoading={isSubmitting} />
    </Form>
  );
};
