import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";

const promoCode = { label: "promo_code", icon: "LabelOutline" } as const;
const looks = {
  URL: { label: "url", icon: "ExternalLinkOutline" },
  COUPON_CLAIMABLE: promoCode,
  COUPON_PUBLIC: promoCode,
  GIFT_CARD: { label: "gift_card", icon: "GiftOutline" },
  TICKET: { label: "ticket", icon: "TicketOutline" },
  BASE: { label: "discounted", icon: "DiscountOutline" },
} as const;

interface OfferTypeBadgeProps extends Pick<
  ComponentProps<typeof Tag>,
  "color" | "variant" | "className"
> {
  type: string;
}

export const OfferTypeBadge = ({ type, ...props }: OfferTypeBadgeProps) => {
  const { t } = useTranslation("core");
  const { label, icon } = type in looks ? looks[type as keyof typeof looks] : looks.BASE;
  return (
    <Tag iconLeft={icon} {...props}>
      {t(`offerTypes.${label}`)}
    </Tag>
  );
};
