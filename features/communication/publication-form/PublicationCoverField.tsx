/*
 * Lets the cover of the form around it be chosen and cleared. The remove button stands beside the
 * label as long as the field holds a picture, and it writes null, which the form's schema accepts.
 */
import { useController } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { FormField } from "../../../ui/forms/FormField";
import { Translation } from "../../../ui/text/Translation";
import { PictureSelectStockField } from "../../../ui/uploads/PictureSelectStockField";
import type { PublicationFormValues } from "./publicationFormSchema";

/** A picture that may also be taken back. */
export const PublicationCoverField = () => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.publicationForm.fields.cover",
  });
  // No control is passed, so react-hook-form takes it from the form context: the component works
  // only inside a form provider, and with a form that has a cover field.
  const { field } = useController<PublicationFormValues, "cover">({ name: "cover" });
  return (
    <FormField
      name="cover"
      label={
        <Translation
          i18nKey="communication:forms.publicationForm.fields.cover.label"
          components={{ 1: <span className="font-normal text-neutral-medium" /> }}
        />
      }
      appendToLabel={
        field.value && (
          <Button
            variant="ghost"
            color="neutral"
            size="small"
            iconLeft="CrossOutline"
            onClick={() => field.onChange(null)}
          >
            {t("remove")}
          </Button>
        )
      }
    >
      <PictureSelectStockField uploadType="PUBLICATION_COVER" />
    </FormField>
  );
};
