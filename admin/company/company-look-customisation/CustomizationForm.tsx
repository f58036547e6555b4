/*
 * Edits a company's colour, logo and greeting in a single form and saves them together. A valid
 * colour is applied to the interface while it is still being chosen, and taken back if the form
 * closes with it unsaved. Choosing a logo only fills the form until the save, whereas deleting one
 * takes effect by itself. The form state is shared: the logo and save hooks both read and write
 * it.
 */
import { useEffect, useEffectEvent } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { setThemePrimaryColor } from "../../../ui/theme/setThemePrimaryColor";
import { cn } from "../../../ui/cn";
import { Form } from "../../../ui/forms/Form";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { ColorPicker } from "./ColorPicker";
import { isHexColor } from "./contrastWithWhite";
import type {
  CustomizationPageCompanyFragment,
  WelcomeCustomizationUserFragment,
} from "./CompanyLookCustomisation.generated";
import {
  customizationSchema,
  toCustomizationValues,
  type CustomizationValues,
} from "./customizationSchema";
import { LogoPicker } from "./LogoPicker";
import { presetColors } from "./presetColors";
import { useLogoChoice } from "./useLogoChoice";
import { useSaveLook } from "./useSaveLook";
import { WelcomeCustomization } from "./WelcomeCustomization";

interface CustomizationFormProps {
  viewer: WelcomeCustomizationUserFragment;
  /**
   * Gives the saved values, and the id that both hooks send with their updates.
   */
  company: CustomizationPageCompanyFragment;
}

export const CustomizationForm = ({ viewer, company }: CustomizationFormProps) => {
  const { t } = useTranslation();
  // Worked out anew on each render, so fresh company data reaches the form through its values
  // option.
  const saved = toCustomizationValues(company);
  const form = useSchemaForm<CustomizationValues>({
    validationSchema: customizationSchema(t),
    mode: "onChange",
    defaultValues: saved,
    // The logo is deleted at once: what is typed meanwhile stays.
    values: saved,
  });
  const { isDirty, errors } = useFormState({ control: form.control });
  const color = useWatch({ control: form.control, name: "color" });
  // Puts the chosen file in the form's logo field, where the save below finds it for the upload.
  const logo = useLogoChoice(form, company.id);
  const save = useSaveLook(form, company.id);

  const changeColor = (next: string) => {
    // Without shouldDirty, a colour set from code would not count as a change and the submit
    // button would stay disabled. Validating here makes the error follow each keystroke.
    form.setValue("color", next, { shouldDirty: true, shouldValidate: true });
    // Shown at once, over the whole interface.
    if (isHexColor(next)) setThemePrimaryColor(next);
  };

  // An effect event sees the saved colour and the form of the latest render, although the effect
  // below is set up only once. A colour that is not dirty needs no restoring.
  const restoreColor = useEffectEvent(() => {
    if (form.getFieldState("color").isDirty) setThemePrimaryColor(saved.color);
  });
  // The cleanup belongs to the form's closing. With the colour as a dependency it would also run
  // between two choices.
  useEffect(() => () => restoreColor(), []);

  return (
    <Form form={form} onValid={save} className="relative flex flex-col gap-8">
      <UnsavedFormQuestion staysAfterSaving />
      <div className="md:pr-40">
        <SectionHeader title={t("company.customization.title")}>
          {t("company.customization.description")}
        </SectionHeader>
      </div>
      <div className="grid gap-8 xl:grid-cols-2">
        <LogoPicker
          url={company.logo?.file.url}
          preview={logo.preview}
          handleChangeLogo={logo.handleChangeLogo}
          handleDeleteLogo={logo.handleDeleteLogo}
        />
        <ColorPicker
          predefinedColors={presetColors}
          value={color}
          onChange={changeColor}
          error={errors.color?.message}
        />
      </div>
      <WelcomeCustomization viewer={viewer} />
      {/* Beside the title; phones have it below, in reach as soon as there is something to save. */}
      <SubmitButton
        disabled={!isDirty}
        className={cn(
          "md:absolute md:top-0 md:right-0",
          isDirty &&
            "z-10 max-md:sticky max-md:shadow-lg max-md:bottom-[calc(4.25rem+env(safe-area-inset-bottom))]",
        )}
      >
        {t("common:buttons.register")}
      </SubmitButton>
    </Form>
  );
};
