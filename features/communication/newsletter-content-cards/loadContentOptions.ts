import type { ApolloClient } from "@apollo/client";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { presentEdges } from "../../../core/graphql/presentItems";
import type { NewsletterContentType } from "../../../core/graphql/types.generated";
import type { SelectOption } from "../../../ui/forms/inputs/select/options";
import {
  NewsletterFormContentSelectorModalArticleDocument,
  NewsletterFormContentSelectorModalCompanyDocumentsDocument,
  NewsletterFormContentSelectorModalPublicationsDocument,
  NewsletterFormContentSelectorModalSubventionsDocument,
} from "./NewsletterContentCards.generated";

const firstOnes = { take: 25, skip: 0 };

type Load = (client: ApolloClient, search: string) => Promise<SelectOption[]>;

/** The newest contents of each kind. Only articles and allowances are found by their names. */
export const contentOptionLoaders: Record<NewsletterContentType, Load> = {
  ARTICLE: async (client, search) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalArticleDocument,
      variables: { ...firstOnes, search },
    });
    return listedEdges(data?.articlesPagination)
      .slice(0, firstOnes.take)
      .map(({ node }) => ({ label: node.title, value: node.id }));
  },
  COMPANY_DOCUMENT: async (client) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalCompanyDocumentsDocument,
      variables: firstOnes,
    });
    return presentEdges(data?.viewer?.company?.companyDocumentsPagination).flatMap(({ node }) =>
      node.name?.trim() ? [{ label: node.name, value: node.id }] : [],
    );
  },
  PUBLICATION: async (client) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalPublicationsDocument,
      variables: firstOnes,
    });
    return presentEdges(data?.viewer?.company?.publicationsPagination).map(({ node }) => ({
      label: node.title ?? "",
      value: node.id,
    }));
  },
  SUBVENTION: async (client, search) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalSubventionsDocument,
      variables: { ...firstOnes, search },
    });
    return presentEdges(data?.viewer?.company?.subventionPagination).map(({ node }) => ({
      label: node.name,
      value: node.id,
    }));
  },
};
