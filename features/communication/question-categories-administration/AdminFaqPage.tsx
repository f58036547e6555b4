import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../shell/layout/AuthenticatedLayoutContext";
import { Page } from "../../../shell/layout/Page";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";
import { CreateQuestionCategoryModal } from "./CreateQuestionCategoryModal";
import { QuestionCategoryList } from "./QuestionCategoryList";

/** The categories among which employees choose in the question box. */
export const AdminFaqPage = () => {
  const { t } = useTranslation(["adminCompany", "core"]);
  const { id: companyId } = useSelectedCompany();
  const [isAdding, setIsAdding] = useState(false);
  useTrackOnMount("a_company_question-box-page_view");

  return (
    <Page
      title={t("views.AdminFaqPage.title")}
      phoneTitle={t("core:components.mobileAppHeader.titles.faq")}
      backTo="/admin/company"
      actions={
        <Button iconLeft="PlusOutline" onClick={() => setIsAdding(true)}>
          {t("views.AdminFaqPage.cta")}
        </Button>
      }
      introduction={
        <Text className="max-w-3xl text-neutral-dark md:-mt-4">
          {t("views.AdminFaqPage.description")}
        </Text>
      }
    >
      <QuestionCategoryList companyId={companyId} />
      <CreateQuestionCategoryModal
        companyId={companyId}
        opened={isAdding}
        onClose={() => setIsAdding(false)}
      />
    </Page>
  );
};
