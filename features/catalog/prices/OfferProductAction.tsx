import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { CartItemBeneficiaryInput } from "../../../core/graphql/types.generated";
import { Text } from "../../../ui/text/Text";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import { OfferExpiration } from "../offer-presentation/OfferExpiration";
import { TicketHoldersDialog } from "../ticket-holders/TicketHoldersDialog";
import { AddToCartButton } from "./AddToCartButton";
import type { OfferProductActionFragment, OfferProductVariantFragment } from "./Prices.generated";
import { ProductChoiceFields } from "./ProductChoiceFields";
import { useAddToCart } from "./useAddToCart";
import { useProductChoice } from "./useProductChoice";

interface OfferProductActionProps {
  offer: OfferProductActionFragment;
  /** The chosen one of the variants. */
  variant: OfferProductVariantFragment;
  variants: readonly OfferProductVariantFragment[];
  onVariantChange: (id: string) => void;
  campaignId: string;
  queryID: string | undefined;
  offerExpired: boolean;
  subventionEdge?: CampaignAllowance | undefined;
}

/** The purchase of a gift card or ticket. */
export const OfferProductAction = ({
  offer,
  variant,
  variants,
  onVariantChange,
  campaignId,
  queryID,
  offerExpired,
  subventionEdge,
}: OfferProductActionProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "campaignDetails.offers.offer" });
  const { product } = offer;
  const choice = useProductChoice(offer, variant, subventionEdge);
  const { purchase, date, dated } = choice;
  const [asksHolders, setAsksHolders] = useState(false);
  const { addToCart, loading, errorKey } = useAddToCart({
    offer,
    allowance: subventionEdge,
    campaignId,
    queryID,
  });

  const holderFields = {
    firstName: product.metadata?.beneficiaryFirstNameRequired ?? false,
    lastName: product.metadata?.beneficiaryLastNameRequired ?? false,
    birthdate: product.metadata?.beneficiaryBirthdateRequired ?? false,
  };
  const send = async (holders?: CartItemBeneficiaryInput[]) => {
    const customAmount = choice.customAmount ?? undefined;
    const order = { variantId: variant.id, purchase, customAmount, date, holders };
    // After a failure the names stay where they were typed.
    if (await addToCart(order)) setAsksHolders(false);
  };
  const add = async () => {
    if (!(await choice.hasDateIfNeeded())) return;
    if (Object.values(holderFields).some(Boolean)) setAsksHolders(true);
    else await send();
  };

  return (
    <>
      <ProductChoiceFields
        choice={choice}
        variant={variant}
        variants={variants}
        onVariantChange={onVariantChange}
        hasExpired={offerExpired}
      >
        {(product.expiresAt || product.expiresInDays) && <OfferExpiration offer={offer} />}
      </ProductChoiceFields>
      <AddToCartButton
        total={choice.canBeAdded ? purchase.total : null}
        currency={variant.priceCurrency}
        disabled={offerExpired || !choice.canBeAdded}
        loading={loading || dated.loading}
        isRefused={Boolean(errorKey)}
        onClick={() => void add()}
      >
        {(errorKey || purchase.isAllowanceUsedUp) && (
          <Text type="caption" role={errorKey && "alert"} semibold className="mb-2 text-error">
            {t(errorKey ?? "subventionQuantityExceeded")}
          </Text>
        )}
      </AddToCartButton>
      <TicketHoldersDialog
        opened={asksHolders}
        onClose={() => setAsksHolders(false)}
        quantity={purchase.quantity}
        requiredFields={holderFields}
        onSubmit={send}
      />
    </>
  );
};
