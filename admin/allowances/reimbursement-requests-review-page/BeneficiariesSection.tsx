/*
 * Lists an employee's beneficiaries, the first three openly and the others in a panel that
 * unfolds. One open flag drives both the panel and the wording of the button below it. Without
 * beneficiaries the heading would stand alone, so the caller leaves the section out in that case.
 */
import { Collapsible } from "@base-ui/react/collapsible";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ReimbursementLegend } from "../../../features/allowances/reimbursement-proofs/ReimbursementLegend";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import "../../../ui/collapsibles/foldableBox.css";
import type { BeneficiariesSectionItemFragment } from "./ReimbursementRequestsReviewPage.generated";

/**
 * Used for both slices, so that nobody is shown twice or skipped.
 */
const shownCount = 3;

/**
 * CHILD gets the child's wording, and any other relationship falls back to the partner's. A new
 * kind of relationship would need a branch and a text of its own here.
 */
const Beneficiary = ({
  beneficiary: { firstName, lastName, relationship, birthDate },
}: {
  beneficiary: BeneficiariesSectionItemFragment;
}) => (
  <div className="border-b border-neutral-lighter py-3">
    <Text semibold className="wrap-anywhere">
      {firstName} {lastName}
    </Text>
    <Text className="text-neutral-medium">
      <Translation
        i18nKey={`account:components.BeneficiariesSection.${relationship === "CHILD" ? "child" : "partner"}`}
        values={{ date: birthDate }}
        components={{ 1: <span className="font-semibold" /> }}
      />
    </Text>
  </div>
);

/** The employee's family, for whom an expense may have been made. */
export const BeneficiariesSection = ({
  beneficiaries,
}: {
  beneficiaries: readonly BeneficiariesSectionItemFragment[];
}) => {
  const { t } = useTranslation("account", { keyPrefix: "components.BeneficiariesSection" });
  // Starts folded. The whole detail is mounted anew for another request, so an unfolded list
  // doesn't carry over to the next employee.
  const [isOpen, setIsOpen] = useState(false);
  // With five beneficiaries three are shown, two are hidden and the button counts 2, the hidden
  // ones and not the total. With three or fewer this is empty, and neither panel nor button is
  // rendered.
  const hidden = beneficiaries.slice(shownCount);
  return (
    <section className="border-t border-neutral-lighter pt-5 [&>div:last-child]:border-b-0">
      <ReimbursementLegend>{t("title")}</ReimbursementLegend>
      {beneficiaries.slice(0, shownCount).map((beneficiary) => (
        <Beneficiary key={beneficiary.id} beneficiary={beneficiary} />
      ))}
      {hidden.length > 0 && (
        <Collapsible.Root open={isOpen} onOpenChange={setIsOpen}>
          <Collapsible.Panel className="fold-panel">
            {hidden.map((beneficiary) => (
              <Beneficiary key={beneficiary.id} beneficiary={beneficiary} />
            ))}
          </Collapsible.Panel>
          <Collapsible.Trigger
            render={<Button variant="ghost" size="small" className="mt-2 underline" />}
          >
            {isOpen ? t("showLess") : t("showAll", { count: hidden.length })}
          </Collapsible.Trigger>
        </Collapsible.Root>
      )}
    </section>
  );
};
