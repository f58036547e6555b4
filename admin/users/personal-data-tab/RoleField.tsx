/*
 * Shows the member's role as a two-way toggle that is bound to the form by hand, through a
 * controller.
 */
import { useController } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { ToggleGroup } from "../../../ui/controls/ToggleGroup";
import { Text } from "../../../ui/text/Text";

/** Whether a member administers the company. */
export const RoleField = () => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.infos.form.fields.role",
  });
  // No `control` is passed, so react-hook-form takes it from context: this must render inside the
  // form's provider. The option values below must stay those that the schema's `role` enum
  // accepts.
  const { field } = useController({ name: "role" });
  return (
    <div>
      <Text as="span" semibold className="mb-1.5 block">
        {t("label")}
      </Text>
      <ToggleGroup
        size="medium"
        aria-label={t("label")}
        options={[
          { value: "MEMBER", label: t("member") },
          { value: "ADMIN", label: t("admin") },
        ]}
        value={field.value}
        onChange={field.onChange}
      />
    </div>
  );
};
