/*
 * Loads a company's active question categories and lays out the question form with an explanatory
 * box beside it. The query answer is flattened into a list and handed down together with the
 * loading flag, so the form below does no fetching of its own. An error takes the place of the
 * form only while there is no data; once categories are there, a later error leaves the form
 * standing.
 */
import { useTranslation } from "react-i18next";
import { listedNodes } from "../../../core/graphql/listedEdges";
import { Page } from "../../../frame/layout/Page";
import { QueryError } from "../../../ui/feedback/QueryError";
import { QuestionBoxImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { FaqBox } from "./FaqBox";
import { FaqQuestionCreate } from "./FaqQuestionCreate";
import { useQuestionCategoriesQuery } from "./QuestionBox.generated";

const bold = { 1: <strong /> };

/** Where employees ask their administrators something. */
export const FaqPage = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation(["translation", "core"]);
  // Skips the cached answer on mount, since administrators may have opened or closed categories
  // since the last visit.
  const { data, loading, error, refetch } = useQuestionCategoriesQuery({
    variables: { companyId, filter: { isActive: { is: true } } },
    fetchPolicy: "network-only",
  });
  // The server's filter holds for the moment of its answer. This one also drops a category whose
  // cached isActive has turned false since then.
  const categories = listedNodes(data?.company?.questionCategoryPagination).filter(
    ({ isActive }) => isActive,
  );

  return (
    <Page
      title={t("faq.title")}
      phoneTitle={t("core:components.mobileAppHeader.titles.faq")}
      backTo="/home"
    >
      <div className="grid items-start gap-8 xl:grid-cols-[minmax(0,1fr)_20rem]">
        {error && !data ? (
          <QueryError onRetry={() => refetch()} />
        ) : (
          <FaqQuestionCreate categories={categories} loading={loading} />
        )}
        <FaqBox image={QuestionBoxImage} title={t("faq.div.title")} hidden>
          <Text>
            <Translation i18nKey="faq.infoBox.paragraph1" components={bold} />
          </Text>
          <Text>
            <Translation i18nKey="faq.infoBox.paragraph2" components={bold} />
          </Text>
        </FaqBox>
      </div>
    </Page>
  );
};
