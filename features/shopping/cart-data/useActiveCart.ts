import { useViewerActiveOrderQuery } from "./CartData.generated";

/** The viewer's cart. The server always keeps one, so it is only ever read. */
export const useActiveCart = () => {
  const { data, refetch } = useViewerActiveOrderQuery();
  const cart = data?.viewer?.activeCart ?? undefined;
  const getOrCreateCart = async () =>
    cart ?? (await refetch()).data?.viewer?.activeCart ?? undefined;
  return { cart, getOrCreateCart, createCart: getOrCreateCart };
};
