/*
 * Shows a menu with an order's invoice and its credit notes, which useMenuQuery supplies. The
 * answer is turned into one flat list with the invoice first, and each document with a file can be
 * opened. In a browser that goes through openFile, in the phone app through the in-app browser.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { inAppBrowser } from "../../../core/platform/inAppBrowser";
import { isMobileNative } from "../../../core/platform/isMobileNative";
import { openFile } from "../../../ui/overlays/openFile";
import { OrderInvoicesDropdownDocument } from "./OrderInvoicesDropdown.generated";
import { OrderMenu } from "./OrderMenu";
import { OrderDownloadProductMobileWindow } from "./orderWindow";
import { useMenuQuery } from "./useMenuQuery";

/** The invoice of an order, and what was credited of it since. */
export const OrderInvoicesDropdown = ({ orderId }: { orderId: string }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrderInvoicesDropdown" });
  const { track } = useTracking();
  const { data, ...menu } = useMenuQuery(OrderInvoicesDropdownDocument, { orderId }, (error) => {
    console.error("Failed to get order invoices:", error);
    toast.error(t("downloadInvoiceFailed"));
  });
  // Before there is an answer, the invoice is undefined and the credit notes are an empty list, so
  // the code below needs no check of its own.
  const { invoice, creditNotes = [] } = data?.order ?? {};
  // The invoice has its entry even without a file, and is disabled then. An order with two credit
  // notes gives three entries.
  const documents = [
    { key: "invoice", label: t("orderInvoice", { count: 1 }), file: invoice?.file },
    ...creditNotes.map(({ id, identifier, file }) => ({
      key: id,
      label: t("creditNote", { identifier }),
      file,
    })),
  ];

  // Tracked before anything opens, so the event counts presses and not files that were shown. A
  // failure of the in-app browser ends in a toast.
  const open = (url: string) => {
    track("u_orders_invoice_download", { order_id: orderId });
    if (!isMobileNative()) return openFile({ url });
    return void inAppBrowser
      .open({ url, windowName: OrderDownloadProductMobileWindow })
      .catch(() => toast.error(t("downloadInvoiceFailed")));
  };

  return (
    <OrderMenu
      {...menu}
      title={t("invoices")}
      entries={documents.map(({ key, label, file }) => ({
        key,
        icon: "DownloadOutline",
        label,
        disabled: !file,
        // A disabled entry shouldn't get here; the check also narrows the type, as file may be
        // missing.
        onSelect: () => file && open(file.url),
      }))}
      className="min-w-45"
      button={{
        variant: "ghost",
        color: "neutral",
        className: "-mr-3 underline underline-offset-4",
        children: t("invoices"),
      }}
    />
  );
};
