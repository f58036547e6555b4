/*
 * Lists a company's question categories page by page and owns the dialogs for changing and
 * deleting them. A row's menu stores its category in state, which opens the matching dialog;
 * closing clears it again. Placeholders or an error stand in until a first list is there, and a
 * button loads further pages while the total exceeds what is shown.
 */
import { NetworkStatus } from "@apollo/client";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { listedNodes } from "../../../core/graphql/listedEdges";
import { useRefreshStoredList } from "../../../core/graphql/useRefreshStoredList";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { DeleteQuestionCategoryModal } from "./DeleteQuestionCategoryModal";
import {
  useCompanyQuestionCategoryListQuery,
  type QuestionCategoryItemFragment,
} from "./QuestionCategoriesAdministration.generated";
import { QuestionCategoryItem } from "./QuestionCategoryItem";
import { UpdateQuestionCategoryModal } from "./UpdateQuestionCategoryModal";

/**
 * With 12 categories, the first request shows 10 and the button appears, as 10 < 12. The next one
 * skips 10 and brings the other 2, after which the button is gone.
 */
const pageSize = 10;
/**
 * Shared with the placeholders, so that the lines stay put when the real rows arrive.
 */
const rows = "divide-y divide-neutral-lighter border-y border-neutral-lighter";

/**
 * The widths double as keys and so must differ. The second line is 20 wider than the first, for
 * instance 40 and 60.
 */
const Placeholders = () => (
  <div className={rows} aria-busy>
    {[40, 25, 55].map((width) => (
      <div key={width} className="py-4">
        <Skeleton.Typography type="large" rows={[width]} />
        <Skeleton.Typography rows={[width + 20]} />
      </div>
    ))}
  </div>
);

export const QuestionCategoryList = ({ companyId }: { companyId: string }) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.QuestionCategoryList" });
  // Undefined means that the dialog is closed; the same goes for toDelete.
  const [toEdit, setToEdit] = useState<QuestionCategoryItemFragment>();
  const [toDelete, setToDelete] = useState<QuestionCategoryItemFragment>();
  // Without the notifications, networkStatus would not be sure to report fetchMore, on which the
  // button's loading state depends.
  const { data, error, networkStatus, refetch, fetchMore } = useCompanyQuestionCategoryListQuery({
    variables: { companyId, skip: 0, take: pageSize },
    notifyOnNetworkStatusChange: true,
  });
  useRefreshStoredList(Boolean(data), "questionCategoryPagination");
  const list = data?.company?.questionCategoryPagination;
  const categories = listedNodes(list);

  // Skips as many as are listed now; take stays as in the first request. No updateQuery is given,
  // so joining the pages is up to the cache. A failure leaves the list as it is and shows a toast.
  const loadMore = () =>
    fetchMore({ variables: { skip: categories.length } }).catch(() => toast.error(t("error")));

  // Checks the list before the error, so a failed refresh does not wipe out categories already
  // shown.
  if (!list) return error ? <QueryError onRetry={() => refetch()} /> : <Placeholders />;
  return (
    <>
      {categories.length ? (
        <ul className={rows}>
          {categories.map((category) => (
            <li key={category.id}>
              <QuestionCategoryItem
                questionCategory={category}
                onClickEdit={setToEdit}
                onClickDelete={() => setToDelete(category)}
              />
            </li>
          ))}
        </ul>
      ) : (
        <EmptyState message={t("empty")} className="py-12" />
      )}
      {categories.length < list.totalCount && (
        <Button
          variant="stroke"
          loading={networkStatus === NetworkStatus.fetchMore}
          onClick={() => void loadMore()}
          className="self-center"
        >
          {t("seeMore")}
        </Button>
      )}
      <UpdateQuestionCategoryModal questionCategory={toEdit} onClose={() => setToEdit(undefined)} />
      <DeleteQuestionCategoryModal
        questionCategory={toDelete}
        onClose={() => setToDelete(undefined)}
      />
    </>
  );
};
