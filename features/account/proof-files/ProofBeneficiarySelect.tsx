/*
 * Lets the person pick the beneficiary of a proof from a native select, each with name,
 * relationship and status in one label. The props of the select are passed through, so a form can
 * steer it like a plain `NativeSelect`.
 */
import type { ComponentProps } from "react";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import type { UserAccountProofsViewCompanyUserProofQuery } from "./ProofFiles.generated";
import { useProofTexts } from "./useProofTexts";

/**
 * Taken from the query's result, so the type follows the fields that the query asks for.
 * `NonNullable` is needed because `viewer` can be null.
 */
export type ProofBeneficiary = NonNullable<
  UserAccountProofsViewCompanyUserProofQuery["viewer"]
>["beneficiariesPagination"]["nodes"][number];

/**
 * `placeholder` and `options` given by a caller have no effect, because the component sets its own
 * after spreading the props.
 */
interface ProofBeneficiarySelectProps extends ComponentProps<typeof NativeSelect> {
  beneficiaries: readonly ProofBeneficiary[];
}

/** Whom of the family a proof is about. */
export const ProofBeneficiarySelect = ({
  beneficiaries,
  ...props
}: ProofBeneficiarySelectProps) => {
  // Relationship and status are turned into readable texts here; the option's value stays the
  // beneficiary's id.
  const { relationshipText, statusText } = useProofTexts();
  return (
    <NativeSelect
      {...props}
      placeholder=""
      options={beneficiaries.map(({ id, firstName, lastName, relationship, status }) => ({
        value: id,
        label: [
          `${firstName} ${lastName}`,
          relationshipText(relationship),
          statusText(status),
        ].join(" - "),
      }))}
    />
  );
};
