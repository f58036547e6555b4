/*
 * Shows the company's recent documents as cards in a home page block. An error without data gives
 * a retry, an answer without documents gives a note, and anything else gives the grid, with
 * placeholders until data is there.
 */
import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { DocumentsImage } from "../../../ui/pictures/pictures";
import { HomeBlockEditLink, HomeBlockLink } from "../home-page/HomeBlockLink";
import { EmptyNote } from "../../../ui/feedback/EmptyNote";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";
import { Repeat } from "../home-page/Repeat";
import { DriveDocumentCard } from "./DriveDocumentCard";
import { useHomeViewDriveQuery } from "./HomeCommunicationBlocks.generated";

export const HomeViewDriveBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home");
  const { data, error, refetch } = useHomeViewDriveQuery();
  // A missing viewer or company also ends up as an empty list, and so as the note once there is
  // data.
  const documents = data?.viewer?.company?.recentDocumentsPagination.edges ?? [];

  const content = () => {
    if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;
    if (data && !documents.length)
      return <EmptyNote picture={DocumentsImage}>{t("components.drive.empty")}</EmptyNote>;
    // Cards and placeholders never mix, as the list is empty while there is no data. Unlike the
    // contacts, the documents are not cut to a number here.
    return (
      <div className="grid gap-4 lg:grid-cols-3" aria-busy={!data || undefined}>
        {documents.map(({ node }) => (
          <DriveDocumentCard key={node.id} document={node} />
        ))}
        {!data && (
          <Repeat count={2}>
            <DriveDocumentCard.Skeleton />
          </Repeat>
        )}
      </div>
    );
  };

  return (
    <HomeViewBlock
      {...props}
      title={t("components.drive.title")}
      cta={<HomeBlockLink to="/home/documents">{t("components.drive.cta")}</HomeBlockLink>}
      editButton={<HomeBlockEditLink to="/admin/relation/documents" />}
    >
      {content()}
    </HomeViewBlock>
  );
};
