import { useViewerActiveOrderQuery } from "./Prices.generated";

/** The viewer's cart, if there is one. The server makes it, so it is only ever read. */
export const useActiveCart = () => {
  const { data, refetch } = useViewerActiveOrderQuery();
  /** A cart that was paid on another device is followed by a new one. */
  const refreshCart = async () => (await refetch()).data?.viewer?.activeCart ?? undefined;
  const getCart = async () => data?.viewer?.activeCart ?? refreshCart();
  return { getCart, refreshCart };
};
