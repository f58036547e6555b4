/*
 * Shows the first two of the company's points of contact in a home page block. The content is one
 * of three things: an error with a retry, a note that there are no contacts, or a grid with cards
 * or placeholders. Title and links stay around it in each case.
 */
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { QueryError } from "../../../ui/feedback/QueryError";
import { PhoneHand } from "../../../ui/pictures/pictures";
import { HomeBlockEditLink, HomeBlockLink } from "../home-page/HomeBlockLink";
import { EmptyNote } from "../../../ui/feedback/EmptyNote";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";
import { Repeat } from "../home-page/Repeat";
import { ContactCard } from "../../communication/points-of-contact/ContactCard";
import { useHomeViewContactsQuery } from "./HomeCommunicationBlocks.generated";

/**
 * Also the number of placeholders, so the grid keeps its shape when the contacts arrive.
 */
const shownContacts = 2;

export const HomeViewContactsBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation(["home", "translation"]);
  const { data, error, refetch } = useHomeViewContactsQuery();
  // The contacts page shares the list, and may have read more of it.
  const contacts = listedEdges(data?.viewer?.company?.pointsOfContactPagination);

  const content = () => {
    // Contacts already read are kept on show even if a later request fails.
    if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;
    // Asks for data first, as an empty list without it only means that nothing has been read yet.
    if (data && !contacts.length)
      return (
        <EmptyNote picture={PhoneHand}>{t("translation:contacts.emptyState.message")}</EmptyNote>
      );
    // The columns are at least 16rem wide, or the full width where there is less, and stretch to
    // fill the row.
    return (
      <div
        className="grid grow grid-cols-[repeat(auto-fit,minmax(min(16rem,100%),1fr))] gap-4"
        aria-busy={!data || undefined}
      >
        {contacts.slice(0, shownContacts).map(({ node }) => (
          <ContactCard key={node.id} contact={node} />
        ))}
        {!data && (
          <Repeat count={shownContacts}>
            <ContactCard.Skeleton />
          </Repeat>
        )}
      </div>
    );
  };

  return (
    <HomeViewBlock
      {...props}
      title={t("components.contacts.title")}
      cta={<HomeBlockLink to="/home/contact">{t("components.contacts.cta")}</HomeBlockLink>}
      editButton={<HomeBlockEditLink to="/admin/relation/contact" />}
      width={{ tablet: 2, desktop: 2 }}
    >
      {content()}
    </HomeViewBlock>
  );
};
