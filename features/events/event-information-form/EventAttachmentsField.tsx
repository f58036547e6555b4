import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { Translation } from "../../../ui/text/Translation";
import { attachmentTypes } from "../../../ui/uploads/attachmentTypes";
import { FileUploadListField } from "../../../ui/uploads/FileUploadListField";
import {
  maxAttachments,
  maxAttachmentSize,
  type GatheringInformationsDraft,
} from "./gatheringInformationsSchema";

const texts = "gathering:forms.gatheringInformations.fields.attachments";

interface EventAttachmentsFieldProps {
  onUploadingChange: (isUploading: boolean) => void;
}

export const EventAttachmentsField = ({ onUploadingChange }: EventAttachmentsFieldProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "forms.gatheringInformations.fields.attachments",
  });
  const files = useWatch<GatheringInformationsDraft, "attachments">({ name: "attachments" });
  const isFull = (files?.length ?? 0) >= maxAttachments;
  return (
    <FormField
      name="attachments"
      label={
        <Translation
          i18nKey={`${texts}.label`}
          components={{ 1: <span className="font-normal text-neutral-medium" /> }}
        />
      }
    >
      <FileUploadListField
        uploadType="GATHERING_ATTACHMENT"
        maxFileCount={maxAttachments}
        maxFileMessage={t("errors.maximumFiles_tooltip")}
        maxSize={maxAttachmentSize}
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
        <Translation
          i18nKey={`${texts}.description`}
          components={{ 1: <u className={isFull ? undefined : "text-primary-dark"} /> }}
        />
      </FileUploadListField>
    </FormField>
  );
};
