/*
 * Checks a chosen logo and places it in the form, and deletes the stored one on request. A chosen
 * file is not uploaded here: it waits in the logo field for the save, while a preview shows it. A
 * deletion goes to the server at once, without the form being submitted.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { isAcceptedFile, previewUrl } from "../../../core/files/fileKinds";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { extractImageInformations } from "../../../ui/uploads/extractImageInformations";
import { useCompanyInfoUpdateMutation } from "./CompanyLookCustomisation.generated";
import type { CustomizationValues } from "./customizationSchema";

/**
 * The limit for width and height alike: 400 by 400 passes, 401 by 100 does not.
 */
const largestSide = 400;

/** The logo that is chosen and not saved yet, and the deletion of the one that there is. */
export const useLogoChoice = (form: SchemaForm<CustomizationValues>, companyId: string) => {
  const { t } = useTranslation(["translation", "common"]);
  const client = useApolloClient();
  const attempt = useAttempt();
  const refreshFrame = useRefreshFrame();
  const [update] = useCompanyInfoUpdateMutation();
  const [preview, setPreview] = useState<string>();

  // Releases a preview's address when another takes its place and when the form closes; otherwise
  // the browser would keep the file in memory.
  useEffect(() => () => URL.revokeObjectURL(preview ?? ""), [preview]);

  const handleChangeLogo = async (file: File | undefined) => {
    // No file leaves an earlier choice as it is.
    if (!file) return;
    // The type is checked before the picture is measured. A wrong type and a picture that can't be
    // read both end as undefined, and so give the same message.
    const size = (await isAcceptedFile(file, "image/png"))
      ? await extractImageInformations(file).catch(() => undefined)
      : undefined;
    if (!size) return toast.error(t("common:fileUploadList.error.type"));
    if (size.width > largestSide || size.height > largestSide)
      return toast.error(t("company.customization.logo.errors.format"));
    // Reached only after both checks, so a refused file changes neither the form nor the preview.
    form.setValue("logo", file, { shouldDirty: true });
    setPreview(previewUrl(file));
  };

  const handleDeleteLogo = async () => {
    // A failed request becomes undefined, so it takes the same path as an answer without a result.
    const answer = await update({
      variables: { companyIdData: companyId, companyUpdateData: { logoId: null } },
    }).catch(() => undefined);
    if (!answer?.data?.companyUpdate) {
      // The answer alone may have been lost.
      refetchShown(client, ["CustomizationPage"]);
      return toast.error(t("company.customization.toast.error.unexpectedError"));
    }
    form.resetField("logo", { defaultValue: undefined });
    // Also takes away a picture that was chosen but not saved.
    setPreview(undefined);
    toast.success(t("company.customization.toast.success.deleteComplete"));
    return refreshFrame();
  };

  return { preview, handleChangeLogo, handleDeleteLogo: () => attempt(handleDeleteLogo) };
};
