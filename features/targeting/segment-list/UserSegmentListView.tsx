/*
 * Lays out the page of segments, with a link to the creation form above the table; it holds no
 * state, as UserSegmentTable loads its own rows.
 */
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { UserSegmentTable } from "./UserSegmentTable";

export const UserSegmentListView = () => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentListView" });
  return (
    <Page
      title={t("title")}
      actions={
        <ButtonLink to="/admin/segments/create" iconLeft="PlusCircleOutline">
          {t("create")}
        </ButtonLink>
      }
    >
      <UserSegmentTable />
    </Page>
  );
};
