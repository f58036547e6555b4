import type { NotificationTargetRecord } from "./records";

const beneficiary = (
  id: string,
  firstName: string,
  owner: { userId: string; companyId: string },
) => ({
  __typename: "Beneficiary",
  id,
  firstName,
  lastName: "Rousseau",
  ...owner,
});

/**
 * What notifications are about and no table of its own holds. A domain that gets a table takes its
 * records over, with their ids.
 */
export const notificationTargets = (
  owner: { userId: string; companyId: string },
  lastMonth: Date,
): NotificationTargetRecord[] => [
  {
    __typename: "Publication",
    id: "publication-run",
    title: "Qui court le relais inter-entreprises ?",
  },
  {
    __typename: "Publication",
    id: "publication-library",
    title: "La bibliothèque partagée rouvre lundi",
  },
  {
    __typename: "CompanyDocument",
    id: "7d0c1f0e-5a0b-4c53-9d3e-2f6a4b8c1e57",
    name: "Calendrier des congés.pdf",
    parent: { __typename: "CompanyFolder", id: "folder-everyday-life" },
  },
  beneficiary("beneficiary-jeanne", "Jeanne", owner),
  {
    __typename: "SubventionInvoice",
    id: "subvention-invoice",
    periodStart: lastMonth.toISOString(),
  },
];
