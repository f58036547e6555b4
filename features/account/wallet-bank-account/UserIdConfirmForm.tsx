/*
 * Sends the pages of an identity document and marks the check as pending in the cache. Chosen
 * files are kept as a draft on every change and offered again when the form is next mounted.
 * Failures end here as notices, and the dropper's callback learns the outcome as true or false.
 */
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { MangopayKycDocumentType, UserKycStatus } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { formatFileSize } from "../../../core/texts/formatFileSize";
import { Base64MultiFilesDropper } from "../../../ui/uploads/Base64MultiFilesDropper";
import { draftOf, keepDraft } from "./drafts";
import { hasByteLengthError } from "./hasByteLengthError";
import { kycAcceptedFileTypes, kycFileRules } from "./kycFiles";
import {
  useUserIdConfirmationMutation,
  type UserKycStatusFragment,
} from "./WalletBankAccount.generated";

interface UserIdConfirmFormProps {
  viewer: UserKycStatusFragment;
  /** Called after a successful upload. */
  onSubmit?: () => void;
}

export const UserIdConfirmForm = ({ viewer, onSubmit }: UserIdConfirmFormProps) => {
  const { t, i18n } = useTranslation(["translation", "errors"]);
  const attempt = useAttempt();
  const [send, { loading }] = useUserIdConfirmationMutation({
    // The server may say so only later.
    update: (cache) =>
      cache.modify({
        id: cache.identify(viewer),
        fields: {
          // A refused or unset status becomes pending at once, while a validated one is left
          // alone. KycStatusSection reads this status, so its banner changes and the old reasons
          // go.
          kycStatus: (status: UserKycStatus | null) =>
            status === UserKycStatus.Validated ? status : UserKycStatus.Pending,
        },
      }),
  });

  const showErrors = (error: unknown) => {
    // Only validation errors about the byte length count as too large; other validation errors get
    // the general notice.
    const tooLarge = graphqlErrorsOf(error).filter(
      ({ extensions }) => extensions?.code === "validation-error" && hasByteLengthError(extensions),
    );
    tooLarge.forEach(() => toast.error(t("errors:mangopayKycDocuments.isByteLength")));
    // The general notice appears only when no page was too large. With one size error and one
    // other error, just the size is reported.
    if (!tooLarge.length) toast.error(t("errors:default"));
  };

  const submit = async (dataUrls: string[]) => {
    // The server gets the bare Base64 text: "data:image/png;base64,AAAA" becomes "AAAA". Without a
    // comma indexOf gives -1, the slice starts at 0 and the text stays whole.
    const pages = dataUrls.map((url) => ({ file: url.slice(url.indexOf(",") + 1) }));
    try {
      await send({
        variables: {
          userId: viewer.id,
          input: { pages, type: MangopayKycDocumentType.IdentityProof },
        },
      });
    } catch (error) {
      showErrors(error);
      // Returned instead of thrown, since the error has already been shown.
      return false;
    }
    toast.success(t("UserIdConfirmForm.success"));
    // Reached only after a successful upload, as the catch above returns early.
    onSubmit?.();
    return true;
  };

  return (
    <div data-hj-suppress>
      <Base64MultiFilesDropper
        {...kycFileRules}
        loading={loading}
        defaultFiles={draftOf("papers")}
        onFilesChange={(papers) => keepDraft({ papers })}
        onSubmit={(dataUrls) => attempt(() => submit(dataUrls))}
        info={t("UserIdConfirmation.filesInfo", {
          maxUploadFiles: kycFileRules.maxFileCount,
          allowedExtensions: kycAcceptedFileTypes.map(({ extension }) => extension).join(", "),
          minimumSize: formatFileSize(kycFileRules.minSize, i18n.language, 0),
          maximumSize: formatFileSize(kycFileRules.maxSize, i18n.language, 0),
        })}
      />
    </div>
  );
};
