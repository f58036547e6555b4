import { useSearch } from "@tanstack/react-router";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { searchedPlace } from "./searchedPlace";

/** Goes to the catalogue with a text. The map stays, other filters go. */
export const useCatalogSearch = () => {
  const navigate = useNavigate();
  const search = useSearch({ strict: false });
  return (q: string, { replace = false } = {}) =>
    void navigate({ to: "/catalog", replace, search: { q, ...searchedPlace(search) } });
};
