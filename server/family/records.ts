/*
 * Describes the stored beneficiaries, kinds of paper and papers, which refer to each other and to
 * users by id. A paper's metadata is keyed by the field names of its kind.
 */
import type {
  BeneficiaryRejectedType,
  BeneficiaryRelationship,
  BeneficiaryStatus,
  ProofFileFieldType,
  ProofFileStatus,
} from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

export interface BeneficiaryRecord extends Entity {
  __typename: "Beneficiary";
  companyId: string | null;
  /** The employee. */
  userId: string;
  firstName: string;
  lastName: string;
  birthDate: string;
  relationship: BeneficiaryRelationship;
  unionDate: string | null;
  updatedAt: string;
  status: BeneficiaryStatus;
  rejectedType: BeneficiaryRejectedType | null;
  rejectedReason: string | null;
  acceptedById: string | null;
  rejectedById: string | null;
  /** Uploaded files. */
  proofIds: string[];
}

/** A kind of paper that a company accepts as proof. */
export interface ProofFileConfigRecord extends Entity {
  __typename: "ProofFileCompanyConfig";
  companyId: string;
  name: string;
  type: string | null;
  createdAt: string;
  updatedAt: string;
  hasBeneficiary: boolean;
  fields: {
    name: string;
    type: ProofFileFieldType;
    required: boolean;
    /**
     * Papers replace one another only if their kind has at least one such field.
     */
    isCriteria: boolean;
    placeholder: string | null;
    /**
     * Null on an ENUM field means there is nothing to choose, and then required is not enforced.
     */
    values: { label: string | null; value: string }[] | null;
  }[];
}

export interface ProofFileRecord extends Entity {
  __typename: "ProofFile";
  companyId: string | null;
  userId: string;
  configId: string;
  beneficiaryId: string | null;
  reviewerId: string | null;
  name: string | null;
  status: ProofFileStatus;
  /**
   * Compared as text to find the latest paper, so all must share one sortable format.
   */
  createdAt: string;
  updatedAt: string;
  /** When a more recent paper took this one's place. */
  replacedAt: string | null;
  /**
   * Also holds rejectReason while a paper is rejected.
   */
  metadata: Record<string, unknown> | null;
  fileIds: string[];
}
