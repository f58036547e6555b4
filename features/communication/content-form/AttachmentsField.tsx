/*
 * Draws the upload list for the form value named "attachments". The content name picks both the
 * texts and the upload type, so the two kinds of content share this one field. Whether a file is
 * still on its way is passed up through onUploadingChange, and the size limit is the same constant
 * that attachmentsSchema checks on submit.
 */
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { Translation } from "../../../ui/text/Translation";
import { attachmentTypes } from "../../../ui/uploads/attachmentTypes";
import { FileUploadListField } from "../../../ui/uploads/FileUploadListField";
import { largestAttachment } from "./attachments";
import type { ContentName } from "./ContentForm";

interface AttachmentsFieldProps {
  content: ContentName;
  /**
   * ContentForm hands in reportOf("attachments") here and keeps its submit button disabled while
   * an upload runs.
   */
  onUploadingChange: (isUploading: boolean) => void;
}

/** The files that come with an article or a post. */
export const AttachmentsField = ({ content, onUploadingChange }: AttachmentsFieldProps) => {
  // For "article" this makes t("info.acceptedTypes") read
  // forms.articleForm.fields.attachments.info.acceptedTypes. The Translation elements below spell
  // out their whole key.
  const { t } = useTranslation("communication", {
    keyPrefix: `forms.${content}Form.fields.attachments`,
  });
  return (
    <FormField
      name="attachments"
      label={
        <Translation
          i18nKey={`communication:forms.${content}Form.fields.attachments.label`}
          components={{ 1: <span className="font-normal text-neutral-medium" /> }}
        />
      }
    >
      <FileUploadListField
        uploadType={content === "article" ? "ARTICLE_ATTACHMENT" : "PUBLICATION_ATTACHMENT"}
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
            i18nKey={`communication:forms.${content}Form.fields.attachments.description`}
            components={{ 1: <span className="text-primary-dark underline" /> }}
          />
        </span>
      </FileUploadListField>
    </FormField>
  );
};
