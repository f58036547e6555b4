/*
 * Shows one paper as a card that can unfold to accept it, to reject it or to read its details.
 * `useReviewPanel` holds which panel is open: the action buttons and the chevron set it, and the
 * cancel buttons clear it. The card decides nothing itself, since confirming in a panel calls the
 * parent's `onAccept` or `onReject`. The declared details are rendered next to whichever panel is
 * chosen, so they can be read while deciding.
 */
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { ProofRejectReason } from "../proof-files-review/proofRejectReason";
import { AcceptPanel } from "../review/AcceptPanel";
import { ReviewCard } from "../review/ReviewCard";
import { useReviewPanel } from "../review/useReviewPanel";
import { ProofFileCardActions } from "./ProofFileCardActions";
import { ProofFileCardHeader } from "./ProofFileCardHeader";
import { ProofFileCardMetadata } from "./ProofFileCardMetadata";
import type { ReviewedProofFile } from "./reviewedProofFile";

/** Its form loads beside the rest. */
const ProofFileCardRejectDropdown = patientLazy(async () => ({
  default: (await import("./ProofFileCardRejectDropdown")).ProofFileCardRejectDropdown,
}));

/**
 * The parent owns the requests and their `loading` state.
 */
interface ProofFileCardProps {
  proofFile: ReviewedProofFile;
  onAccept: () => void;
  /**
   * Gets the text for the employee and the reason's code. The result is `unknown` so that a
   * handler may return a promise.
   */
  onReject: (text: string, type: ProofRejectReason) => unknown;
  loading: boolean;
}

export const ProofFileCard = ({ proofFile, onAccept, onReject, loading }: ProofFileCardProps) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.proofFiles" });
  // `mode` is "accept", "reject" or "details" as opened below. "details" has no panel of its own:
  // it just unfolds the card with the metadata.
  const { mode, isOpen, open, close } = useReviewPanel();
  const { id, name, status, createdAt, files, metadata, reviewer, beneficiary } = proofFile;
  // Both null and an empty object mean there is nothing to unfold. The chevron is then disabled,
  // and the metadata block isn't rendered. Keeping the null test in this constant also lets
  // TypeScript narrow `metadata` where `hasDetails` guards it.
  const hasDetails = metadata !== null && Object.keys(metadata).length > 0;
  const accept = "ProofFileCardAcceptDropdown.actions";
  // The chevron closes whatever is open, a decision panel included, and opens the details only
  // from the closed state. The reject form is fetched on demand behind a `Suspense` with an empty
  // fallback, so the rest of the card stays visible while it loads.
  return (
    <ReviewCard
      isOpen={isOpen}
      header={<ProofFileCardHeader proofFileName={name} status={status} date={createdAt} />}
      actions={
        <>
          <ProofFileCardActions
            status={status}
            proofFiles={files}
            onAccept={() => open("accept")}
            onReject={() => open("reject")}
          />
          <button
            type="button"
            aria-expanded={isOpen}
            aria-label={`${t("ProofFileCard.details")} ${name ?? ""}`}
            disabled={!hasDetails}
            onClick={() => (isOpen ? close() : open("details"))}
            className="grid size-10 place-items-center rounded-full hover:bg-neutral-lighter disabled:opacity-40"
          >
            <KitIcon
              name="ChevronDownOutline"
              className={cn("transition-transform", isOpen && "rotate-180")}
            />
          </button>
        </>
      }
    >
      {mode === "accept" && (
        <AcceptPanel
          texts={{ cancel: t(`${accept}.cancel`), submit: t(`${accept}.submit`) }}
          onAccept={onAccept}
          onCancel={close}
          loading={loading}
        />
      )}
      {mode === "reject" && (
        <Suspense fallback={null}>
          <ProofFileCardRejectDropdown
            id={id}
            onReject={onReject}
            onCancel={close}
            loading={loading}
          />
        </Suspense>
      )}
      {hasDetails && (
        <ProofFileCardMetadata
          metadata={metadata}
          status={status}
          beneficiary={beneficiary}
          reviewerName={reviewer ? `${reviewer.firstName} ${reviewer.lastName}` : undefined}
        />
      )}
    </ReviewCard>
  );
};
