import i18next from "i18next";
import { toast } from "../../../core/notices/toasts";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";

/** Only administrators still see an archived article: the others would get the mail without it. */
export const tellArchivedArticle = ({
  newsletterContentPagination: { nodes },
}: NewsletterFormFragment): boolean => {
  const [title] = nodes.flatMap(({ target }) =>
    target?.__typename === "Article" && target.archivedAt ? [target.title] : [],
  );
  if (title === undefined) return false;
  toast.error(i18next.t("communication:forms.newsletterForm.archivedArticle", { title }));
  return true;
};
