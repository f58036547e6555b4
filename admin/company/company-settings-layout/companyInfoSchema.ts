import type { TFunction } from "i18next";
import * as z from "zod/mini";

const longestName = 20;

export const companyInfoSchema = (
  t: TFunction<"adminCompany", "components.ProfileCompanyInfo">,
) => {
  const required = () => z.string().check(z.trim(), z.minLength(1, t("validation.required")));
  return z.object({
    displayName: required().check(
      z.maxLength(longestName, t("validation.maxLength", { count: longestName })),
    ),
    email: z.string().check(z.trim(), z.email(t("validation.email"))),
    address: z.object({ address1: required(), zip: required(), city: required() }),
  });
};

export type CompanyInfoValues = z.infer<ReturnType<typeof companyInfoSchema>>;
