/*
 * Duplicates an allowance on the server and tells the user how it went. On success the list is
 * refreshed and a notice appears with a link into the funnel, at the step where the copy is to be
 * resumed. On failure an error is shown and the list is refreshed all the same. Callers get a
 * function wrapped by useAttempt and a flag that says a copy is being made.
 */
import { useApolloClient } from "@apollo/client/react";
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Translation } from "../../../ui/text/Translation";
import {
  useSubventionsListDuplicateMutation,
  type SubventionsListItemFragment,
} from "./AllowancesList.generated";
import { resumeStep } from "./resumeStep";

/** Copies an allowance; the notice leads to the copy, which is still to be finished. */
export const useSubventionDuplication = () => {
  const { t } = useTranslation("errors");
  const { track } = useTracking();
  const client = useApolloClient();
  const attempt = useAttempt();
  const [send, { loading }] = useSubventionsListDuplicateMutation();

  const duplicate = async ({ id, name }: SubventionsListItemFragment) => {
    // A second click while a copy is being made is ignored, so it doesn't make another one.
    if (loading) return;
    // Recorded before the request, so it counts clicks and not finished copies.
    track("a_benefits_duplicate_click", { benefit_id: id, benefit_name: name });
    try {
      const { data } = await send({ variables: { subventionId: id } });
      const copy = data?.subventionDuplicate?.subvention;
      // An answer without a copy has nothing to link to, so it is thrown into the catch below and
      // handled like a failed request.
      if (!copy) throw new Error("The answer holds no copy");
      // Not awaited, so the notice doesn't wait for the list.
      void refreshList(client, "subventionPagination");
      toast.success(
        <Translation
          i18nKey="translation:SubventionsList.table.duplication.success"
          values={{ name }}
          components={{
            1: <strong />,
            2: (
              <Link
                to="/admin/subventions/funnel/$subventionId"
                params={{ subventionId: copy.id }}
                search={{ step: resumeStep(copy), isDrawerOpen: true }}
                className="font-semibold underline underline-offset-2"
                onClick={() => {
                  // It would lie over the recap.
                  toast.dismiss(copy.id);
                  // Reports the copy's id and name, whereas the click on duplicate reports those
                  // of the allowance it was made from.
                  track("a_benefits_duplication-toaster-link_click", {
                    benefit_id: copy.id,
                    benefit_name: copy.name,
                  });
                }}
              />
            ),
          }}
        />,
        { id: copy.id },
      );
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("default")) });
      // When only the answer was lost, the copy is there.
      void refreshList(client, "subventionPagination");
    }
  };
  return {
    // The loading check sits inside the wrapped function, so it holds for whoever calls this.
    duplicate: (subvention: SubventionsListItemFragment) => attempt(() => duplicate(subvention)),
    isDuplicating: loading,
  };
};
