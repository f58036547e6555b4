import type { ProofFileFieldType } from "../../../core/graphql/types.generated";

/** A kind of paper that a company asks for, with what it proves. */
export interface ProofFileKind {
  name: string;
  fields: readonly { name: string; type: ProofFileFieldType }[];
}
