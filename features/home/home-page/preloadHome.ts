/*
 * Fills the Apollo cache in two steps: texts, pins and the page's query start at once, then the
 * blocks' queries, which can't be chosen before the page has answered. A block finds its answer
 * only if it asks with the same document and variables, which is why spotlightVariables and the
 * like are imported and not written twice.
 */
import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import i18next from "i18next";
import type { GraphqlClient } from "../../../core/graphql/client";
import {
  ArticleCategoriesCarouselDocument,
  ArticlesCarouselDocument,
} from "../../communication/article-cards/ArticleCards.generated";
import {
  HomeViewBestDealsDocument,
  HomeViewPopularCategoriesDocument,
} from "../catalogue-blocks/HomeCatalogueBlocks.generated";
import { firstBestDeals } from "../catalogue-blocks/firstBestDeals";
import { popularCategoriesVariables } from "../catalogue-blocks/popularCategories";
import {
  HomeViewContactsDocument,
  HomeViewDriveDocument,
} from "../communication-blocks/HomeCommunicationBlocks.generated";
import { SpotlightCarouselDocument } from "../spotlight/HomeSpotlight.generated";
import { spotlightVariables } from "../spotlight/spotlightQuery";
import { chooseHomeBlocks } from "./homeBlocks";
import { homeTexts } from "./homeTexts";
import { HomeViewDocument } from "./HomePage.generated";

/**
 * Reads anew what the page shows, while its code is still on its way: the page and its blocks take
 * the answers from the cache. The catalogue changes less often, and is only read once.
 */
export const preloadHome = async (client: GraphqlClient): Promise<void> => {
  // Network-only passes over what is cached but still stores the answer; cache-first sends nothing
  // when the cache holds all of it.
  const read = <Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables?: Variables,
    fetchPolicy: "network-only" | "cache-first" = "network-only",
  ) => client.query<Data>({ query, ...(variables && { variables }), fetchPolicy });

  // The next two aren't awaited, so they need a catch of their own, or a failure would be an
  // unhandled rejection.
  const ignore = () => undefined;
  i18next.loadNamespaces(homeTexts).catch(ignore);
  read(SpotlightCarouselDocument, spotlightVariables).catch(ignore);
  // A failure here rejects preloadHome, and homeLoader swallows it.
  const { data } = await read(HomeViewDocument);
  const company = data?.viewer?.company;
  if (!company) return;

  // A type without an entry, such as QUESTION_BOX, asks for nothing. SPOTLIGHT has none because
  // its query is already under way.
  const readers: Partial<Record<string, () => Promise<unknown>>> = {
    ARTICLE_LIST: () => read(ArticlesCarouselDocument, {}),
    ARTICLE_CATEGORIES: () => read(ArticleCategoriesCarouselDocument),
    BEST_DEALS: () => read(HomeViewBestDealsDocument, firstBestDeals, "cache-first"),
    CATALOG_CATEGORIES: () =>
      read(
        HomeViewPopularCategoriesDocument,
        popularCategoriesVariables(company.id),
        "cache-first",
      ),
    CONTACT_LIST: () => read(HomeViewContactsDocument),
    DOCUMENT_LIST: () => read(HomeViewDriveDocument),
  };
  const blocks = chooseHomeBlocks(company.featureConfig?.homeCustomisation);
  // One block's failure neither rejects the whole nor stops the others.
  await Promise.allSettled(blocks.map(async ({ type }) => readers[type]?.()));
};
