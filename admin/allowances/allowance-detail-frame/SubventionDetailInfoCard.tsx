import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Drawer } from "../../../ui/overlays/Drawer";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { SubventionFunnelStep, SubventionFunnelType } from "../funnel-state/subventionFunnel";
import {
  useSubventionDetailInfoCardQuery,
  type SubventionDetailInfoCardSubventionFragment,
} from "./AllowanceDetailFrame.generated";

const SubventionSummary = patientLazy(async () => ({
  default: (await import("../allowance-recap/SubventionSummary")).SubventionSummary,
}));

/** How many have used nothing yet, and the way to all that was chosen. */
export const SubventionDetailInfoCard = ({
  subvention,
}: {
  subvention: SubventionDetailInfoCardSubventionFragment;
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionDetailInfoCard" });
  const [isOpen, setIsOpen] = useState(false);
  const { data, loading } = useSubventionDetailInfoCardQuery({
    variables: { subventionId: subvention.id, filter: { hasConsumed: false } },
    fetchPolicy: "cache-and-network",
  });
  const isCounting = loading && !data;
  const unused = data?.subvention?.userPagination.totalCount ?? 0;
  const { CUSTOM, TEMPLATE } = SubventionFunnelType;

  return (
    <Card className="flex flex-wrap items-center gap-x-6 gap-y-4">
      {subvention.state !== "READY" && (isCounting || unused > 0) && (
        <div className="flex items-center gap-3 md:border-r md:border-neutral-lighter md:pr-6">
          <KitIcon name="WarningTriangleOutline" size={20} className="shrink-0 text-warning" />
          {isCounting ? (
            <Skeleton className="h-6 w-56" />
          ) : (
            <Text>
              <Translation
                i18nKey="translation:SubventionDetailInfoCard.grantessNotConsumed"
                count={unused}
              />
            </Text>
          )}
        </div>
      )}
      <Text type="heading-4" as="h2" className="flex-1">
        {t("details")}
      </Text>
      <Button
        variant="stroke"
        color="neutral"
        iconRight="chevronRight"
        onClick={() => setIsOpen(true)}
        className="max-md:w-full"
      >
        {t("summary")}
      </Button>
      <Drawer
        isOpen={isOpen}
        onCloseModal={() => setIsOpen(false)}
        closesOnBack
        label={t("details")}
      >
        <Suspense fallback={<PageLoader />}>
          <SubventionSummary
            subventionState={{
              currentStep: SubventionFunnelStep.CONFIRMED,
              funnelType: subvention.isCustom ? CUSTOM : TEMPLATE,
              subvention,
            }}
            isFunnelFinalStep={false}
          />
        </Suspense>
      </Drawer>
    </Card>
  );
};
