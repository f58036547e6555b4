export const proofRejectReasons = ["EXPIRED", "INVALID", "ERRORED", "UNREADABLE", "OTHER"] as const;

/** Why a paper is rejected. */
export type ProofRejectReason = (typeof proofRejectReasons)[number];

/** Administrators' own words are kept in the place of a code. */
export const toProofRejectReason = (value: unknown): ProofRejectReason =>
  proofRejectReasons.find((reason) => reason === value) ?? "OTHER";
