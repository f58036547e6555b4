/*
 * Builds the list of fields that a kind of import offers, with translated labels. The names and
 * the e-mail come first and carry an order; the others follow without one. The list stays the same
 * object until the kind or the translation function changes.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { isAdding, type UserImportKind } from "./userImportKind";

export interface CompanyBaseField {
  key: string;
  label: string;
  required: boolean;
  /** Its place among the lines from the start. */
  order?: number;
}

const identity = ["email", "firstName", "lastName"];
/**
 * Split on any white space, so the line breaks and indents inside the string leave no empty keys.
 */
const optional =
  `contactEmail birthdate nationality phone billingAddress_address1 billingAddress_zip
  billingAddress_city billingAddress_country shippingAddress_address1 shippingAddress_zip
  shippingAddress_city shippingAddress_country companyMembership_role companyMembership_joinedAt
  companyMembership_leftAt companyMembership_worksite companyMembership_jobTitle
  companyMembership_contract`.split(/\s+/);

/** The fields of everybody that a kind of import can fill. */
export const useCompanyBaseFields = (kind: UserImportKind) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "hooks.companyBaseFields" });
  const companyBaseFields = useMemo((): CompanyBaseField[] => {
    if (kind === "deactivate") return [];
    // Only firstName and lastName are looked up in lower case, as "firstname" and "lastname".
    const label = (key: string) => t(/^(first|last)Name$/.test(key) ? key.toLowerCase() : key);
    // An update may fill these without having to; only adding requires them.
    const first = isAdding(kind) || kind === "update" ? identity : [];
    return [
      ...first.map((key, order) => ({ key, label: label(key), required: isAdding(kind), order })),
      ...optional.map((key) => ({ key, label: label(key), required: false })),
    ];
  }, [kind, t]);
  return { companyBaseFields };
};
