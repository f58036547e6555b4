/*
 * Offers a paper's files for viewing and, while it is pending, the buttons to accept or reject it.
 */
import { useTranslation } from "react-i18next";
import { DecisionButtons } from "../review/DecisionButtons";
import { RequestFiles } from "../review/RequestFiles";
import type { ReviewedProofFile } from "./reviewedProofFile";

interface ProofFileCardActionsProps {
  status: ReviewedProofFile["status"];
  proofFiles: ReviewedProofFile["files"];
  /**
   * In the card these two callbacks merely open the matching panel; the decision is sent after a
   * confirmation there.
   */
  onAccept: () => void;
  onReject: () => void;
}

export const ProofFileCardActions = ({
  status,
  proofFiles,
  onAccept,
  onReject,
}: ProofFileCardActionsProps) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.proofFiles.ProofFileCardActions",
  });
  // The files stay available in every status, whereas the decision buttons vanish as soon as the
  // status is no longer PENDING.
  return (
    <>
      <RequestFiles
        files={proofFiles}
        oneLabel={t("viewProofFile")}
        manyLabel={t("viewProofFiles")}
      />
      {status === "PENDING" && (
        <DecisionButtons
          rejectFirst
          size="medium"
          acceptLabel={t("accept")}
          rejectLabel={t("reject")}
          onAccept={onAccept}
          onReject={onReject}
        />
      )}
    </>
  );
};
