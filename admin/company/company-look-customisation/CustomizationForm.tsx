import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { setThemePrimaryColor } from "../../../ui/theme/setThemePrimaryColor";
import { Form } from "../../../ui/forms/Form";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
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
  company: CustomizationPageCompanyFragment;
}

export const CustomizationForm = ({ viewer, company }: CustomizationFormProps) => {
  const { t } = useTranslation();
  const saved = toCustomizationValues(company);
  const form = useSchemaForm<CustomizationValues>({
    validationSchema: customizationSchema(t),
    mode: "onChange",
    defaultValues: saved,
    // The logo is deleted at once: what is typed meanwhile stays.
    values: saved,
    resetOptions: { keepDirtyValues: true },
  });
  const { isDirty, errors } = useFormState({ control: form.control });
  const logo = useLogoChoice(form, company.id);
  const save = useSaveLook(form, company.id);

  const changeColor = (color: string) => {
    form.setValue("color", color, { shouldDirty: true, shouldValidate: true });
    // Shown at once, over the whole interface.
    if (isHexColor(color)) setThemePrimaryColor(color);
  };

  return (
    <Form form={form} onValid={save} className="flex flex-col gap-8">
      <SectionHeader
        title={t("company.customization.title")}
        action={
          <SubmitButton disabled={!isDirty} className="max-md:w-full">
            {t("common:buttons.register")}
          </SubmitButton>
        }
      >
        {t("company.customization.description")}
      </SectionHeader>
      <div className="grid gap-8 xl:grid-cols-2">
        <LogoPicker
          url={company.logo?.file.url}
          preview={logo.preview}
          handleChangeLogo={logo.handleChangeLogo}
          handleDeleteLogo={logo.handleDeleteLogo}
        />
        <ColorPicker
          predefinedColors={presetColors}
          value={form.watch("color")}
          onChange={changeColor}
          error={errors.color?.message}
        />
      </div>
      <WelcomeCustomization viewer={viewer} />
    </Form>
  );
};
