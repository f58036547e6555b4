import { useTranslation } from "react-i18next";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Dialog, type DialogProps } from "../../../ui/overlays/Dialog";
import { useSorewardsOnboardingModalQuery } from "./PartnerSmartCard.generated";
import { SorewardsOnboardingForm } from "./SorewardsOnboardingForm";
import { toOnboardingValues } from "./onboardingValues";

export interface SorewardsOnboardingModalProps extends Omit<
  DialogProps,
  "children" | "description" | "title"
> {
  onSending?: (sent: Promise<unknown>) => void;
  onValid: () => void;
}

/** Asks for what the card's partner needs to know before the first visit. */
const SorewardsOnboardingModal = ({
  onSending,
  onValid,
  ...dialog
}: SorewardsOnboardingModalProps) => {
  const { t } = useTranslation("sorewards", { keyPrefix: "onboardingModal" });
  const { data, loading, refetch } = useSorewardsOnboardingModalQuery();
  const viewer = data?.viewer;

  const content = () => {
    if (viewer)
      return (
        <SorewardsOnboardingForm
          userId={viewer.id}
          defaultValues={toOnboardingValues(viewer)}
          onSending={onSending}
          onValid={onValid}
        />
      );
    if (loading) return <PageLoader />;
    return <QueryError size="small" onRetry={() => refetch()} />;
  };
  return (
    <Dialog title={t("title")} description={t("description")} {...dialog}>
      {content()}
    </Dialog>
  );
};

export default SorewardsOnboardingModal;
