/*
 * Creates the feed post that points to an article and gives back only the `store` function of its
 * draft. The first call creates the post; a later one with a draft at hand changes that post
 * through `savePublication`, so a repeated try does not add a second.
 */
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { toAudienceInput } from "../../targeting/audience/toAudienceInput";
import { ToldError } from "../content-form/ToldError";
import { useSavePublication } from "../publication-form/useSavePublication";
import { useArticleCreateViewCreatePublicationMutation } from "./ArticleForm.generated";
import type { ArticleFormValues } from "./articleFormSchema";

interface Post extends Pick<ArticleFormValues, "cohort" | "title"> {
  articleId: string;
  descriptionHTML: string;
}

/** Publishes the post about a new article in the company's feed, once. */
export const useTellOfArticle = () => {
  const { id: companyId } = useSelectedCompany();
  const [createPublication] = useArticleCreateViewCreatePublicationMutation();
  const savePublication = useSavePublication();
  return useDraftOnce(
    async ({ articleId, cohort, ...texts }: Post) => {
      // `texts` is what is left of the post: `title` and `descriptionHTML`. The article's id goes
      // into `targetId`, outside the input.
      const input = { autoPublish: true, ...texts, ...toAudienceInput(cohort) };
      const { data } = await createPublication({
        variables: { input, targetId: articleId, targetType: "ARTICLE", companyId },
      });
      const id = data?.publicationAdd?.publication.id;
      // Without an id there would be no post for a next try to change.
      if (!id) throw new Error("The answer holds no publication");
      return id;
    },
    async (id, { articleId: _articleId, ...post }) => {
      // The article's id is dropped, since the link was made at creation. False becomes
      // `ToldError`, for which `useCreateArticle` shows no message.
      if (!(await savePublication(id, {}, post))) throw new ToldError();
    },
  ).store;
};
