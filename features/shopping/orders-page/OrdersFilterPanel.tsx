/*
 * Draws the two filter sections, product types and status, from a choice that the caller owns.
 * Each change hands back a whole new choice through `onChange`; nothing is stored or applied here,
 * which lets the popover apply at once and the drawer wait for "Save".
 */
import { useTranslation } from "react-i18next";
import { CheckboxGroup } from "../../../ui/forms/inputs/CheckboxGroup";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { Text } from "../../../ui/text/Text";
import {
  ordersStatusFilters,
  productTypes,
  type OrdersSearch,
} from "../orders-data/ordersSearchSchema";

export interface OrdersFilterPanelProps {
  /**
   * An absent `product` or `status` means no filter: the panel then shows no ticked boxes and
   * "all".
   */
  choice: OrdersSearch;
  onChange: (choice: OrdersSearch) => void;
}

/**
 * "No filter" has one form on the way out. Unticking the last product gives `product: undefined`
 * instead of an empty list, and picking "all" gives `status: undefined`; the spread keeps the
 * other fields.
 */
export const OrdersFilterPanel = ({ choice, onChange }: OrdersFilterPanelProps) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersFilters" });
  return (
    <div className="flex flex-col gap-6">
      <section className="flex flex-col gap-3">
        <Text type="heading-4" as="h3">
          {t("productType.title")}
        </Text>
        <CheckboxGroup
          aria-label={t("productType.title")}
          items={productTypes.map((value) => ({
            value,
            label: t(`productType.${value.toLowerCase()}`, value.toLowerCase()),
          }))}
          value={choice.product ?? []}
          onChange={(product) =>
            onChange({ ...choice, product: product.length ? [...product] : undefined })
          }
        />
      </section>
      <section className="flex flex-col gap-3">
        <Text type="heading-4" as="h3">
          {t("status.title")}
        </Text>
        <ChoiceList
          aria-label={t("status.title")}
          items={ordersStatusFilters.map((value) => ({
            value,
            label: t(`status.${value}`, value),
          }))}
          value={choice.status ?? "all"}
          onChange={(status) =>
            onChange({ ...choice, status: !status || status === "all" ? undefined : status })
          }
        />
      </section>
    </div>
  );
};
