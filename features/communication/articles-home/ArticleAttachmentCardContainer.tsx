/*
 * Lists attachments as cards, in two columns on large screens, by default inside a box with a
 * heading.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import { ArticleAttachmentCard } from "./ArticleAttachmentCard";
import type { ArticleAttachmentCardFragment } from "./ArticlesHome.generated";

interface ArticleAttachmentCardContainerProps {
  /**
   * The ids serve as keys and must differ. An empty list still draws the box and heading, so
   * leaving them out is up to the caller.
   */
  attachments: readonly ArticleAttachmentCardFragment[];
  /** Only the cards, without box and heading. */
  headless?: boolean;
  /**
   * Added after the box's own classes, and used without the box too.
   */
  className?: string;
}

export const ArticleAttachmentCardContainer = ({
  attachments,
  headless = false,
  className,
}: ArticleAttachmentCardContainerProps) => {
  const { t } = useTranslation("communication");
  return (
    <div
      className={cn(
        !headless && "flex flex-col gap-4 rounded-xl bg-neutral-lightest p-4 md:p-6",
        className,
      )}
    >
      {!headless && (
        <Text type="heading-4" as="h3" semibold>
          {t("components.ArticleAttachmentCardContainer.title")}
        </Text>
      )}
      <ul className="grid gap-3 lg:grid-cols-2">
        {attachments.map((attachment) => (
          <li key={attachment.id} className="min-w-0">
            <ArticleAttachmentCard attachment={attachment} />
          </li>
        ))}
      </ul>
    </div>
  );
};
