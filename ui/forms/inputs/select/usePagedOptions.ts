import { useRef, useState } from "react";
import { toast } from "../../../../core/notices/toasts";
import i18next from "i18next";
import type { Options } from "./options";

type LoadOptions<Option> = (
  search: string,
  loaded: Options<Option>,
) => Promise<{ options: Options<Option>; hasMore?: boolean }>;

export interface PagedOptions<Option> {
  /** Loads the next page of the options that match the search text. */
  loadMore?: LoadOptions<Option> | undefined;
  /** When one of these changes, what was loaded is forgotten. */
  cacheUniqs?: readonly unknown[] | undefined;
  /** Said when a page doesn't come, in place of the general text. */
  loadErrorText?: string | undefined;
  /** Puts a new page to those before it; by default at their end. */
  reduceOptions?: ((loaded: Options<Option>, page: Options<Option>) => Options<Option>) | undefined;
}

interface Loaded<Option> {
  search: string;
  options: Options<Option>;
  hasMore: boolean;
}

const append = <Option>(loaded: Options<Option>, page: Options<Option>) => [...loaded, ...page];

/** Options that come a page at a time; an answer to an older search is dropped. */
export const usePagedOptions = <Option>({
  loadMore,
  cacheUniqs = [],
  loadErrorText,
  reduceOptions = append,
}: PagedOptions<Option>) => {
  const nothing: Loaded<Option> = { search: "", options: [], hasMore: true };
  const [loaded, setLoaded] = useState(nothing);
  const [loading, setLoading] = useState(false);
  const [uniqs, setUniqs] = useState(cacheUniqs);
  const request = useRef(0);
  /** The text of the last request, answered or not. */
  const wanted = useRef("");

  if (uniqs.length !== cacheUniqs.length || uniqs.some((value, i) => value !== cacheUniqs[i])) {
    setUniqs(cacheUniqs);
    setLoaded(nothing);
  }

  const load = async (search: string, before: Options<Option>) => {
    if (!loadMore) return;
    request.current += 1;
    const own = request.current;
    wanted.current = search;
    setLoading(true);
    try {
      const page = await loadMore(search, before);
      if (own !== request.current) return;
      setLoaded({
        search,
        options: reduceOptions(before, page.options),
        hasMore: page.hasMore ?? false,
      });
    } catch {
      if (own === request.current) toast.error(loadErrorText ?? i18next.t("errors:default"));
    }
    if (own === request.current) setLoading(false);
  };

  return {
    options: loaded.options,
    loading,
    hasMore: loaded.hasMore,
    /** The text that the options match. */
    searched: loaded.search,
    /** The first page of a search, unless it is there already. */
    search: (text: string) => {
      const last = loading ? wanted.current : loaded.search;
      if (text !== last || !loaded.options.length) void load(text, []);
    },
    next: () => {
      if (!loading && loaded.hasMore) void load(loaded.search, loaded.options);
    },
  };
};
