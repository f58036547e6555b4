import { safeUrl } from "../../../core/links/safeUrl";

/** Leaves for the payment page. Back leads to the page before this one, not to an order half-way. */
export const openPayment = (address: string | null | undefined): void => {
  const page = safeUrl(address);
  if (!page) throw new Error("The checkout gave no payment page");
  window.location.replace(page);
};
