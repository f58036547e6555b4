/*
 * Lists the fixed additional fields with a toggle each, and creates or deletes the matching custom
 * field on the company. Whether a toggle is on is read from the company's queried fields, not from
 * local state. While one change is under way, all the toggles are disabled, so changes go out one
 * at a time.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { additionalFields } from "./displayFields";
import { UserCustomFieldToggleLine } from "./UserCustomFieldToggleLine";
import {
  useCompanyCustomFieldCreateMutation,
  useCompanyCustomFieldDeleteMutation,
  useUsersCustomsFieldsAdditionalFieldsTabQuery,
} from "./UsersTableDisplay.generated";

/** Switches on what a company may keep of its people besides the usual. */
export const AdditionalFieldsTab = () => {
  const { t } = useTranslation();
  const { data, loading, error, refetch } = useUsersCustomsFieldsAdditionalFieldsTabQuery();
  const [create] = useCompanyCustomFieldCreateMutation();
  const [remove] = useCompanyCustomFieldDeleteMutation();
  // Holds the key being sent, though only its presence matters: any value disables the whole list.
  const [sending, setSending] = useState<string>();
  const company = data?.viewer?.company;

  // Loading and errors take over only while there is no company yet. Once there is one, a refetch
  // that is running or has failed leaves the list in place, and with it the toggle's state.
  if (loading && !company) return <Loader className="mx-auto my-8" />;
  if (error && !company) return <QueryError size="small" onRetry={refetch} />;
  if (!company) return <Text>Oops, no company</Text>;

  const isEnabled = (key: string) => company.customFields.some((field) => field.key === key);
  // A field that is gone takes its column with it.
  const toggle = async ({ key, labelKey, type }: (typeof additionalFields)[number]) => {
    setSending(key);
    try {
      const companyId = company.id;
      // The state shown at the click decides: a field that exists is deleted by its key, one that
      // doesn't is created with its type and the label in the current language, which is stored
      // with it.
      await (isEnabled(key)
        ? remove({ variables: { companyId, input: { key } } })
        : create({ variables: { companyId, input: { key, type, label: t(labelKey) } } }));
    } catch (failure) {
      // A failed request doesn't prove that the change wasn't made, so the error is shown and the
      // list read again. A failure of that second read is swallowed, which lets the toggles come
      // back.
      showApiError(failure);
      // The answer alone may have been lost.
      await refetch().catch(() => undefined);
    }
    // Reached after success and failure alike, as the catch above lets nothing through.
    setSending(undefined);
  };

  return (
    <ul>
      {additionalFields.map((field) => (
        <UserCustomFieldToggleLine
          key={field.key}
          type="ENABLED"
          label={t(field.labelKey)}
          value={isEnabled(field.key)}
          disabled={sending !== undefined}
          onChange={() => void toggle(field)}
        />
      ))}
    </ul>
  );
};
