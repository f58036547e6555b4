import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { holdValues } from "../../../ui/forms/holdValues";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  CustomizationPageDocument,
  useCompanyHomeMessageUpdateMutation,
  useCompanyInfoUpdateMutation,
} from "./CompanyLookCustomisation.generated";
import { toCustomizationValues, type CustomizationValues } from "./customizationSchema";
import { useLogoUpload } from "./useLogoUpload";

/** Saves the look; a logo that can't be stored stays chosen, and keeps nothing else back. */
export const useSaveLook = (form: SchemaForm<CustomizationValues>, companyId: string) => {
  const { t } = useTranslation(["translation", "errors"]);
  const client = useApolloClient();
  const refreshFrame = useRefreshFrame();
  const upload = useLogoUpload();
  const [updateCompany] = useCompanyInfoUpdateMutation();
  const [updateMessage] = useCompanyHomeMessageUpdateMutation();
  const tellFailure = () => toast.error(t("company.customization.toast.error.unexpectedError"));

  const uploadLogo = (file: File) =>
    upload(file).catch((error: unknown) => {
      matchApiError(error, {
        "file/payload-too-large": () => toast.error(t("errors:fileTooLarge")),
        default: tellFailure,
      });
    });

  return async (
    { color, logo, ...messages }: CustomizationValues,
    changed: Partial<CustomizationValues>,
  ) => {
    const takeSaved = holdValues(form);
    const file = logo instanceof File ? logo : undefined;
    const logoId = file && (await uploadLogo(file));
    const company = { ...("color" in changed && { color }), ...(logoId && { logoId }) };
    const input = onlyChanged(
      {
        welcomeMessageAppend: messages.welcomeMessageAppend || null,
        welcomeMessagePrepend: messages.welcomeMessagePrepend || null,
      },
      changed,
    );
    try {
      if (Object.keys(company).length) {
        const { data } = await updateCompany({
          variables: { companyIdData: companyId, companyUpdateData: company },
        });
        if (!data?.companyUpdate) throw new Error("The company was not updated");
      }
      if (input) {
        const { data } = await updateMessage({ variables: { companyId, input } });
        if (!data?.homeCustomisationUpdateMessage) throw new Error("No message was saved");
      }
    } catch {
      refetchShown(client, ["CustomizationPage"]);
      return tellFailure();
    }
    // The answers have brought what is stored.
    const stored = client.readQuery({ query: CustomizationPageDocument })?.viewer?.company;
    takeSaved(stored ? toCustomizationValues(stored) : undefined);
    if (file && !logoId) form.setValue("logo", file, { shouldDirty: true });
    else toast.success(t("company.customization.toast.success.changesSaved"));
    return refreshFrame();
  };
};
