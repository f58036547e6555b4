/*
 * Frames the funnel: the page with its progress bar, the current step, and a drawer with the
 * recap. The step and the allowance come from the funnel state, while useRecapDrawer holds whether
 * the drawer is closed, open or final. The step screen calls onConfirmed when the budget is saved,
 * which sets the drawer to final; validating the recap runs leave, which tracks the allowance and
 * goes to its detail page. LeaveGuard stands around the whole, since the steps inside ask it
 * before they move back.
 */
import { Suspense, useEffect, useId, useRef } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Page } from "../../../frame/layout/Page";
import { Button } from "../../../ui/controls/Button";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { LeaveGuard } from "../../../ui/navigation/LeaveGuard";
import { Drawer } from "../../../ui/overlays/Drawer";
import { benefitProperties } from "../funnel-state/benefitProperties";
import { SubventionFunnelStep } from "../funnel-state/subventionFunnel";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { loadLaterSteps, SubventionSummary } from "./funnelScreens";
import { FunnelStepScreen } from "./FunnelStepScreen";
import { SubventionFunnelProgressBar } from "./SubventionFunnelProgressBar";
import { useRecapDrawer } from "./useRecapDrawer";

export interface SubventionFunnelProps {
  subventionId?: string | undefined;
  step?: number | undefined;
  isDrawerOpen?: boolean | undefined;
}

/** Steps count from 0, and the confirmation comes after the last that is answered. */
const totalSteps = SubventionFunnelStep.CONFIRMED;

/** The funnel's current step under its progress, with the recap beside it. */
export const SubventionFunnel = ({
  subventionId,
  step,
  isDrawerOpen = false,
}: SubventionFunnelProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionFunnel" });
  const { track } = useTracking();
  const navigate = useNavigate();
  const { state } = useSubventionFunnelState();
  const { currentStep, subvention } = state;
  const [drawer, setDrawer] = useRecapDrawer({ step, isDrawerOpen, subvention });
  const progressId = useId();
  const content = useRef<HTMLDivElement>(null);
  // Holds the step last drawn, so that the effect can tell a change from the first render.
  const shown = useRef(currentStep);
  const isConfirmed = currentStep === SubventionFunnelStep.CONFIRMED;

  // Fetches the code of the other steps after the first render, so that the step on screen is not
  // held up by it.
  useEffect(() => void loadLaterSteps(), []);
  useEffect(() => {
    // The first render leaves scroll and focus alone, and so does a repeated run of the effect for
    // the same step.
    if (shown.current === currentStep) return;
    shown.current = currentStep;
    window.scrollTo({ top: 0 });
    // Focus moves to the new step so that keyboards and screen readers start there; preventScroll
    // keeps it from undoing the scroll to the top.
    content.current?.focus({ preventScroll: true });
  }, [currentStep]);

  // Without an id there is no page to go to, so nothing happens and the drawer stays as it is.
  // Tracking runs before the navigation, and is left out when the state has no allowance.
  const leave = () => {
    if (!subventionId) return;
    if (subvention)
      track("a_benefits_benefit_created", {
        benefit_id: subvention.id,
        benefit_name: subvention.name,
        ...benefitProperties(subvention),
        benefit_periodicity_type: "",
        benefit_total_budget: subvention.budgetTotalBigInt ?? 0,
      });
    setDrawer("closed");
    // There is nothing left to go back to.
    void navigate({
      to: "/admin/subventions/detail/$subventionId",
      params: { subventionId },
      replace: true,
    });
  };

  // The progress bar counts from 1, so step 0 is shown as 1, and it is left out once the funnel is
  // confirmed. In final mode the drawer is told to ignore clicks on its background and to hide its
  // back button.
  return (
    <LeaveGuard>
      <Page
        title={isConfirmed && subvention ? subvention.name : t("title")}
        backTo="/admin/subventions/list"
        actions={
          <div className="flex w-full flex-wrap items-center justify-between gap-x-6 gap-y-3">
            {!isConfirmed && (
              <div className="flex min-w-0 flex-1 items-center gap-3">
                <span
                  id={progressId}
                  className="text-caption font-semibold text-neutral-medium max-md:sr-only"
                >
                  {t("progress")}
                </span>
                <SubventionFunnelProgressBar
                  currentStep={currentStep + 1}
                  totalSteps={totalSteps}
                  aria-labelledby={progressId}
                />
              </div>
            )}
            <Button
              variant="stroke"
              color="black"
              size="small"
              iconRight="ArrowRightOutline"
              onClick={() => setDrawer("open")}
            >
              {t("openRecap")}
            </Button>
          </div>
        }
      >
        <div ref={content} tabIndex={-1} className="outline-none">
          <Suspense fallback={<PageLoader />}>
            <FunnelStepScreen subventionId={subventionId} onConfirmed={() => setDrawer("final")} />
          </Suspense>
        </div>
        <Drawer
          isOpen={drawer !== "closed"}
          onCloseModal={() => setDrawer("closed")}
          disableBackgroundClick={drawer === "final"}
          hideBackButton={drawer === "final"}
          closesOnBack
        >
          <Suspense fallback={<PageLoader />}>
            <SubventionSummary
              subventionState={state}
              isFunnelFinalStep={drawer === "final"}
              onClose={() => setDrawer("closed")}
              onSubventionValidated={leave}
            />
          </Suspense>
        </Drawer>
      </Page>
    </LeaveGuard>
  );
};
