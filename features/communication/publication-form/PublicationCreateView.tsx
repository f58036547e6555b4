/*
 * Page for writing a new post: it hands the form's values to useCreatePublication and returns to
 * the admin feed on success or on cancelling.
 */
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Page } from "../../../frame/layout/Page";
import { PublicationForm } from "./PublicationForm";
import { useCreatePublication } from "./useCreatePublication";

export const PublicationCreateView = () => {
  const { t } = useTranslation("communication");
  const navigate = useNavigate();
  const createPublication = useCreatePublication();
  const openFeed = () => navigate({ to: "/admin/feed" });
  return (
    <Page title={t("views.publicationCreateView.title")} backTo="/admin/feed" width="text">
      <PublicationForm
        onSuccess={async (values, { keepTyped }) => {
          // A failed creation stays on this page. keepTyped is asked only once the creation is
          // over, so its answer is the one that holds at that moment.
          if ((await createPublication(values)) && !keepTyped()) await openFeed();
        }}
        onCancel={() => void openFeed()}
      />
    </Page>
  );
};
