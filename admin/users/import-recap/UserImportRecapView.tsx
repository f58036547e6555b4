/*
 * Shows the page of one import, with status deciding which parts appear. An import in TO_CHECK
 * gets a warning and the two decision buttons, unless the company's features block creating and
 * updating users. Cancelling acts at once, while confirming first opens a dialog whose own button
 * runs confirm. Running, cancelled and failed imports each get a notice, and the recap appears as
 * soon as there is data or the import is done.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type { ImportStatus, ImportType } from "../../../core/graphql/types.generated";
import {
  importActionKey,
  importStatusAnalyticsLabel,
} from "../../../features/targeting/recipients-preview/analyticsLabels";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { Button } from "../../../ui/controls/Button";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Alert } from "../../../ui/feedback/Alert";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { RecapSections } from "./RecapSections";
import { useImportDecision } from "./useImportDecision";
import type { UserImportRecap } from "./userImportRecap";
import { UsersImportValidationErrorNotice } from "./UsersImportValidationErrorNotice";

interface UserImportRecapViewProps {
  status: ImportStatus;
  /**
   * Null when there is no recap to show; the sections are then left out, except for a done import,
   * which gets an empty one.
   */
  data: UserImportRecap | null;
  importId: string;
  type: ImportType;
}

/**
 * A type that isn't listed here takes the title "default".
 */
const titles: Partial<Record<string, string>> = {
  USERS_ADD: "UsersAdd",
  USERS_UPDATE: "UsersUpdate",
  USERS_DEACTIVATE: "UsersDeactivate",
  USERS_UPSERT: "UsersUpsert",
  USERS_EMAILS_EDIT: "UsersEmailsEdit",
};
/**
 * Lives outside the component to stay the same object on each render, since RecapSections memoizes
 * on the identity of data.
 */
const noData: UserImportRecap = {};

/** What an import has done or, while it waits for a word, what it would do. */
export const UserImportRecapView = ({ status, data, importId, type }: UserImportRecapViewProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.UsersImportRecapView" });
  const { features } = useSelectedCompany();
  // Set by the confirm button, and by the dialog itself through onOpenChange when it opens or
  // closes.
  const [isAsking, setIsAsking] = useState(false);
  // One flag serves both answers: while either is under way, both buttons show loading.
  const { confirm, cancel, isDeciding } = useImportDecision(importId, type);
  useTrackOnMount("a_import_summary-page_view", {
    import_id: importId,
    import_type: importActionKey(type),
    import_status: importStatusAnalyticsLabel(status),
  });
  // The buttons depend on this, so a decision is offered in this one status and in no other.
  const isWaiting = status === "TO_CHECK";
  const isRunning = status === "PENDING" || status === "IN_PROGRESS";
  // Also sets the tense of the recap: with any status but DONE, a cancelled or failed import
  // included, the sections use their future texts.
  const isDone = status === "DONE";

  return (
    <Page title={t(`title.${titles[type] ?? "default"}`)} backTo="/admin/dashboard/import">
      <div className="md:-mt-2">
        <Text type="heading-3" as="h2">
          {t("subtitle")}
        </Text>
        <Text className="text-neutral-dark">{t("notice")}</Text>
      </div>
      {status === "CANCELLED" && <Alert>{t("cancelled")}</Alert>}
      {status === "ERROR" && (
        <Alert color="danger">
          <UsersImportValidationErrorNotice />
        </Alert>
      )}
      {isRunning && <Alert>{t("usersImport:views.AddView.toast")}</Alert>}
      {/* Before it is read nothing is known, not even that nothing changes. */}
      {(data || isDone) && <RecapSections data={data ?? noData} isFuture={!isDone} />}
      {isWaiting && <Alert color="warning">{t("alert")}</Alert>}
      <div className="flex flex-wrap items-center justify-between gap-3 max-md:flex-col-reverse max-md:items-stretch">
        <ButtonLink to="/admin/dashboard/import" variant="stroke" color="neutral">
          {t("cta.back")}
        </ButtonLink>
        {isWaiting && !features.blockCreateUpdateUser && (
          <div className="flex gap-3 max-md:flex-col-reverse">
            <Button
              color="danger"
              variant="stroke"
              loading={isDeciding}
              onClick={() => void cancel()}
            >
              {t("cta.cancel")}
            </Button>
            <Button loading={isDeciding} onClick={() => setIsAsking(true)}>
              {t("cta.confirm")}
            </Button>
          </div>
        )}
      </div>
      <AlertDialog
        opened={isAsking}
        onOpenChange={setIsAsking}
        title={t("modal.title")}
        confirmText={t("modal.confirm")}
        cancelText={t("modal.cancel")}
        onConfirm={confirm}
      >
        <Text>{t("modal.content")}</Text>
      </AlertDialog>
    </Page>
  );
};
