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

const pageSize = 25;
const firstOnes = { take: pageSize, skip: 0 };

interface Page {
  totalCount: number;
  options: SelectOption[];
}

const plain = (text: string) => stripAccents(text).toLowerCase().trim();

let latest: object | undefined;

/**
 * The server doesn't search documents and posts by their names: they are read page after page until
 * enough match. A newer search ends an older one.
 */
const findByName = async (search: string, readPage: (skip: number) => Promise<Page>) => {
  const own = (latest = {});
  const wanted = plain(search);
  const found: SelectOption[] = [];
  let skip = 0;
  let totalCount: number;
  do {
    const page = await readPage(skip);
    found.push(...page.options.filter(({ label }) => plain(label).includes(wanted)));
    ({ totalCount } = page);
    skip += pageSize;
  } while (wanted && own === latest && found.length < pageSize && skip < totalCount);
  return found.slice(0, pageSize);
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
      .slice(0, pageSize)
      .map(({ node }) => ({ label: node.title, value: node.id }));
  },
  COMPANY_DOCUMENT: (client, search) =>
    findByName(search, async (skip) => {
      const { data } = await client.query({
        query: NewsletterFormContentSelectorModalCompanyDocumentsDocument,
        variables: { take: pageSize, skip },
        fetchPolicy: "no-cache",
      });
      const documents = data?.viewer?.company?.companyDocumentsPagination;
      return {
        totalCount: documents?.totalCount ?? 0,
        options: presentEdges(documents).flatMap(({ node }) =>
          node.name?.trim() ? [{ label: node.name, value: node.id }] : [],
        ),
      };
    }),
  PUBLICATION: (client, search) =>
    findByName(search, async (skip) => {
      const { data } = await client.query({
        query: NewsletterFormContentSelectorModalPublicationsDocument,
        variables: { take: pageSize, skip },
        fetchPolicy: "no-cache",
      });
      const posts = data?.viewer?.company?.publicationsPagination;
      return {
        totalCount: posts?.totalCount ?? 0,
        options: presentEdges(posts).map(({ node }) => ({
          label: node.title ?? "",
          value: node.id,
        })),
      };
    }),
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
