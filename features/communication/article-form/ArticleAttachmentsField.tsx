/*
 * Connects the shared upload list to the form's `attachments` value and gives it the article's
 * limits: accepted file types, largest size and the message for a file above it. The uploading
 * state is passed on to the caller and not kept here.
 */
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { Translation } from "../../../ui/text/Translation";
import { FileUploadListField } from "../../../ui/uploads/FileUploadListField";
import { largestAttachment } from "./articleFormSchema";

/**
 * Becomes one comma-separated string, the form a file input's `accept` takes. The list covers GIF,
 * PNG, JPEG and PDF, and both the older and the XML-based formats of Word, Excel and PowerPoint.
 */
const accept = [
  "image/gif",
  "image/png",
  "image/jpeg",
  "application/msword",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  "application/vnd.ms-excel",
  "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet",
  "application/vnd.ms-powerpoint",
  "application/vnd.openxmlformats-officedocument.presentationml.presentation",
  "application/pdf",
].join(", ");

/**
 * `Translation` gets the whole key with its namespace, such as
 * `communication:forms.articleForm.fields.attachments.label`. It has to stay equal to the
 * `keyPrefix` below, which serves the plain texts.
 */
const texts = "forms.articleForm.fields.attachments";

export const ArticleAttachmentsField = ({
  onUploadingChange,
}: {
  onUploadingChange: (isUploading: boolean) => void;
}) => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.articleForm.fields.attachments",
  });
  return (
    <FormField
      name="attachments"
      label={
        <Translation
          i18nKey={`communication:${texts}.label`}
          components={{ 1: <span className="font-normal text-neutral-medium" /> }}
        />
      }
    >
      <FileUploadListField
        uploadType="ARTICLE_ATTACHMENT"
        maxSize={largestAttachment}
        maxSizeErrorLabel={t("errors.maxSizeError")}
        accept={accept}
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
            i18nKey={`communication:${texts}.description`}
            components={{ 1: <span className="text-primary-dark underline" /> }}
          />
        </span>
      </FileUploadListField>
    </FormField>
  );
};
