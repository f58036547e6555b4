import type { ApolloClient } from "@apollo/client";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { presentEdges } from "../../../core/graphql/presentItems";
import type { NewsletterContentType } from "../../../core/graphql/types.generated";
import { stripAccents } from "../../../core/texts/stripAccents";
import type { SelectOption } from "../../../ui/forms/inputs/select/options";
import {
  NewsletterFormContentSelectorModalArticleDocument,
  NewsletterFormContentSelectorModalCompanyDocumentsDocument,
  NewsletterFormContentSelectorModalPublicationsDocument,
  NewsletterFormContentSelectorModalSubventionsDocument,
} from "./NewsletterContentCards.generated";

const firstOnes = { take: 25, skip: 0 };

/**
 * The server doesn't search documents and posts by their names: all come then, which is more than the
 * cache may hold of them.
 */
const toSearch = (search: string) =>
  search
    ? { variables: { take: 1000, skip: 0 }, fetchPolicy: "network-only" as const }
    : { variables: firstOnes };

const plain = (text: string) => stripAccents(text).toLowerCase().trim();

const matching = (options: SelectOption[], search: string) => {
  const wanted = plain(search);
  return options.filter(({ label }) => plain(label).includes(wanted)).slice(0, firstOnes.take);
};

type Load = (client: ApolloClient, search: string) => Promise<SelectOption[]>;

/** The newest contents of each kind whose names match. */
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
  COMPANY_DOCUMENT: async (client, search) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalCompanyDocumentsDocument,
      ...toSearch(search),
    });
    const documents = presentEdges(data?.viewer?.company?.companyDocumentsPagination);
    return matching(
      documents.flatMap(({ node }) =>
        node.name?.trim() ? [{ label: node.name, value: node.id }] : [],
      ),
      search,
    );
  },
  PUBLICATION: async (client, search) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalPublicationsDocument,
      ...toSearch(search),
    });
    const posts = presentEdges(data?.viewer?.company?.publicationsPagination);
    return matching(
      posts.map(({ node }) => ({ label: node.title ?? "", value: node.id })),
      search,
    );
  },
  SUBVENTION: async (client, search) => {
    const { data } = await client.query({
      query: NewsletterFormContentSelectorModalSubventionsDocument,
      variables: { ...firstOnes, search },
    });
    // An e-mail can't hold those with a fixed price.
    return presentEdges(data?.viewer?.company?.subventionPagination).flatMap(({ node }) =>
      node.__typename === "SubventionFixedPrice" ? [] : [{ label: node.name, value: node.id }],
    );
  },
};
