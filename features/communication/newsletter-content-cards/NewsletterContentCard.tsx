import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { NewsletterContentType } from "../../../core/graphql/types.generated";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { IconButton } from "../../../ui/controls/IconButton";
import { coverOnLeave } from "../../../ui/coverOnLeave";
import { Tag } from "../../../ui/controls/Tag";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { loadContentCard, type ContentCard } from "./loadContentCard";

interface NewsletterContentCardProps {
  contentType: NewsletterContentType;
  /** Read once: another content needs another card. */
  contentId: string;
  onRemoveClicked?: () => void;
}

const labels = {
  ARTICLE: "article",
  COMPANY_DOCUMENT: "document",
  PUBLICATION: "publication",
  SUBVENTION: "subvention",
} as const;

/** One of the company's contents, as a newsletter presents it. */
export const NewsletterContentCard = ({
  contentType,
  contentId,
  onRemoveClicked,
}: NewsletterContentCardProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.newsletterContentCard" });
  const client = useApolloClient();
  const [content, setContent] = useState<ContentCard | null>();
  useMountEffect(() => void loadContentCard(client, contentType, contentId).then(setContent));

  const frame = "flex flex-col overflow-hidden rounded-xl border border-neutral-lighter bg-white";
  if (content === undefined)
    return (
      <div aria-busy className={frame}>
        <Skeleton className="h-40 w-full" />
        <div className="flex flex-col gap-3 p-4">
          <Skeleton className="h-6 w-20 rounded-full" />
          <Skeleton className="h-6 w-2/3" />
        </div>
      </div>
    );

  const title = content ? content.title : t("error.title");
  return (
    <article ref={coverOnLeave} className={frame}>
      {content && <img src={content.picture} alt="" className="h-40 w-full object-cover" />}
      <div className="flex flex-col gap-2 p-4">
        <div className="flex min-h-8 items-center justify-between gap-2">
          <Tag color={content ? "primary" : "danger"}>
            {content ? t(labels[contentType]) : t("error.label")}
          </Tag>
          {onRemoveClicked && (
            <IconButton
              icon="TrashOutline"
              size="small"
              label={`${t("delete")} ${title}`}
              onClick={onRemoveClicked}
            />
          )}
        </div>
        <Text type="heading-4" as="h3" bold className="wrap-anywhere">
          {title}
        </Text>
      </div>
    </article>
  );
};
