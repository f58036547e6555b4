/*
 * Saves the changed parts of the look in a fixed order: correction, logo upload, company,
 * greeting. The upload comes before the company update because that update needs the picture's id.
 * A failed upload is told and the rest goes on, whereas a failed update ends the save and has the
 * page's data fetched again. At the end the form takes over the stored values from the cache.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { holdValues } from "../../../ui/forms/holdValues";
import { useCorrection } from "../../../ui/forms/useCorrection";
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

  // Only the greeting is read again: its two parts are always sent together, so a change to one
  // also sends the other. "no-cache" asks the server and leaves the cache, and with it the page,
  // untouched.
  const correct = useCorrection(form, async () => {
    const { data } = await client.query({
      query: CustomizationPageDocument,
      fetchPolicy: "no-cache",
    });
    if (!data?.viewer?.company) return undefined;
    const { welcomeMessageAppend, welcomeMessagePrepend } = toCustomizationValues(
      data.viewer.company,
    );
    return { welcomeMessageAppend, welcomeMessagePrepend };
  });

  // Handles the failure itself and then gives undefined, which the save takes as "no new logo".
  const uploadLogo = (file: File) =>
    upload(file).catch((error: unknown) => {
      matchApiError(error, {
        "file/payload-too-large": () => toast.error(t("errors:fileTooLarge")),
        default: tellFailure,
      });
    });

  return async (values: CustomizationValues, changed: Partial<CustomizationValues>) => {
    // Called before the first wait, so it comes ahead of every request of this save.
    const takeSaved = holdValues(form);
    const correction = await correct(values, changed);
    // Without a correction nothing is uploaded or sent.
    if (!correction) return undefined;
    const { color, logo, welcomeMessageAppend, welcomeMessagePrepend } = correction;
    // A string here is the address of the logo that is stored already and needs no upload.
    const file = logo instanceof File ? logo : undefined;
    const logoId = file && (await uploadLogo(file));
    // Holds just what changed: a new colour alone gives only color. If the logo alone changed and
    // its upload failed, the object is empty and the company update is skipped.
    const company = { ...("color" in changed && { color }), ...(logoId && { logoId }) };
    const hasNewMessage = "welcomeMessageAppend" in changed || "welcomeMessagePrepend" in changed;
    try {
      if (Object.keys(company).length) {
        const { data } = await updateCompany({
          variables: { companyIdData: companyId, companyUpdateData: company },
        });
        if (!data?.companyUpdate) throw new Error("The company was not updated");
      }
      if (hasNewMessage) {
        // An emptied text is sent as null, not as an empty string.
        const input = {
          welcomeMessageAppend: welcomeMessageAppend || null,
          welcomeMessagePrepend: welcomeMessagePrepend || null,
        };
        const { data } = await updateMessage({ variables: { companyId, input } });
        if (!data?.homeCustomisationUpdateMessage) throw new Error("No message was saved");
      }
    } catch {
      // The company update may have gone through before the greeting failed, so the page can't
      // rely on its old data.
      refetchShown(client, ["CustomizationPage"]);
      return tellFailure();
    }
    // The answers have brought what is stored.
    const stored = client.readQuery({ query: CustomizationPageDocument })?.viewer?.company;
    takeSaved(stored ? toCustomizationValues(stored) : undefined);
    // Has to follow takeSaved, which deals in stored values only. The file that was not uploaded
    // is put back as a change, so it can be saved again; its failure has been told, hence no
    // success notice.
    if (file && !logoId) form.setValue("logo", file, { shouldDirty: true });
    else toast.success(t("company.customization.toast.success.changesSaved"));
    return refreshFrame();
  };
};
