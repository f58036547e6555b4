/*
 * Frames a proof's form in a record with title, date and status chip, for a saved proof as well as
 * a new one. The form's starting values are derived here from the proof and the company's kinds,
 * and they also go into the form's key, so that the form is rebuilt when they or the status
 * change.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { snapshotOf } from "../../../core/values/isSame";
import { ReviewedRecord } from "../reviewed-records/ReviewedRecord";
import { ProofFileChip } from "./ProofFileChip";
import { formatProofFileAsFormDefaultValues } from "./proofForm";
import { useProofTexts } from "./useProofTexts";
import { UserProofForm, type UserProofFormProps } from "./UserProofForm";

/**
 * `defaultValues` is left out because this component works it out itself; the rest goes to the
 * form unchanged.
 */
type UserProofProps = Omit<UserProofFormProps, "defaultValues"> & { className?: string };

/** One proof with its form; without `proofFile` one that is being written. */
export const UserProof = ({ className, ...props }: UserProofProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.UserProof" });
  const { kindText } = useProofTexts();
  const { proofFile, companyUserProofsConfigs } = props;
  // Set once when the component mounts, so the date of a new proof doesn't change while it is
  // being written, even past midnight.
  const [today] = useState(() => formatDate(new Date(), "L"));
  // A new proof is treated as CREATED, which also makes its record open by default.
  const status = proofFile?.status ?? "CREATED";
  // Made anew on each render, which is why the key below is built from the content and not from
  // the object's identity.
  const defaultValues = formatProofFileAsFormDefaultValues(proofFile, companyUserProofsConfigs);
  // A saved proof with an empty name goes by the name of its kind; `||` is needed for that, as
  // `??` would let the empty string through.
  return (
    <ReviewedRecord
      isNew={!proofFile}
      defaultOpen={status === "CREATED"}
      title={
        proofFile
          ? proofFile.name || kindText(proofFile.proofFileCompanyConfig.name)
          : t("newProof")
      }
      subtitle={proofFile ? t("sentOn", { date: proofFile.createdAt }) : today}
      chip={<ProofFileChip status={status} isReplaced={Boolean(proofFile?.replacedAt)} />}
      className={className}
    >
      <UserProofForm
        // What the server holds now takes the place of what the form began with.
        key={snapshotOf([status, defaultValues])}
        {...props}
        defaultValues={defaultValues}
      />
    </ReviewedRecord>
  );
};
