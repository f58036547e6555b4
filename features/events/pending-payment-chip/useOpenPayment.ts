import { safeUrl } from "../../../core/links/safeUrl";
import { useLoadPage } from "../../../core/navigation/useLoadPage";

/**
 * Leaves for the payment page, unless the person has gone elsewhere: false then. Back leads to the
 * page before this one, not to an order half-way.
 */
export const useOpenPayment = () => {
  const loadPage = useLoadPage();
  return (address: string | null | undefined): boolean => {
    const page = safeUrl(address);
    if (!page) throw new Error("The checkout gave no payment page");
    return loadPage(page, { replace: true });
  };
};
