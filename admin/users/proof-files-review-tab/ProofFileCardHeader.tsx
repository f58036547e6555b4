/*
 * Heads a paper's card with its name, a coloured tag for its status and the date it was sent.
 */
import { useTranslation } from "react-i18next";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";

/**
 * Maps each status to a translation key and a tag colour; CREATED, for example, reads
 * `status.unknown` in neutral. `as const` keeps the keys literal, so the composed translation key
 * stays a closed set of strings. A new status needs an entry here, or the lookup yields undefined
 * and destructuring it throws.
 */
const looks = {
  APPROVED: { key: "accepted", color: "success" },
  REJECTED: { key: "rejected", color: "danger" },
  PENDING: { key: "pending", color: "warning" },
  CREATED: { key: "unknown", color: "neutral" },
} as const;

interface ProofFileCardHeaderProps {
  /**
   * With null the heading is rendered empty; the tag and date still show.
   */
  proofFileName: string | null;
  status: ProofFileStatus;
  date: Date;
}

export const ProofFileCardHeader = ({ proofFileName, status, date }: ProofFileCardHeaderProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.proofFiles.ProofFileCardHeader",
  });
  const { key, color } = looks[status];
  return (
    <>
      <div className="flex flex-wrap items-center gap-x-3 gap-y-1">
        <Text type="subtitle" as="h4" semibold className="wrap-anywhere">
          {proofFileName}
        </Text>
        <Tag color={color}>{t(`status.${key}`)}</Tag>
      </div>
      <Text className="text-neutral-medium">{t("sentOn", { date })}</Text>
    </>
  );
};
