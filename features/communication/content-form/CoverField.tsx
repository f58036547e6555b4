/*
 * Lets the administrator pick a cover, by upload or from stock, for the form value named "cover".
 * The picker sits inside the form field, while useController reads the same value here to know
 * whether there is a cover to take back. Taking it back sets the value to null and is offered only
 * where the cover isn't required.
 */
import { useController } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { FormField } from "../../../ui/forms/FormField";
import { Translation } from "../../../ui/text/Translation";
import type { PictureValue } from "../../../ui/uploads/PictureSelect";
import { PictureSelectStockField } from "../../../ui/uploads/PictureSelectStockField";
import type { ContentName } from "./ContentForm";

interface CoverFieldProps {
  content: ContentName;
  /** Otherwise it may also be taken back. */
  required: boolean;
  onUploadingChange: (isUploading: boolean) => void;
}

export const CoverField = ({ content, required, onUploadingChange }: CoverFieldProps) => {
  // No key prefix, because the text of the remove button is read from publicationForm whatever the
  // content. ContentForm requires a cover for articles, so there the button doesn't appear.
  const { t } = useTranslation("communication");
  const { field } = useController<{ cover?: PictureValue | null }, "cover">({ name: "cover" });
  return (
    <FormField
      name="cover"
      label={
        <Translation
          i18nKey={`communication:forms.${content}Form.fields.cover.label`}
          components={{ 1: <span className="font-normal text-neutral-medium" /> }}
        />
      }
      required={required}
      appendToLabel={
        !required &&
        field.value && (
          <Button
            variant="ghost"
            color="neutral"
            size="small"
            iconLeft="CrossOutline"
            onClick={() => field.onChange(null)}
          >
            {t("forms.publicationForm.fields.cover.remove")}
          </Button>
        )
      }
    >
      <PictureSelectStockField
        uploadType={content === "article" ? "ARTICLE_COVER" : "PUBLICATION_COVER"}
        onUploadingChange={onUploadingChange}
      />
    </FormField>
  );
};
