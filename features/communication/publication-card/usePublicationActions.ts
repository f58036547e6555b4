import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { ensureAsShown, readStored } from "../../../core/graphql/asShown";
import { ended } from "../../../core/graphql/ownChanges";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { refreshHighlights, rereadHighlights } from "../highlights/refreshHighlights";
import { PublicationDetailsPageDocument } from "../publication-list/PublicationList.generated";
import {
  usePublicationCardDeleteMutation,
  usePublicationHighlightCreateMutation,
  usePublicationHighlightRemoveMutation,
  usePublicationPublishMutation,
  type PublicationCardFragment,
} from "./PublicationCard.generated";
import { refreshPublications } from "./refreshPublications";
import { showDefaultError } from "./showDefaultError";

/** What everybody reads once it is published. */
const termsOf = ({
  title,
  descriptionHTML,
  cover,
  attachmentsPagination,
}: PublicationCardFragment) => ({
  title,
  descriptionHTML,
  cover: cover?.id,
  files: attachmentsPagination.nodes.map(({ id }) => id),
});

/** Publishes, pins and deletes a post, one thing at a time. Each tells whether it went well. */
export const usePublicationActions = (publication: PublicationCardFragment) => {
  const { id, publishedAt, isHighlighted } = publication;
  const { t } = useTranslation("translation", { keyPrefix: "feed.admin" });
  const client = useApolloClient();
  const company = useSelectedCompany();
  const attempt = useAttempt();
  const underWay = useRef(new Map<string, Promise<unknown>>());
  const [sendPublish] = usePublicationPublishMutation();
  const [sendDelete] = usePublicationCardDeleteMutation();
  const [pin] = usePublicationHighlightCreateMutation();
  const [unpin] = usePublicationHighlightRemoveMutation();

  /** Each waits for those before it. The same once more, by a double press, is done once. */
  const run = async (
    name: string,
    action: () => Promise<unknown>,
    success?: string,
  ): Promise<boolean> => {
    if (underWay.current.has(name)) return false;
    const earlier = [...underWay.current.values()];
    const done = attempt(async () => {
      await Promise.all(earlier);
      try {
        await action();
        if (success) toast.success(success);
        refreshPublications(client);
        return true;
      } catch (error) {
        showDefaultError(error);
        // It may have been done all the same, or changed by somebody else.
        await rereadHighlights(client);
        return false;
      }
    });
    const end = ended(done).then(() => underWay.current.delete(name));
    underWay.current.set(name, end);
    return done;
  };
  /** The home page and other lists show the pins too. */
  const runOnPin = async (...args: Parameters<typeof run>) => {
    const isDone = await run(...args);
    if (isDone) void refreshHighlights(client);
    return isDone;
  };

  const publish = async () => {
    const stored = await ensureAsShown({
      id,
      shown: publication,
      read: async () => {
        const now = await readStored(client, {
          query: PublicationDetailsPageDocument,
          variables: { publicationId: id },
        });
        return now?.publication;
      },
      terms: termsOf,
      text: t("changed"),
    });
    // Done by a colleague, or here when only the answer was lost: nobody hears of it twice.
    if (stored?.publishedAt) return;
    await sendPublish({ variables: { publicationId: id } });
  };

  return {
    publish: async () =>
      publishedAt === null && (await run("publish", publish, t("publishSuccess"))),
    togglePin: () =>
      runOnPin("pin", () =>
        isHighlighted
          ? unpin({ variables: { highlightableId: id, highlightableType: "PUBLICATION" } })
          : pin({
              variables: {
                companyId: company.id,
                input: { targetId: id, targetType: "PUBLICATION" },
              },
            }),
      ),
    remove: () =>
      runOnPin(
        "remove",
        () => sendDelete({ variables: { publicationId: id } }),
        t("deleteSuccess"),
      ),
  };
};
