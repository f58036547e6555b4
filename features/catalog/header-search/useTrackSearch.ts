import { useTracking } from "../../../core/analytics/useTracking";

/** Reports what was searched, and what the person did to search it. */
export const useTrackSearch = () => {
  const { track } = useTracking();
  return (keyword: string, by?: "submit" | "suggestion") =>
    track("u_catalog_search-bar_search", {
      click_submit_button: by === "submit",
      click_suggestions: by === "suggestion",
      click_all_results: false,
      click_enter_key: false,
      search_keyword: keyword,
    });
};
