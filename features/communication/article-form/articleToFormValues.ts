import type { ProofFileKind } from "../../targeting/audience/proofFileKind";
import { usersFilterToCohort } from "../../targeting/audience/usersFilterToCohort";
import { toUploadItems } from "../content-form/attachments";
import type { ArticleFormArticleFragment } from "./ArticleForm.generated";
import type { ArticleFormInput } from "./articleFormSchema";

/** A stored article as its form holds it. */
export const articleToFormValues = (
  article: ArticleFormArticleFragment,
  proofFileKinds: readonly ProofFileKind[],
): ArticleFormInput => ({
  category: article.category?.id,
  title: article.title,
  contentHTML: article.contentHTML,
  attachments: toUploadItems(article.attachmentsPagination),
  cover: article.cover && article.coverURL ? { id: article.cover.id, src: article.coverURL } : null,
  cohort: article.cohort
    ? usersFilterToCohort(
        article.cohort.query,
        article.cohort.metadata?.selectionMode ?? "ALL",
        proofFileKinds,
      )
    : { mode: "ALL" },
});
