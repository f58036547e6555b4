import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { holdValues } from "../../../ui/forms/holdValues";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useCompanyHomeMessageUpdateMutation,
  useCompanyInfoUpdateMutation,
} from "./CompanyLookCustomisation.generated";
import { toCustomizationValues, type CustomizationValues } from "./customizationSchema";
import { useLogoUpload } from "./useLogoUpload";

/** Saves the look; a logo that can't be stored stays chosen, and keeps nothing else back. */
export const useSaveLook = (form: SchemaForm<CustomizationValues>, companyId: string) => {
  const { t } = useTranslation(["translation", "errors"]);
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

  return async ({ color, logo, ...messages }: CustomizationValues) => {
    const takeSaved = holdValues(form);
    const file = logo instanceof File ? logo : undefined;
    const logoId = file && (await uploadLogo(file));
    try {
      const { data } = await updateCompany({
        variables: {
          companyIdData: companyId,
          companyUpdateData: { color, ...(logoId && { logoId }) },
        },
      });
      const input = {
        welcomeMessageAppend: messages.welcomeMessageAppend || null,
        welcomeMessagePrepend: messages.welcomeMessagePrepend || null,
      };
      if (!data?.companyUpdate) throw new Error("The company was not updated");
      const answer = await updateMessage({ variables: { companyId, input } });
      if (!answer.data?.homeCustomisationUpdateMessage) throw new Error("No message was saved");
      const saved = toCustomizationValues(data.companyUpdate.company);
      takeSaved({ color, ...messages, logo: saved.logo });
    } catch {
      return tellFailure();
    }
    if (file && !logoId) form.setValue("logo", file, { shouldDirty: true });
    else toast.success(t("company.customization.toast.success.changesSaved"));
    return refreshFrame();
  };
};
