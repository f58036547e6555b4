/*
 * Draws the card that the outcomes of a recap share: a tinted count, a legend, a download button
 * and an accordion with the details. The caller brings the contents and the way to save them; the
 * card itself keeps only whether a download is under way. Several items can be open at once.
 */
import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { cn } from "../../../ui/cn";
import { Accordion } from "../../../ui/controls/Accordion";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Text } from "../../../ui/text/Text";

/**
 * Class names are written out whole because Tailwind finds them in the source text; names pieced
 * together while running would get no styles.
 */
const tints = {
  success: "bg-success-lighter text-success",
  warning: "bg-warning-lighter text-warning",
  neutral: "bg-neutral-lighter text-neutral-dark",
  danger: "bg-error-lighter text-error",
};

interface UserImportRecapSectionProps {
  tint: keyof typeof tints;
  /**
   * Written by Intl in the current language: 1234 reads 1,234 in English.
   */
  count: number;
  legend: ReactNode;
  /**
   * The id is both the React key and the accordion's value, so it must be unique within a card.
   */
  items: { id: string; title: ReactNode; content: ReactNode }[];
  /**
   * Has to return a promise that settles when the file is ready: the button shows loading until
   * then, and a rejection goes to showApiError.
   */
  onDownload: () => Promise<void>;
}

/** One kind of outcome: how many people, who, and the same as a file. */
export const UserImportRecapSection = ({
  tint,
  count,
  legend,
  items,
  onDownload,
}: UserImportRecapSectionProps) => {
  const { t, i18n } = useTranslation("usersImport");
  // Each card has its own, so one download doesn't put the other buttons into loading.
  const [isSaving, setIsSaving] = useState(false);
  // The catch sits on the awaited promise, so after a failed download the last line still runs and
  // the button can be used again.
  const download = async () => {
    setIsSaving(true);
    await onDownload().catch(showApiError);
    setIsSaving(false);
  };
  return (
    <Card className="flex flex-col gap-4">
      <div className="flex flex-wrap items-center justify-between gap-3">
        <div className="flex min-w-0 items-center gap-4">
          <span
            className={cn(
              "grid h-14 min-w-14 place-items-center rounded-xl px-3 text-[1.5rem] font-bold tabular-nums",
              tints[tint],
            )}
          >
            {new Intl.NumberFormat(i18n.language).format(count)}
          </span>
          <Text as="p" className="font-semibold">
            {legend}
          </Text>
        </div>
        <Button
          variant="stroke"
          color="neutral"
          size="small"
          iconLeft="DownloadOutline"
          loading={isSaving}
          onClick={() => void download()}
        >
          {t("components.UsersImportRecapCard.cta")}
        </Button>
      </div>
      <Accordion type="multiple" className="border-t border-neutral-lighter pt-4">
        {items.map(({ id, title, content }) => (
          <Accordion.Item key={id} value={id} className="border-b-0 py-2">
            <Accordion.Header>
              <Accordion.Trigger className="w-full justify-between" subClassName="min-w-0">
                {title}
              </Accordion.Trigger>
            </Accordion.Header>
            <Accordion.Content>{content}</Accordion.Content>
          </Accordion.Item>
        ))}
      </Accordion>
    </Card>
  );
};
