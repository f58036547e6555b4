import type { DateValue } from "../../../core/dates/dates";
import { safeUrl } from "../../../core/links/safeUrl";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

interface InvoiceLineProps {
  /** The text that names the paper, its amount and its date. */
  label: string;
  paper: { identifier: string; createdAt: DateValue; file: { url: string } | null };
  /** In cents. */
  amount: number;
  download: string;
  onDownload?: () => void;
}

/** One paper of a month, which starts under the month's name. */
export const InvoiceLine = ({ label, paper, amount, download, onDownload }: InvoiceLineProps) => {
  const formatMoney = useFormatMoney();
  const href = safeUrl(paper.file?.url);
  return (
    <div className="flex flex-wrap items-center justify-between gap-x-4 pt-1 pl-9">
      <Text className="min-w-0">
        <Translation
          i18nKey={label}
          values={{
            identifier: paper.identifier,
            formatedPrice: formatMoney(amount, "EUR", true),
            date: paper.createdAt,
          }}
          components={{
            1: <strong className="tabular-nums" />,
            2: <span className="text-neutral-medium md:mx-1" />,
          }}
        />
      </Text>
      {href && (
        <a
          href={href}
          target="_blank"
          rel="noopener noreferrer"
          aria-label={`${download} ${paper.identifier}`}
          onClick={onDownload}
          className="inline-flex min-h-9 items-center gap-2 text-body font-semibold text-primary-dark hover:underline"
        >
          <KitIcon name="DownloadOutline" size={16} />
          {download}
        </a>
      )}
    </div>
  );
};
