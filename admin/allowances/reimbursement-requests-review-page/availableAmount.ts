import type {
  BeneficiaryRelationship,
  SubventionGranteeType,
} from "../../../core/graphql/types.generated";

interface Held {
  /** In cents; nothing for no limit. */
  amountByGrantee: number | null | undefined;
  granteesTypes: readonly SubventionGranteeType[] | null | undefined;
  beneficiaries: readonly { relationship: BeneficiaryRelationship }[];
  amountConsumed: number | null;
}

/** What an employee still has of an allowance, to which each of the family who counts adds a share. */
export const availableAmount = ({
  amountByGrantee,
  granteesTypes,
  beneficiaries,
  amountConsumed,
}: Held): number => {
  const types = granteesTypes ?? ["USER"];
  const family = beneficiaries.filter(({ relationship }) => types.includes(relationship));
  const shares = family.length + Number(types.includes("USER"));
  return (
    (amountByGrantee ?? Number.POSITIVE_INFINITY) * Math.max(shares, 1) - (amountConsumed ?? 0)
  );
};
