/*
 * Shows the form for a new family member inside a record marked as new. The company's settings
 * decide which relationships the form is given, and saving and cancelling both end in `onClose`.
 */
import { useTranslation } from "react-i18next";
import type { BeneficiaryRelationship } from "../../../core/graphql/types.generated";
import { Tag } from "../../../ui/controls/Tag";
import { Alert } from "../../../ui/feedback/Alert";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Translation } from "../../../ui/text/Translation";
import { ReviewedRecord } from "../reviewed-records/ReviewedRecord";
import { useBeneficiaryCreatorQuery } from "./Beneficiaries.generated";
import { BeneficiaryForm } from "./BeneficiaryForm";

interface BeneficiaryCreatorProps {
  onClose: () => void;
  className?: string;
}

/** Declares a member of the family, as far as the company leaves that to its employees. */
export const BeneficiaryCreator = ({ onClose, className }: BeneficiaryCreatorProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.beneficiaryCreator" });
  const { data, error, refetch } = useBeneficiaryCreatorQuery();
  const config = data?.viewer?.company?.featureConfig.beneficiary;
  // Stays empty while the settings are loading, when they can't be read or when the feature is
  // off. With both rights it becomes CHILD, PARTNER, in that order.
  const allowed: BeneficiaryRelationship[] = [];
  if (config?.isEnabled && config.canUpdateChildren) allowed.push("CHILD");
  if (config?.isEnabled && config.canUpdatePartner) allowed.push("PARTNER");

  // An error in reading the settings appears above the form and doesn't replace it; a retry that
  // succeeds fills in the relationships.
  return (
    <ReviewedRecord
      isNew
      title={t("title")}
      subtitle={
        <Translation
          i18nKey="account:components.beneficiaryCreator.subtitle"
          components={{ 1: <strong /> }}
        />
      }
      chip={<Tag>{t("chip")}</Tag>}
      className={className}
    >
      <Alert className="mb-5">{t("notice")}</Alert>
      {error && <QueryError size="small" onRetry={() => refetch()} />}
      <BeneficiaryForm
        allowedBeneficiaryTypes={allowed}
        onCancel={onClose}
        onSubmitSuccess={onClose}
      />
    </ReviewedRecord>
  );
};
