/*
 * Frames one group of recap lines under a title, with a link back to the funnel step where they
 * were chosen. The step wanted by the caller is first turned into a reachable one, and that result
 * serves the link, the comparison with the current step and the move itself. A plain click passes
 * through the leave guard, then changes the funnel state, closes the recap and navigates. A click
 * with a modifier key is left to the browser.
 */
import { Link } from "@tanstack/react-router";
import type { MouseEvent, ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Text } from "../../../ui/text/Text";
import { useGuardedMove } from "../../../ui/navigation/LeaveGuardContext";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { isSubventionDraftOrConfirmed } from "../funnel-state/getSubventionFunnelStep";
import { reachableStep } from "../funnel-state/reachableStep";
import type { SubventionFunnelStep } from "../funnel-state/subventionFunnel";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";

export interface SummaryPartProps {
  subvention: SubventionFragment;
  /** Closes the recap. */
  onClose?: (() => void) | undefined;
}

interface SummarySectionProps extends SummaryPartProps {
  title: string;
  /** Where its choices were made, if they can be changed. */
  step?: SubventionFunnelStep;
  children: ReactNode;
}

const actionClass =
  "shrink-0 cursor-pointer py-0.5 text-body font-semibold text-primary-dark underline underline-offset-2";

/** One group of choices, with the way back to them. */
export const SummarySection = ({
  title,
  subvention,
  step: wanted,
  onClose,
  children,
}: SummarySectionProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary" });
  const {
    state: { currentStep },
    dispatch,
  } = useSubventionFunnelState();
  // Without a wanted step this stays undefined, and no link is drawn.
  const step = wanted && reachableStep(subvention, wanted);
  const navigate = useNavigate();
  const moveOn = useGuardedMove();
  // Shared by the link and the navigation in code, so that a new tab and a plain click lead to the
  // same address.
  const place = {
    to: "/admin/subventions/funnel/$subventionId",
    params: { subventionId: subvention.id },
    search: { step },
  } as const;
  const openStep = (event: MouseEvent) => {
    // In a tab of its own, it takes nothing away here.
    if (event.ctrlKey || event.metaKey || event.shiftKey) return;
    // Stops the link's own navigation, which would otherwise run beside the guarded one.
    event.preventDefault();
    // The recap lies over it: what is being typed there stays.
    if (step === currentStep) return onClose?.();
    // Nothing in the callback happens before the guard lets it through, so a refused move leaves
    // state, recap and address as they were. The navigation then ignores blockers, because the
    // question of leaving has been settled here.
    return moveOn(() => {
      // The link exists only with a step, so this test mainly serves the type.
      if (step !== undefined) dispatch({ type: "STEP_GO_TO", step });
      // The address may stand at that step already.
      onClose?.();
      void navigate({ ...place, ignoreBlocker: true });
    });
  };
  // The title is added because several sections carry the same link text, which a screen reader
  // couldn't tell apart.
  const label = `${t("edit")} (${title})`;
  return (
    <section className="flex items-start justify-between gap-4 border-t border-neutral-lighter pt-5">
      <div className="flex min-w-0 flex-1 flex-col gap-2">
        <Text type="subtitle" as="h3" bold>
          {title}
        </Text>
        <ul className="flex list-disc flex-col gap-1.5 pl-5 marker:text-neutral-light">
          {children}
        </ul>
      </div>
      {step !== undefined && isSubventionDraftOrConfirmed(subvention.state) && (
        <Link {...place} aria-label={label} onClick={openStep} className={actionClass}>
          {t("edit")}
        </Link>
      )}
    </section>
  );
};
