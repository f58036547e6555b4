/*
 * Lays out the outcome of a payment as a whole page, with the document's title, a picture, a
 * message and one link onward, all worded from the translations under `texts`.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { Translation } from "../../../ui/text/Translation";

interface PaymentResultProps {
  /** Where its texts stand. */
  texts: "cart.paymentAccepted" | "cart.paymentPending" | "cart.paymentRefused";
  imgSrc: string;
  /** Where the person goes on. */
  to: "/cart" | "/orders";
}

export const PaymentResult = ({ texts, imgSrc, to }: PaymentResultProps) => {
  const { t } = useTranslation();
  // Used for both the document's title and the heading. A new value of `texts` needs three keys:
  // title, content and button.
  const title = t(`${texts}.title`);
  return (
    <>
      <title>{`${title} · Plenvo`}</title>
      <EmptyState
        size="page"
        className="my-auto py-12 text-balance"
        imgSrc={imgSrc}
        title={title}
        message={
          <Translation
            i18nKey={`${texts}.content`}
            components={{ 1: <span className="mt-2 block" /> }}
          />
        }
        action={<ButtonLink to={to}>{t(`${texts}.button`)}</ButtonLink>}
      />
    </>
  );
};
