import { useState } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { CheckboxGroup } from "../../../ui/forms/inputs/CheckboxGroup";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { FilterDrawer } from "../../../ui/overlays/FilterDrawer";
import {
  canFilterSessions,
  participationsFilterSchema,
  toRegistrationFilter,
  type ParticipationsFilterValues,
  type RegistrationFilter,
} from "./participationsFilterSchema";
import type { GatheringAdminParticipationsFilterGatheringFragment } from "./ParticipationsTables.generated";

interface AdminParticipationsFilterProps {
  gathering: GatheringAdminParticipationsFilterGatheringFragment;
  /** An answer that can't be changed, and the sessions to begin with. */
  forcedFilter?: RegistrationFilter;
  onFilterChange: (filter: RegistrationFilter | undefined) => void;
}

const capital = "inline-block first-letter:uppercase";
const formId = "participations-filter";

/** Narrows a list of people by their answer and the sessions they join. */
export const AdminParticipationsFilter = ({
  gathering: { access, sessions },
  forcedFilter,
  onFilterChange,
}: AdminParticipationsFilterProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.adminParticipationsFilter" });
  const [isOpen, setIsOpen] = useState(false);
  const initial: ParticipationsFilterValues = {
    registration: forcedFilter?.registrationStatus ?? null,
    sessions: forcedFilter?.registeredSessionIds ?? [],
  };
  const [saved, setSaved] = useState(initial);
  const form = useSchemaForm({
    validationSchema: participationsFilterSchema,
    defaultValues: initial,
  });
  const registration = useWatch({ control: form.control, name: "registration" });
  const isForced = Boolean(forcedFilter?.registrationStatus);
  const count =
    Number(!isForced && Boolean(saved.registration)) + Number(Boolean(saved.sessions?.length));

  const open = (opened: boolean) => {
    // What was chosen but not saved doesn't come back.
    if (opened) form.reset(saved);
    setIsOpen(opened);
  };
  const save = (values: ParticipationsFilterValues) => {
    setSaved(values);
    onFilterChange(toRegistrationFilter(values));
    setIsOpen(false);
  };

  return (
    <FilterDrawer
      opened={isOpen}
      onOpenChange={open}
      label={count ? t("ctaActive", { activeFilterCount: count }) : t("cta")}
      isActive={count > 0}
      title={<span className="sr-only">{t("cta")}</span>}
      resetText={t("reset")}
      cancelText={<span className={capital}>{t("cancel")}</span>}
      submitText={t("submit")}
      onReset={() => form.reset(initial)}
      formId={formId}
    >
      <Form id={formId} form={form} onValid={save} className="flex flex-col gap-8">
        <FormField
          name="registration"
          label={<span className={capital}>{t("registration.title")}</span>}
        >
          <ChoiceList
            disabled={isForced}
            items={[
              { value: "REGISTERED", label: t("registration.registred") },
              { value: "INVITED", label: t("registration.invited") },
              ...(access?.mode === "TARGETED"
                ? [
                    {
                      value: "REGISTERED_NOT_TARGETED",
                      label: t("registration.registredNotTargeted"),
                    },
                  ]
                : []),
            ]}
          />
        </FormField>
        {sessions.length > 1 && canFilterSessions({ registration }) && (
          <FormField name="sessions" label={t("sessions.title")}>
            <CheckboxGroup items={sessions.map(({ id, name }) => ({ value: id, label: name }))} />
          </FormField>
        )}
      </Form>
    </FilterDrawer>
  );
};
