/*
 * Toggles the pin of one document. The highlight prop decides the direction: with one, a click
 * removes it by its id, without one, a click creates it for the company. The mutation runs through
 * settleUnanswered, which also gets a check against the cached highlights, and the highlights are
 * fetched again after success and failure alike.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PinnedButton } from "../../../ui/controls/PinnedButton";
import { FolderViewHighlightsDocument } from "../documents-drive-data/DocumentsDriveData.generated";
import { refreshHighlights, rereadHighlights } from "../highlights/refreshHighlights";
import {
  useCompanyDocumentLinePinMutation,
  useCompanyDocumentLineUnpinMutation,
} from "./DocumentsDriveAdminActions.generated";

interface DocumentPinProps {
  documentId: string;
  /** The document's pin, when it has one. */
  highlight: { id: string } | undefined;
}

/** Puts a document on the company's home page, and takes it off. */
export const DocumentPin = ({ documentId, highlight }: DocumentPinProps) => {
  const { t } = useTranslation("translation");
  const { id: companyId } = useSelectedCompany();
  const client = useApolloClient();
  const [pin, pinning] = useCompanyDocumentLinePinMutation();
  const [unpin, unpinning] = useCompanyDocumentLineUnpinMutation();
  const attempt = useAttempt();
  // While either mutation is in flight, the button drops clicks.
  const isBusy = pinning.loading || unpinning.loading;

  // Compares the cached pins with the highlight this render was given. With no highlight and a
  // cached pin for this document, true differs from false, so the toggle has happened. If the
  // query isn't in the cache, the result is undefined, which counts as not toggled.
  const isToggled = () => {
    const pins = client.readQuery({ query: FolderViewHighlightsDocument })?.highlightPagination;
    const isPinned = pins?.nodes.some(
      ({ target }) => target?.__typename === "CompanyDocument" && target.id === documentId,
    );
    return pins && isPinned !== Boolean(highlight);
  };
  const toggle = async () => {
    // Picks the message too: unpinning ends in document.highlight.delete.success or its error
    // twin.
    const change = highlight ? "delete" : "create";
    try {
      await settleUnanswered(
        () =>
          highlight
            ? unpin({ variables: { highlightId: highlight.id } })
            : pin({ variables: { companyId, companyDocumentId: documentId } }),
        isToggled,
      );
      toast.success(t(`document.highlight.${change}.success`));
      // Not awaited, so the toggle ends without waiting for the list.
      void refreshHighlights(client);
    } catch {
      toast.error(t(`document.highlight.${change}.error`));
      // It may have been changed all the same, or by somebody else.
      await rereadHighlights(client);
    }
  };

  return (
    <div className="relative flex shrink-0">
      <PinnedButton
        compact
        pinned={Boolean(highlight)}
        onClick={() => isBusy || void attempt(toggle)}
      />
    </div>
  );
};
