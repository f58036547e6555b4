/** What can be exported, in the order in which it is offered. */
export const exportTypes = {
  TRANSACTIONS: { text: "transactions", needsYear: true, path: "transactions" },
  SUBVENTIONS: { text: "subventions", needsYear: true, path: "subventions" },
  USERS: { text: "users", needsYear: false, path: "users" },
  BENEFICIARIES: { text: "beneficiaries", needsYear: false, path: "beneficiaries" },
  BENEFICIARIES_PROOFS: {
    text: "beneficiariesProofs",
    needsYear: false,
    path: "beneficiaries-proofs",
  },
  GRAND_LIVRE: { text: "grandLivre", needsYear: true, path: "gestion" },
} as const;

export type ExportType = keyof typeof exportTypes;
export const exportTypeNames = [
  "TRANSACTIONS",
  "SUBVENTIONS",
  "USERS",
  "BENEFICIARIES",
  "BENEFICIARIES_PROOFS",
  "GRAND_LIVRE",
] as const satisfies ExportType[];
