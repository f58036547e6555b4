/*
 * Writes a company's purchases within a period as a spreadsheet, one row for each order item. The
 * columns are fixed and need nothing from the request; only the choice of rows depends on the
 * company and the days. Prices are turned from cents into euros in the cells: an item of 5,000
 * cents with 500 off has a unit price of 45.
 */
import type { Context } from "../context";
import { parisDay } from "../parisDay";
import type { CompanyRecord } from "../people/records";
import type { OrderItemRecord, OrderStatus } from "../shopping/records";
import type { Column } from "../spreadsheets/cells";
import { writeXlsx } from "../spreadsheets/writeXlsx";
import { priceOf, purchasesOf } from "./expenses";
import type { ExportPeriod } from "./period";

/**
 * Must cover each order status, or it does not compile.
 */
const statuses: Record<OrderStatus, string> = {
  CANCELED: "Annulée",
  CREATED: "Créée",
  DELIVERED_FULL: "Livrée",
  DELIVERED_PARTIAL: "Livrée en partie",
  DRAFT: "Brouillon",
  PROCESSING: "En cours",
  REFUNDED_FULL: "Remboursée",
  REFUNDED_PARTIAL: "Remboursée en partie",
};

/** Who bought what is nobody's business: the lines name no one. */
const columns: Column<OrderItemRecord>[] = [
  { title: "Date de commande", value: ({ createdAt }) => parisDay(new Date(createdAt)) },
  { title: "Offre", value: ({ offer }) => offer.name.fr },
  { title: "Enseigne", value: ({ offer }) => offer.brand.name },
  { title: "Prix unitaire (€)", value: (item) => (item.amount - item.discountAmount) / 100 },
  { title: "Quantité", value: ({ quantity }) => quantity },
  { title: "Montant total (€)", value: (item) => priceOf(item) / 100 },
  {
    title: "Type",
    // Anything that is not a ticket is shown as a gift card, so a further type of product would
    // need a case here.
    value: ({ variant }) => (variant.product.type === "TICKET" ? "E-billet" : "Carte cadeau"),
  },
  { title: "Statut", value: ({ status }) => statuses[status] },
];

/**
 * The period goes by when the item was created, whatever its status; cancelled ones are listed
 * too, and the last column tells them apart.
 */
export const writeTransactions = (
  context: Context,
  company: CompanyRecord,
  { holds }: ExportPeriod,
): Promise<Buffer> =>
  writeXlsx(
    columns,
    purchasesOf(context, company).filter(({ createdAt }) => holds(createdAt)),
  );
