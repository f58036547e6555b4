/*
 * Shows one tag for each chosen product type and one for the status, or nothing when neither is
 * set. A press calls go with the current parameters less that one filter, so whatever else they
 * hold is kept.
 */
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { useOrdersSearch } from "./useOrdersSearch";

/** The filters in force; a press takes one away. */
export const OrdersFilterChips = ({ isSuspended }: { isSuspended: boolean }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersFilters" });
  const { params, go } = useOrdersSearch(isSuspended);
  const { product = [], status } = params;
  // "all" narrows nothing, so it gets no tag.
  const hasStatus = status !== undefined && status !== "all";
  if (!product.length && !hasStatus) return null;

  // Taking away the last type gives undefined and not an empty list: TICKET alone becomes no
  // product at all.
  const without = (type: string) => {
    const left = product.filter((other) => other !== type);
    return left.length ? left : undefined;
  };
  return (
    <div className="flex flex-wrap gap-2">
      {product.map((type) => (
        <Tag
          key={type}
          color="primary"
          iconRight="Cross12Outline"
          className="min-h-8"
          onClick={() => void go({ ...params, product: without(type) })}
        >
          {t(`productType.${type.toLowerCase()}`)}
        </Tag>
      ))}
      {hasStatus && (
        <Tag
          color="primary"
          iconRight="Cross12Outline"
          className="min-h-8"
          onClick={() => void go({ ...params, status: undefined })}
        >
          {t(`status.${status}`)}
        </Tag>
      )}
    </div>
  );
};
