/*
 * Wraps the general multi-select for campaigns: each search text becomes a query, and the nodes
 * found become options. Selection and search text belong to the parent, which passes them in as
 * props.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import type { CampaignPaginationArgsFilter } from "../../../core/graphql/types.generated";
import type { BoundProps } from "../../../ui/forms/binding";
import { MultiSelect } from "../../../ui/forms/inputs/select/MultiSelect";
import { CampaignsAsyncSelectDocument } from "./CampaignsAsyncSelect.generated";
import { toCampaignOption, type CampaignOption } from "./toCampaignOption";

interface CampaignsAsyncSelectProps extends Partial<BoundProps> {
  /**
   * The name is excluded because the search text fills it in.
   */
  filter: Omit<CampaignPaginationArgsFilter, "name">;
  value?: readonly CampaignOption[];
  onChange?: (campaigns: CampaignOption[]) => void;
  text: string;
  onTextChange: (text: string) => void;
}

/**
 * Only the first ten matches are requested, so a campaign further down is found by typing more of
 * its name.
 */
const pageSize = 10;

/** Finds campaigns by name; those that are chosen show beside it. */
export const CampaignsAsyncSelect = ({ filter, ...props }: CampaignsAsyncSelectProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "selects.CampaignsAsyncSelect" });
  const client = useApolloClient();
  // The filter is serialised for the cache key, so an equal filter in a new object gives the same
  // key.
  return (
    <MultiSelect
      {...props}
      hidesChips
      placeholder={t("placeholder")}
      emptyText={t("noOptionsMessage")}
      loadingText={t("loading")}
      cacheUniqs={[JSON.stringify(filter)]}
      loadMore={async (search) => {
        // An empty search leaves the name condition out altogether. Without data the list of
        // options is empty.
        const { data } = await client.query({
          query: CampaignsAsyncSelectDocument,
          variables: {
            filter: { ...filter, ...(search && { name: { search } }) },
            skip: 0,
            take: pageSize,
          },
        });
        return { options: (data?.campaignPagination.nodes ?? []).map(toCampaignOption) };
      }}
    />
  );
};
CampaignsAsyncSelect.bindsValue = true as const;
