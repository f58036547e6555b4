/*
 * Loads the viewer's cart and decides between its lines, an empty state, an error and skeletons.
 * The cart is asked from the network on mount and again through useOnReturn, while previousData
 * keeps the earlier answer on screen during a refetch. Two signals follow from loading: it
 * withdraws isReady at once, and its delayed copy drives the skeletons.
 */
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useOnReturn } from "../../../core/timing/useOnReturn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useDelayed } from "../../../ui/lists/useDelayed";
import { EmptyCartImage } from "../../../ui/pictures/pictures";
import { CartSummarySkeleton } from "../cart-checkout/CartSummarySkeleton";
import { CartContent } from "./CartContent";
import { CartLayout } from "./CartLayout";
import { CartLineItemSkeleton } from "./CartLineItemSkeleton";
import { useViewerCartQuery, ViewerCartDocument } from "./CartPage.generated";

const cartSkeletonDelay = 200;

interface CartPageProps {
  proceed?: boolean | undefined;
}

export const CartPage = ({ proceed = false }: CartPageProps) => {
  const { t } = useTranslation();
  useTrackOnMount("u_checkout_cart_visit");
  // With notifyOnNetworkStatusChange, loading turns true during a refetch too, so isReady drops
  // while amounts are read again. The query sent by useOnReturn goes through the client instead:
  // its answer arrives by way of the cache and leaves loading as it is.
  const { client, data, previousData, loading, refetch } = useViewerCartQuery({
    fetchPolicy: "network-only",
    notifyOnNetworkStatusChange: true,
  });
  // Another tab may have filled it or paid. Its buttons stay usable: the server checks what they do.
  useOnReturn(
    () =>
      void client.query({ query: ViewerCartDocument, fetchPolicy: "network-only" }).catch(() => {}),
  );
  const showSkeletons = useDelayed(loading, cartSkeletonDelay);
  // A refresh that fails leaves what was known: the server checks the cart before it is paid.
  const viewer = (data ?? previousData)?.viewer;
  const cart = viewer?.activeCart;

  // A missing cart and one with a total of 0 are treated alike.
  const hasLines = !!cart?.cartItemPagination.totalCount;

  // The order of the tests matters. Lines come first, so that a refresh or its failure doesn't
  // replace them; a viewer without lines means an empty cart; without a viewer it is skeletons
  // while loading and an error afterwards.
  const content = () => {
    if (cart && hasLines)
      return (
        <CartContent
          // A paid cart is followed by a new one, which has nothing to do with it.
          key={cart.id}
          cart={cart}
          isReady={!loading}
          loading={showSkeletons}
          proceed={proceed}
          refreshCart={async () => (await refetch()).data?.viewer?.activeCart}
        />
      );
    if (viewer)
      return (
        <EmptyState
          className="my-auto py-12"
          imgSrc={EmptyCartImage}
          title={t("cart.emptyCart.title")}
          message={t("cart.emptyCart.content")}
          action={
            <ButtonLink to="/catalog" search={{}}>
              {t("cart.emptyCart.button")}
            </ButtonLink>
          }
        />
      );
    if (!loading) return <QueryError className="my-auto" onRetry={() => refetch()} />;
    // The rows take up their space from the start and are merely invisible until the delay is
    // over, so nothing jumps when they appear.
    return (
      <CartLayout side={<CartSummarySkeleton />}>
        <ul aria-busy className={cn(!showSkeletons && "invisible")}>
          {[0, 1, 2].map((row) => (
            <CartLineItemSkeleton key={row} />
          ))}
        </ul>
      </CartLayout>
    );
  };

  return (
    <>
      <title>{`${t("cart.cart.title")} · Plenvo`}</title>
      {!hasLines && (viewer || !loading) && (
        <h1 className="sr-only max-md:hidden">{t("cart.cart.title")}</h1>
      )}
      <MobileAppHeader title={t("core:components.mobileAppHeader.titles.cart")} backToPrev />
      {content()}
    </>
  );
};
