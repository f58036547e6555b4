/*
 * Defines what the look form accepts and turns a company's stored settings into the form's values.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { isHexColor } from "./contrastWithWhite";
import type { CustomizationPageCompanyFragment } from "./CompanyLookCustomisation.generated";

/**
 * Used by the schema and by the text field's character limit, so that both stop at the same
 * length.
 */
export const longestPrepend = 16;
export const longestAppend = 32;

/**
 * Built from t, so the messages come in the language in use. An empty colour does not pass, while
 * empty greetings do.
 */
export const customizationSchema = (t: TFunction) =>
  z.object({
    color: z.string().check(z.refine(isHexColor, t("company.customization.color.colorError"))),
    /** A chosen file, or the address of the logo that there is. */
    logo: z.optional(z.union([z.string(), z.instanceof(File)])),
    welcomeMessagePrepend: z
      .string()
      .check(z.maxLength(longestPrepend, t("welcomeCustomization.welcome.error"))),
    welcomeMessageAppend: z
      .string()
      .check(z.maxLength(longestAppend, t("welcomeCustomization.greetings.error"))),
  });

/**
 * Taken from the schema, so a field added there is also asked for in toCustomizationValues.
 */
export type CustomizationValues = z.infer<ReturnType<typeof customizationSchema>>;

/**
 * Missing texts become empty strings, which text fields can hold; a missing logo stays undefined.
 */
export const toCustomizationValues = ({
  logo,
  featureConfig,
}: CustomizationPageCompanyFragment): CustomizationValues => ({
  color: featureConfig?.identityCustomisation?.colorPrimary ?? "",
  logo: logo?.file.url,
  welcomeMessagePrepend: featureConfig?.homeCustomisation?.welcomeMessagePrepend ?? "",
  welcomeMessageAppend: featureConfig?.homeCustomisation?.welcomeMessageAppend ?? "",
});
