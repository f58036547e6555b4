/*
 * Edits a stored post. The post and the company's proof file configs are read first, and both are
 * needed to build the form's values. The form also gets a function that reads the post once more,
 * whose result carries the earlier values and the stored audience that saving takes as its basis.
 * A save that went well shows a toast and leads back to the list, unless the form says that what
 * is typed must be kept.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { Page } from "../../../frame/layout/Page";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useCohortUserCriteriaProofFileCompanyConfigsQuery } from "../../targeting/company-criteria/CompanyCriteria.generated";
import { PublicationForm } from "./PublicationForm";
import {
  PublicationUpdateViewQueryDocument,
  usePublicationUpdateViewQueryQuery,
} from "./PublicationForm.generated";
import { publicationToFormValues } from "./publicationToFormValues";
import { useSavePublication } from "./useSavePublication";

export const PublicationUpdateView = ({ publicationId }: { publicationId: string }) => {
  const { t } = useTranslation("communication", { keyPrefix: "views.publicationUpdateView" });
  const client = useApolloClient();
  const navigate = useNavigate();
  const savePublication = useSavePublication();
  // Another administrator may have changed it since it was last read here.
  const read = usePublicationUpdateViewQueryQuery({
    variables: { publicationId },
    fetchPolicy: "network-only",
  });
  const configs = useCohortUserCriteriaProofFileCompanyConfigsQuery();
  const publication = read.data?.publication;
  const kinds = configs.data?.viewer?.company?.proofFileCompanyConfigs;

  // The feed doesn't show drafts: one that was just saved must be there to be published.
  const list = {
    to: "/admin/feed",
    search: publication?.publishedAt === null ? { drafts: true } : {},
  } as const;

  // Replaces the history entry, so going back from the list doesn't open the finished form again.
  // Cancelling uses the same target but adds an entry.
  const openList = () => navigate({ ...list, replace: true });
  const readStored = async () => {
    const { data } = await client.query({
      query: PublicationUpdateViewQueryDocument,
      variables: { publicationId },
      // One that is gone must not take the page with what is written there.
      fetchPolicy: "no-cache",
    });
    return data?.publication;
  };

  const content = () => {
    // Asked before the loading flags, so a later read that still has its data doesn't swap the
    // form, and what is typed in it, for the loader.
    if (publication && kinds)
      return (
        <PublicationForm
          publication={publicationToFormValues(publication, kinds)}
          read={async () => {
            const stored = await readStored();
            // Converted with the same kinds as the form's own values, so the two can be compared.
            // A post that is gone gives undefined instead of values.
            const before = stored && publicationToFormValues(stored, kinds);
            // The values stand here twice, spread out and whole under before. The audience is the
            // raw stored cohort, not the form's version of it.
            return before && { ...before, before, audience: stored.cohort };
          }}
          isAboutDocument={publication.targetType === "COMPANY_DOCUMENT"}
          noCohort={!publication.cohort}
          onSuccess={async (values, { before = {}, audience, keepTyped }) => {
            // A save that returns false ends here, with neither toast nor navigation. Without
            // before, the empty object stands in: the save then gets no earlier attachments, and a
            // missing cover is not sent as null.
            if (!(await savePublication(publicationId, before, values, audience))) return;
            toast.success(t("success"));
            if (!keepTyped()) await openList();
          }}
          onUnchanged={openList}
          onCancel={() => void navigate(list)}
        />
      );
    if (read.loading || configs.loading) return <Loader className="mx-auto my-16" />;
    // Reached when either read ended without its data, so both are asked again.
    return <QueryError onRetry={() => Promise.all([read.refetch(), configs.refetch()])} />;
  };

  // Data without a post means there is none. With no data at all, the content decides between
  // loader and error.
  if (read.data && !publication) return <NotFoundPage backTo="/admin/feed" />;
  return (
    <Page title={t("title")} backTo="/admin/feed" width="text">
      {content()}
    </Page>
  );
};
