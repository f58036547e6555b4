/*
 * Loads the company's article categories and offers them as a select bound to the form's
 * `category` value.
 */
import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { FormField } from "../../../ui/forms/FormField";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { useSelectArticleCategoryQuery } from "./ArticleForm.generated";

/** Only a company with several categories has a choice to make. */
export const ArticleCategoryField = () => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.articleForm.fields.category",
  });
  const { data, loading, error, refetch } = useSelectArticleCategoryQuery();
  const categories = data?.viewer?.company?.articleCategories ?? [];
  // Skeleton and error show only while there is no data, so a later refetch leaves the select in
  // place.
  if (loading && !data) return <Skeleton className="block h-19 w-full rounded-lg" />;
  if (error && !data)
    return <QueryError size="small" title={t("failed")} onRetry={() => refetch()} />;
  // None or one category renders nothing, and so does an answer without a company, which counts as
  // an empty list. The form's `category` then keeps the value it has.
  if (categories.length < 2) return null;
  return (
    <FormField name="category" label={t("label")}>
      <NativeSelect
        placeholder={t("placeholder")}
        options={categories.map(({ id, name }) => ({ value: id, label: name }))}
        className="w-full"
      />
    </FormField>
  );
};
