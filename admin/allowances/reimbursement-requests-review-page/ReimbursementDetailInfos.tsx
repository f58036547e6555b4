/*
 * Shows the merchant, the allowance and the employee's description of a reimbursement request, one
 * below the other. The description is optional and its section disappears with it, while the other
 * two sections are always there.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { ReimbursementLegend } from "../../../features/allowances/reimbursement-proofs/ReimbursementLegend";
import { Text } from "../../../ui/text/Text";
import type { SubventionReimbursementDetailFragment } from "./ReimbursementRequestsReviewPage.generated";

/**
 * Picked from the request's own type, so that the caller can spread the whole request and a
 * renamed field is noticed by the type checker.
 */
type ReimbursementDetailInfosProps = Pick<
  SubventionReimbursementDetailFragment,
  "customMerchant" | "description" | "subvention"
>;

const linkClass = "font-semibold wrap-anywhere text-primary-dark underline underline-offset-2";

/** Where the money went, out of which allowance, and why. */
export const ReimbursementDetailInfos = ({
  customMerchant,
  subvention,
  description,
}: ReimbursementDetailInfosProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanyReimbursementDetail" });
  // Dividers and spacing come from the container's child selectors, not from the sections.
  // Whichever section is last loses its bottom padding, so leaving out the description needs no
  // special case. Without an allowance to link to, the link leads to the list of all allowances
  // instead. Line breaks typed into the description are kept.
  return (
    <div className="flex flex-col divide-y divide-neutral-lighter [&>*]:py-4 [&>*:first-child]:pt-0 [&>*:last-child]:pb-0">
      <section>
        <ReimbursementLegend>{t("merchant")}</ReimbursementLegend>
        <Text className="mt-1 wrap-anywhere">{customMerchant}</Text>
      </section>
      <section>
        <ReimbursementLegend className="mb-1">{t("subvention")}</ReimbursementLegend>
        {subvention ? (
          <Link
            to="/admin/subventions/detail/$subventionId"
            params={{ subventionId: subvention.id }}
            className={linkClass}
          >
            {subvention.name}
          </Link>
        ) : (
          <Link to="/admin/subventions/list" className={linkClass}>
            {t("allSubventions")}
          </Link>
        )}
      </section>
      {description && (
        <section>
          <ReimbursementLegend>{t("description")}</ReimbursementLegend>
          <Text className="mt-1 wrap-anywhere whitespace-pre-line">{description}</Text>
        </section>
      )}
    </div>
  );
};
