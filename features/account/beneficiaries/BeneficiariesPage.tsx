/*
 * Lists the family members a person has declared and lets new ones be added. It goes from a loader
 * or an error to an empty state or the list, depending on what the query holds. `isAdding` opens
 * the creator above the list, and the creator asks to be closed through `onClose`.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { KiteImage } from "../../../ui/pictures/pictures";
import { RecordListHeader } from "../reviewed-records/RecordListHeader";
import { useViewerBeneficiariesQuery } from "./Beneficiaries.generated";
import { BeneficiaryCreator } from "./BeneficiaryCreator";
import { BeneficiaryDetail } from "./BeneficiaryDetail";

/** An employee's children and partner, whom the company's benefits reach once they are accepted. */
export const BeneficiariesPage = () => {
  const { t } = useTranslation("account", { keyPrefix: "pages.BeneficiariesPage" });
  // Administrators decide in the meantime, so what is known is read anew as well.
  const { data, previousData, loading, error, refetch } = useViewerBeneficiariesQuery({
    fetchPolicy: "cache-and-network",
  });
  const [isAdding, setIsAdding] = useState(false);
  // Keeps the last known list on screen when a new read brings no data, so an error then shows as
  // a small notice above the list and not in place of it.
  const viewer = (data ?? previousData)?.viewer;
  if (!viewer) return loading ? <PageLoader /> : <QueryError onRetry={() => refetch()} />;

  const config = viewer.company?.featureConfig.beneficiary;
  // Forbidden only if both rights are missing: with children allowed and the partner not, adding
  // stays open. Without a config nothing is forbidden here.
  const isForbidden = Boolean(config && !config.canUpdateChildren && !config.canUpdatePartner);
  const { nodes, totalCount } = viewer.beneficiariesPagination;
  const add = () => setIsAdding(true);
  // Once adding has begun the empty state gives way, because the creator is part of the layout
  // below.
  if (totalCount === 0 && !isAdding)
    return (
      <EmptyState
        imgSrc={KiteImage}
        title={t("noResult.title")}
        message={t("noResult.description")}
        action={<Button onClick={add}>{t("add")}</Button>}
        className="py-8"
      />
    );

  return (
    <div className="flex flex-col gap-4">
      <RecordListHeader
        title={t("title")}
        addText={t("add")}
        addingText={t("alreadyAdding")}
        isAdding={isAdding}
        onAdd={isForbidden ? undefined : add}
      />
      {isForbidden && <Alert color="warning">{t("updatesForbidden")}</Alert>}
      {error && <QueryError size="small" onRetry={() => refetch()} />}
      {isAdding && !isForbidden && <BeneficiaryCreator onClose={() => setIsAdding(false)} />}
      {nodes.map((beneficiary) => (
        <BeneficiaryDetail key={beneficiary.id} beneficiary={beneficiary} disabled={isForbidden} />
      ))}
    </div>
  );
};
