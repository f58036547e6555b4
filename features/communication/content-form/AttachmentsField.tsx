import { useTranslation } from "react-i18next";
import type { FileType } from "../../../core/graphql/types.generated";
import { FormField } from "../../../ui/forms/FormField";
import { Translation } from "../../../ui/text/Translation";
import { attachmentTypes } from "../../../ui/uploads/attachmentTypes";
import { FileUploadListField } from "../../../ui/uploads/FileUploadListField";
import { largestAttachment } from "./attachments";

interface AttachmentsFieldProps {
  /** Whose texts it shows. */
  form: "articleForm" | "publicationForm";
  uploadType: FileType;
  onUploadingChange: (isUploading: boolean) => void;
}

/** The files that come with an article or a post. */
export const AttachmentsField = ({
  form,
  uploadType,
  onUploadingChange,
}: AttachmentsFieldProps) => {
  const { t } = useTranslation("communication", { keyPrefix: `forms.${form}.fields.attachments` });
  return (
    <FormField
      name="attachments"
      label={
        <Translation
          i18nKey={`communication:forms.${form}.fields.attachments.label`}
          components={{ 1: <span className="font-normal text-neutral-medium" /> }}
        />
      }
    >
      <FileUploadListField
        uploadType={uploadType}
        maxSize={largestAttachment}
        maxSizeErrorLabel={t("errors.maxSizeError")}
        accept={attachmentTypes}
        onUploadingChange={onUploadingChange}
        info={
          <>
            <p>{t("info.acceptedTypes")}</p>
            <p>{t("info.maxFilesAndSize")}</p>
          </>
        }
      >
        <span>
          <Translation
            i18nKey={`communication:forms.${form}.fields.attachments.description`}
            components={{ 1: <span className="text-primary-dark underline" /> }}
          />
        </span>
      </FileUploadListField>
    </FormField>
  );
};
