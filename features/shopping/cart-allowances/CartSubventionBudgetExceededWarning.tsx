import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";
import type { CartSubventionBudgetExceededWarningFragment } from "./CartAllowances.generated";

interface CartSubventionBudgetExceededWarningProps {
  cart: CartSubventionBudgetExceededWarningFragment | undefined;
  className?: string;
}

/** Names the articles whose discount colleagues have used up. */
export const CartSubventionBudgetExceededWarning = ({
  cart,
  className,
}: CartSubventionBudgetExceededWarningProps) => {
  const { t } = useTranslation();
  const lines = cart?.cartItemsExceedingSubventionTotalBudget ?? [];
  if (!lines.length) return null;
  const names = [
    ...new Set(
      lines.flatMap(({ discountSubvention }) =>
        discountSubvention ? [discountSubvention.name] : [],
      ),
    ),
  ];
  return (
    <Alert color="warning" role="alert" className={className}>
      <strong>
        {t("cart.cart.subventionTotalBudgetExceededWarning.title", {
          count: names.length,
          name: names[0],
        })}
      </strong>
      <ul className="mt-1 list-disc pl-5">
        {lines.map(({ id, productVariant }) => (
          <li key={id}>{productVariant.product.name}</li>
        ))}
      </ul>
    </Alert>
  );
};
