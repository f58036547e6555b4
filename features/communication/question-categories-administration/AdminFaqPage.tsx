/*
 * Puts the list of question categories under a header whose button opens the dialog for a new one.
 * The selected company's id goes to both the list and the dialog. The two do not talk to each
 * other through this page: the form in the dialog refreshes the list through the Apollo client,
 * and the page merely keeps whether the dialog is open.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { usePhonePlace } from "../../../frame/layout/usePhonePlace";
import { Button } from "../../../ui/controls/Button";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { CreateQuestionCategoryModal } from "./CreateQuestionCategoryModal";
import { QuestionCategoryList } from "./QuestionCategoryList";

/** The categories among which employees choose in the question box. */
export const AdminFaqPage = () => {
  const { t } = useTranslation(["adminCompany", "core"]);
  const { id: companyId } = useSelectedCompany();
  const [isAdding, setIsAdding] = useState(false);
  usePhonePlace({
    title: t("core:components.mobileAppHeader.titles.faq"),
    backTo: "/admin/company",
  });
  // Tied to the mount, so that opening the dialog, which renders the page again, does not count as
  // another view.
  useTrackOnMount("a_company_question-box-page_view");

  return (
    <>
      <SectionHeader
        title={t("views.AdminFaqPage.title")}
        isOnPhoneHeader
        action={
          <Button
            iconLeft="PlusOutline"
            onClick={() => setIsAdding(true)}
            className="max-md:w-full"
          >
            {t("views.AdminFaqPage.cta")}
          </Button>
        }
      >
        {t("views.AdminFaqPage.description")}
      </SectionHeader>
      <QuestionCategoryList companyId={companyId} />
      <CreateQuestionCategoryModal
        companyId={companyId}
        opened={isAdding}
        onClose={() => setIsAdding(false)}
      />
    </>
  );
};
