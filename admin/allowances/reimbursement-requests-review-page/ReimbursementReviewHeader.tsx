/*
 * Heads the review with the employee's name, the day of the request and a tag for its status. The
 * name comes with a link to the employee's page if there is an id to link to.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { reimbursementStatusTag } from "../../../features/allowances/reimbursement-proofs/reimbursementStatusTag";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { AdminSubventionReimbursementFragment } from "./ReimbursementRequestsReviewPage.generated";

/** Who asks, since when, and where the request stands. */
export const ReimbursementReviewHeader = ({
  reimbursement: { status, createdAt, user },
}: {
  reimbursement: AdminSubventionReimbursementFragment;
}) => {
  // Two namespaces are loaded. Keys without a prefix are looked up in the first, "translation", so
  // the order matters; the key for the creation date names "account" itself.
  const { t } = useTranslation(["translation", "account"]);
  // Colour and label come from the shared helper as a pair, which gets the translation function
  // passed in because it isn't a hook.
  const { color, label } = reimbursementStatusTag(t, status, true);
  // The employee's page opens in a new tab, so the review stays open with the amounts typed so
  // far, which live only in its state. Long names break inside their column instead of pushing the
  // tag out, which may not shrink.
  return (
    <header className="flex items-start justify-between gap-3">
      <div className="min-w-0">
        <div className="flex items-center gap-1">
          <Text type="heading-3" as="h2" bold className="min-w-0 wrap-anywhere">
            {user.firstName} {user.lastName}
          </Text>
          {user.id && (
            <ButtonLink
              to="/admin/users/$userId/company-data"
              params={{ userId: user.id }}
              target="_blank"
              variant="ghost"
              color="neutral"
              size="small"
              iconOnly="ExternalLinkOutline"
              aria-label={t("CompanyReimbursementDetail.openUser")}
            />
          )}
        </div>
        <Text className="text-neutral-medium">
          {t("account:components.CompanyReimbursementDetail.created")} {formatDate(createdAt, "ll")}
        </Text>
      </div>
      <Tag color={color} className="mt-1 shrink-0">
        {label}
      </Tag>
    </header>
  );
};
