/** The phone app's window in which vouchers and invoices open. */
export const OrderDownloadProductMobileWindow = "OrderDownloadProductMobileWindow";
