/*
 * Heads a beneficiary's card with the name, a coloured status tag, the relationship and the birth
 * date. A further line gives the date of the school certificate when an approved one is among the
 * proof files. All of it is derived from the beneficiary passed in.
 */
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { ReviewedBeneficiary } from "./reviewedBeneficiary";

/**
 * Keeps a status's wording and colour together: PENDING gives the text status.pending on a warning
 * tag. The literal types from `as const` leave three possible translation keys instead of any
 * string.
 */
const looks = {
  PENDING: { key: "pending", color: "warning" },
  REJECTED: { key: "rejected", color: "danger" },
  ACCEPTED: { key: "accepted", color: "success" },
} as const;

export const BeneficiaryCardHeader = ({ beneficiary }: { beneficiary: ReviewedBeneficiary }) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.beneficiaries.BeneficiaryCardHeader",
  });
  const { firstName, lastName, status, relationship, birthDate, proofFiles } = beneficiary;
  // The first approved certificate in list order counts, so a pending or refused one adds no line.
  // A missing list gives undefined, just as a list without a match does.
  const certificate = proofFiles?.find(
    ({ status: outcome, proofFileCompanyConfig }) =>
      outcome === "APPROVED" && proofFileCompanyConfig.name === "schoolCertificate",
  );
  const { key, color } = looks[status];
  return (
    <>
      <div className="flex flex-wrap items-center gap-x-3 gap-y-1">
        <Text type="subtitle" as="h4" semibold className="wrap-anywhere">
          {firstName} {lastName}
        </Text>
        <Tag color={color}>{t(`status.${key}`)}</Tag>
      </div>
      <Text className="text-neutral-dark">
        <strong className="font-semibold">
          {t(relationship === "CHILD" ? "child" : "partner")}
        </strong>{" "}
        - {t("birthDate", { date: birthDate })}
      </Text>
      {certificate && (
        <Text className="text-neutral-dark">
          <Translation
            i18nKey="users:userProfile.sections.beneficiaries.BeneficiaryCardHeader.schoolCertificate"
            values={{ date: certificate.createdAt }}
            components={{ 1: <strong /> }}
          />
        </Text>
      )}
    </>
  );
};
