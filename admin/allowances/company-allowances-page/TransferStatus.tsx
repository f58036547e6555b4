/*
 * Shows the status of a transfer as a coloured tag and adds an explaining tooltip to failed ones.
 */
import { useTranslation } from "react-i18next";
import type { BankwireDirectPayInStatus } from "../../../core/graphql/types.generated";
import { Tag } from "../../../ui/controls/Tag";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";

/**
 * Needs an entry for each member of BankwireDirectPayInStatus, as the lookup below has no
 * fallback. Each text is a translation key under transfersListNoAlias.status; "failed.text" is
 * nested because "failed.label" holds the tooltip.
 */
const looks = {
  CREATED: { color: "black", text: "pending" },
  SUCCEEDED: { color: "primary", text: "success" },
  FAILED: { color: "danger", text: "failed.text" },
} as const;

export const TransferStatus = ({ status }: { status: BankwireDirectPayInStatus }) => {
  const { t } = useTranslation("translation", { keyPrefix: "transfersListNoAlias.status" });
  const { color, text } = looks[status];
  return (
    <span className="flex items-center gap-1">
      <Tag color={color}>{t(text)}</Tag>
      {status === "FAILED" && (
        <Tooltip label={t("failed.label")} placement="top">
          <KitIcon name="InfoCircleOutline" className="text-neutral-medium" />
        </Tooltip>
      )}
    </span>
  );
};
