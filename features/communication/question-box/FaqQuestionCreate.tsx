/*
 * Sends what the question form hands over and decides where the employee ends up. The values are
 * turned into a mutation input, with anonymity cut down to what the chosen category allows.
 * Success leads to the success page or a toast, while failures are thrown back to the form, which
 * shows them.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useIsHere } from "../../../core/navigation/useIsHere";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { FaqQuestionForm } from "./FaqQuestionForm";
import type { FaqQuestionValues } from "./faqQuestionSchema";
import {
  useFaqQuestionCreateMutation,
  type FaqQuestionCategoryItemFragment,
} from "./QuestionBox.generated";

interface FaqQuestionCreateProps {
  categories: readonly FaqQuestionCategoryItemFragment[];
  loading: boolean;
}

/** Sends a question to the company's administrators. */
export const FaqQuestionCreate = ({ categories, loading }: FaqQuestionCreateProps) => {
  const client = useApolloClient();
  const { t } = useTranslation("translation", { keyPrefix: "translation.faq.validationScreen" });
  const navigate = useNavigate();
  const isHere = useIsHere();
  const [create] = useFaqQuestionCreateMutation();

  const send = async ({ category: categoryId, question, anonymous }: FaqQuestionValues) => {
    // The switch may have been left on for another category.
    const mayBeAnonymous = categories.find(({ id }) => id === categoryId)?.anonymous ?? false;
    // Both must hold: a switch left on for a category without anonymity gives true && false, so
    // the question goes out under the sender's name.
    const input = { categoryId, content: question, isAnonymous: mayBeAnonymous && anonymous };
    // The error is thrown on after the refetch has started; swallowing it would look like success
    // to the form.
    const { data } = await create({ variables: { input } }).catch((error: unknown) => {
      // An administrator may have closed the category.
      refetchShown(client, ["QuestionCategories"]);
      throw error;
    });
    // An answer without a result counts as a failure too, although the request itself went
    // through.
    if (!data?.questionCreate) throw new Error("The question was not sent");
    // Asked after sending, because the employee may have left meanwhile and should not be pulled
    // away from another page.
    if (isHere()) await navigate({ to: "/home/faq/success" });
    else toast.success(t("title"));
  };
  return <FaqQuestionForm categories={categories} loading={loading} onSubmit={send} />;
};
