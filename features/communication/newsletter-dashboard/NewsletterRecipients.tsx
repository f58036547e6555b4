import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { NewsletterDetailFragment } from "./NewsletterDashboard.generated";
import { useNewsletterRecipientsExport } from "./useNewsletterRecipientsExport";

// The server may know newer ones.
const modes: Partial<Record<string, string>> = { ALL: "all", FILTER: "filter", MANUAL: "manuel" };

export const NewsletterRecipients = ({ cohort }: Pick<NewsletterDetailFragment, "cohort">) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.newsletterDetail" });
  const { isExporting, download } = useNewsletterRecipientsExport(cohort?.id, () =>
    toast.error(t("error")),
  );
  const mode = modes[cohort?.metadata?.selectionMode ?? ""];
  return (
    <div className="flex flex-wrap items-center gap-x-3 gap-y-2 border-t border-neutral-lighter pt-4">
      <Text type="heading-4" as="h2" className="w-full">
        {t("userList")}
      </Text>
      <span>{t("users", { count: cohort?.userPagination.totalCount ?? 0 })}</span>
      {mode && <Tag>{t(`selectionMode.${mode}`)}</Tag>}
      <IconButton
        icon="DownloadOutline"
        size="small"
        label={t("export")}
        loading={isExporting}
        onClick={() => void download()}
      />
    </div>
  );
};
