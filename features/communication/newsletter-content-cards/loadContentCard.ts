import type { ApolloClient } from "@apollo/client";
import type { NewsletterContentType } from "../../../core/graphql/types.generated";
import {
  NewsletterAllowancePlaceholder,
  NewsletterCompanyDocumentPlaceholder,
  NewsletterPublicationPlaceholder,
} from "../../../ui/pictures/pictures";
import {
  NewsletterContentCardArticleDocument,
  NewsletterContentCardDocumentDocument,
  NewsletterContentCardPublicationDocument,
  NewsletterContentCardSubventionDocument,
} from "./NewsletterContentCards.generated";

export interface ContentCard {
  title: string;
  picture: string;
}

type Load = (client: ApolloClient, id: string) => Promise<ContentCard | null | undefined>;

const loaders: Record<NewsletterContentType, Load> = {
  ARTICLE: async (client, articleId) => {
    const { data } = await client.query({
      query: NewsletterContentCardArticleDocument,
      variables: { articleId },
    });
    const article = data?.article;
    return (
      article && {
        title: article.title,
        picture: article.cover?.file?.url ?? NewsletterCompanyDocumentPlaceholder,
      }
    );
  },
  COMPANY_DOCUMENT: async (client, companyDocumentId) => {
    const { data } = await client.query({
      query: NewsletterContentCardDocumentDocument,
      variables: { companyDocumentId },
    });
    const document = data?.companyDocument;
    return (
      document && { title: document.name ?? "", picture: NewsletterCompanyDocumentPlaceholder }
    );
  },
  PUBLICATION: async (client, publicationId) => {
    const { data } = await client.query({
      query: NewsletterContentCardPublicationDocument,
      variables: { publicationId },
    });
    const publication = data?.publication;
    return (
      publication && {
        title: publication.title ?? "",
        picture: publication.cover?.file?.url ?? NewsletterPublicationPlaceholder,
      }
    );
  },
  SUBVENTION: async (client, subventionId) => {
    const { data } = await client.query({
      query: NewsletterContentCardSubventionDocument,
      variables: { subventionId },
    });
    const allowance = data?.subvention;
    return allowance && { title: allowance.name, picture: NewsletterAllowancePlaceholder };
  },
};

/** What a card shows of a content; null for one that is gone or can't be read. */
export const loadContentCard = async (
  client: ApolloClient,
  type: NewsletterContentType,
  id: string,
): Promise<ContentCard | null> => {
  try {
    return (await loaders[type](client, id)) ?? null;
  } catch {
    return null;
  }
};
