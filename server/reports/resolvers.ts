/*
 * Connects the dashboard's figures and the invoice list to the company type, and takes requests
 * for data from before a company's migration. The figures come from functions in neighbouring
 * modules, while the invoices are brought up to date here as they are read.
 */
import { ApiError } from "../errors";
import type { CompanyRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { categoryClicks } from "./clicks";
import { categoryExpenses } from "./expenses";
import { billMonths } from "./invoices/issue";
import { brandViews, totalVisits } from "./visits";

/** The figures of the administrators' dashboard, and the companies' invoices. */
export const reportResolvers: Resolvers = {
  Company: {
    totalCampaignsVisits: (company: CompanyRecord, _args, context) => totalVisits(company, context),
    categoryExpensesPagination: categoryExpenses,
    categoryOfferCliksPagination: categoryClicks,
    brandViewsPagination: brandViews,
    subventionInvoicePagination: (company: CompanyRecord, args: ListArgs, context) => {
      // Must come before the list is read: a month that has ended since the last look gets its
      // invoice now and is already part of the answer. It also makes this query write to the
      // database and notify administrators.
      billMonths(context, company);
      return listOf(
        context.db.subventionInvoices
          .where(({ companyId }) => companyId === company.id)
          .toSorted((a, b) => b.periodStart.localeCompare(a.periodStart)),
        args,
      );
    },
  },

  Mutation: {
    /** The team checks the request before it sends what the former platform held. */
    appdragExportTransactions: (_source, _args, { company, viewer, outbox }) => {
      // Refuses visitors who are not signed in and companies without an earlier id alike, with the
      // same error.
      if (!company?.appdragId || !viewer)
        throw new ApiError("company/not-migrated", "This company has no earlier data");
      outbox.send({
        to: viewer.email,
        subject: "Vos données d’avant la migration",
        text: `Bonjour ${viewer.firstName}, votre demande est enregistrée. Notre équipe la vérifie sous 48 heures, puis vous envoie le fichier.`,
      });
      return { appdragCompanyId: company.appdragId };
    },
  },
};
