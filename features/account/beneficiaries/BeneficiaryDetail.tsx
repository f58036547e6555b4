/*
 * Shows one declared beneficiary as a reviewed record: a chip and a notice that follow the review
 * status, with the form for their data beneath. The status is looked up once in a table, and the
 * entry found there steers the wording and color of both chip and notice. The same status also
 * tells the form whether a review is still under way.
 */
import { useTranslation } from "react-i18next";
import { snapshotOf } from "../../../core/values/isSame";
import { Tag } from "../../../ui/controls/Tag";
import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";
import { ReviewedRecord } from "../reviewed-records/ReviewedRecord";
import type { BeneficiaryDetailFragment } from "./Beneficiaries.generated";
import { BeneficiaryForm } from "./BeneficiaryForm";
import { formatBeneficiaryAsFormDefaultValues } from "./beneficiaryFormSchema";

/**
 * Keyed by review status. The name completes the translation keys of both the chip and the notice,
 * so each name needs a text under chip and under notice. A status without an entry would make the
 * destructuring in the component throw.
 */
const looks = {
  PENDING: { name: "pending", color: "neutral", icon: "ClockOutline" },
  ACCEPTED: { name: "validated", color: "success", icon: "CheckCircleOutline" },
  REJECTED: { name: "rejected", color: "danger", icon: "CrossCircleOutline" },
} as const;

interface BeneficiaryDetailProps {
  beneficiary: BeneficiaryDetailFragment;
  disabled: boolean;
}

/** One of the family, how their review stands, and their data. */
export const BeneficiaryDetail = ({ beneficiary, disabled }: BeneficiaryDetailProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.beneficiaryDetail" });
  const { firstName, lastName, birthDate, relationship, status } = beneficiary;
  const { name, color, icon } = looks[status];
  const { rejectedType: type, rejectedReason } = beneficiary;
  // A coded rejection gets its translated text; OTHER, or no code at all, falls back to the free
  // text in rejectedReason. With OTHER and "Blurred scan", the notice receives "Blurred scan".
  const reason = type && type !== "OTHER" ? t(`rejectedType.${type}`) : rejectedReason;
  const emphasis = { 1: <strong className="whitespace-pre-line" /> };
  return (
    <ReviewedRecord
      title={`${firstName} ${lastName}`}
      subtitle={
        <Translation
          i18nKey={`account:components.beneficiaryDetail.relationship.${relationship}`}
          values={{ date: birthDate }}
          components={emphasis}
        />
      }
      chip={<Tag color={color}>{t(`chip.${name}`)}</Tag>}
    >
      <Alert color={color} icon={icon} className="mb-5">
        <Translation
          i18nKey={`account:components.beneficiaryDetail.notice.${name}`}
          values={{ rejectedReason: reason }}
          components={emphasis}
        />
      </Alert>
      <BeneficiaryForm
        // What the server holds now takes the place of what the form began with.
        key={snapshotOf([status, formatBeneficiaryAsFormDefaultValues(beneficiary)])}
        beneficiary={beneficiary}
        disabled={disabled}
        isPending={status === "PENDING"}
      />
    </ReviewedRecord>
  );
};
