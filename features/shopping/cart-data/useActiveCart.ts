import { useViewerActiveOrderQuery } from "./CartData.generated";

/** The viewer's cart. The server always keeps one, so it is only ever read. */
export const useActiveCart = () => {
  const { data, refetch } = useViewerActiveOrderQuery();
  const cart = data?.viewer?.activeCart ?? undefined;
  /** A cart that was paid on another device is followed by a new one. */
  const refreshCart = async () => (await refetch()).data?.viewer?.activeCart ?? undefined;
  const getOrCreateCart = async () => cart ?? refreshCart();
  return { cart, refreshCart, getOrCreateCart, createCart: getOrCreateCart };
};
