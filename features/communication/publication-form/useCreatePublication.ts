/*
 * Creates a post in two requests, first storing it and then publishing it, since publishing needs
 * the id that storing gives. useDraftOnce stands between them with two ways to store: creating
 * anew, or saving onto a post that is already held. Errors of either request end up in one catch,
 * which picks the message by the step reached and answers false.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import { toAudienceInput } from "../../targeting/audience/toAudienceInput";
import { ToldError } from "../content-form/ToldError";
import { refreshPublications } from "../publication-card/refreshPublications";
import {
  usePublicationCreateViewCreatePublicationMutation,
  usePublicationCreateViewPublishPublicationMutation,
} from "./PublicationForm.generated";
import type { PublicationFormValues } from "./publicationFormSchema";
import { useSavePublication } from "./useSavePublication";

/** Stores a post, then publishes it. Tells whether both went well. */
export const useCreatePublication = () => {
  const { t } = useTranslation("communication", { keyPrefix: "views.publicationCreateView" });
  const client = useApolloClient();
  const company = useSelectedCompany();
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [createPublication] = usePublicationCreateViewCreatePublicationMutation();
  const [publishPublication] = usePublicationCreateViewPublishPublicationMutation();
  const savePublication = useSavePublication();
  const create = async (values: PublicationFormValues) => {
    const { title, descriptionHTML, attachments, cover, cohort } = values;
    // Attachments, cover and audience are left out when absent, and a null cover is left out as
    // well. An empty attachment list is still truthy, so it is sent as an empty list.
    const { data } = await createPublication({
      variables: {
        companyId: company.id,
        input: {
          title,
          descriptionHTML: formatHtmlForQuery(descriptionHTML),
          ...(attachments && { attachmentIds: attachments.map(({ id }) => id) }),
          ...(cover && { coverId: cover.id }),
          ...(cohort && toAudienceInput(cohort)),
        },
      },
    });
    const id = data?.publicationAdd?.publication.id;
    // An answer without an id counts as a failed creation, because there would be nothing to
    // publish.
    if (!id) throw new Error("The answer holds no publication");
    return id;
  };
  // A post whose publishing failed is there already: the next try goes on with it.
  const draft = useDraftOnce(create, async (id, values, held) => {
    // savePublication answers false instead of throwing. The error turns that into a stop, so a
    // post whose changes were not saved is not published.
    if (!(await savePublication(id, held, values))) throw new ToldError();
  });

  return async (values: PublicationFormValues): Promise<boolean> => {
    // Names the step under way for the catch below. It is changed only after the post is stored,
    // so an error before that reads errors.creationFailed and one from publishing reads
    // errors.publicationFailed.
    let failure = "creationFailed";
    try {
      const publicationId = await draft.store(values);
      failure = "publicationFailed";
      await publishPublication({ variables: { publicationId } });
    } catch (error) {
      // A ToldError gets no toast here, but still makes the result false.
      if (!(error instanceof ToldError))
        matchApiError(error, { default: () => toast.error(t(`errors.${failure}`)) });
      return false;
    }
    toast.success(t("success"));
    // Comes only after publishing, so the lists are read again when the new post can be among the
    // published ones.
    refreshPublications(client);
    return true;
  };
};
