/*
 * Surrounds the list of posts with what an administrator needs: a link for writing one, a filter
 * by kind and a switch for drafts. The two choices are kept differently. Drafts come in as a prop
 * and change by navigating, while the filter is state of this page and starts afresh when it is
 * mounted again.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Page } from "../../../frame/layout/Page";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { PublicationList } from "./PublicationList";
import { PublicationListFilter, type PublicationFilter } from "./PublicationListFilter";

/** The feed as its administrators run it. */
export const AdminFeedPage = ({
  company,
  showDraft,
}: {
  company: { id: string };
  showDraft: boolean;
}) => {
  const { t } = useTranslation("translation");
  // Undefined at first, which the list takes as all posts. This agrees with the filter's own
  // starting selection, which it doesn't report.
  const [filter, setFilter] = useState<PublicationFilter>();
  const navigate = useNavigate();
  // Switching off drops the search key instead of setting it to false. Replacing the entry keeps
  // each switch out of the history, and the scroll position stays as it is.
  const toggleDrafts = () =>
    void navigate({
      to: "/admin/feed",
      search: showDraft ? {} : { drafts: true },
      replace: true,
      resetScroll: false,
    });

  return (
    <Page
      title={t("feed.title")}
      backTo="/admin/relation"
      width="text"
      actions={
        <ButtonLink to="/admin/feed/create" iconLeft="EditSimpleOutline">
          {t("feed.admin.button.add")}
        </ButtonLink>
      }
      introduction={
        <div className="flex flex-wrap items-center justify-between gap-3">
          <PublicationListFilter onFilter={setFilter} className="min-w-0" />
          <span className="flex items-center gap-2">
            <label htmlFor="draft-mode">{t("feed.admin.button.draftMode")}</label>
            <Toggle id="draft-mode" checked={showDraft} onChange={toggleDrafts} />
          </span>
        </div>
      }
    >
      <PublicationList companyId={company.id} targetType={filter} showDraft={showDraft} />
    </Page>
  );
};
