/*
 * Ends the recap with a box to tick and two ways out: confirm the allowance, or leave it for
 * later. Both first save a name still being typed and stop when that gives nothing. Confirming
 * then reads the allowance again, compares it with what was shown, and sends the validation.
 * Leaving closes the recap, records the event and goes to the list. The two share one sending
 * flag, which locks the controls meanwhile.
 */
import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { ensureAsShown } from "../../../core/graphql/asShown";
import { refreshList } from "../../../core/graphql/refreshList";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Button } from "../../../ui/controls/Button";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { benefitProperties } from "../funnel-state/benefitProperties";
import { isSubventionDraftOrConfirmed } from "../funnel-state/getSubventionFunnelStep";
import { useFunnelFailure } from "../funnel-state/useFunnelFailure";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { isDateInvalid } from "./isDateInvalid";
import { allowanceTerms } from "../funnel-state/isSameAllowance";
import { useSubventionValidateMutation } from "./SummaryConfirmation.generated";
import { useCurrentSubvention } from "../funnel-state/useCurrentSubvention";

interface SummaryConfirmationProps {
  subvention: SubventionFragment;
  /**
   * While false, the box and the confirm button are disabled; leaving stays possible.
   */
  isFunded: boolean;
  /** Takes a new name that is typed; gives nothing when that fails, and says why. */
  saveName: () => Promise<string | undefined>;
  /** The wallet may hold less than was known. */
  onRefused: () => void;
  onClose?: (() => void) | undefined;
  onSubventionValidated?: (() => void) | undefined;
}

/** Gives the allowance to its grantees, or leaves it for another day. */
export const SummaryConfirmation = ({
  subvention,
  isFunded,
  saveName,
  onRefused,
  onClose,
  onSubventionValidated,
}: SummaryConfirmationProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary" });
  const { track } = useTracking();
  const client = useApolloClient();
  const attempt = useAttempt();
  const navigate = useNavigate();
  const [isAccepted, setIsAccepted] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const { dispatch } = useSubventionFunnelState();
  const readAgain = useCurrentSubvention(subvention.id);
  const [validate] = useSubventionValidateMutation();
  const tellFailure = useFunnelFailure(subvention.id, () =>
    toast.error(i18next.t("errors:default")),
  );

  /** What another administrator has made of it is shown first: nobody has agreed to that yet. */
  const showChanged = (current: SubventionFragment) => {
    // The funnel state takes the version just read, and the tick is removed so that the person has
    // to agree again. When that version has no start date, the recap closes as well.
    dispatch({ type: "SET_SUBVENTION", subvention: current });
    setIsAccepted(false);
    if (!current.startsAt) onClose?.();
  };

  const confirm = async () => {
    setIsSending(true);
    try {
      // The name goes first, because the comparison below uses the saved one. Done the other way
      // round, the person's own rename would show up as a difference.
      const name = await saveName();
      if (name === undefined) return undefined;
      const current = await ensureAsShown({
        id: subvention.id,
        // One's own new name is nobody else's change.
        shown: { ...subvention, name },
        // An allowance that is past draft or confirmed is given as nothing, so it isn't offered
        // for comparison as if it still waited for validation.
        read: async () => {
          const now = await readAgain();
          return isSubventionDraftOrConfirmed(now.state) ? now : undefined;
        },
        terms: allowanceTerms,
        text: t("changed"),
        show: showChanged,
      });
      // Done by somebody else, or here when only the answer was lost.
      if (!current) return onSubventionValidated?.();
      const { data } = await validate({ variables: { subventionId: subvention.id, input: {} } });
      // An answer without an allowance counts as a failure. The throw leads to the same catch as a
      // failed request, so the list isn't refreshed and the success callback isn't called.
      if (!data?.subventionValidate?.subvention) throw new Error("The allowance was not validated");
      // It is one of the running ones now.
      void refreshList(client, "subventionPagination");
      // The list refresh above isn't awaited, so the caller hears of the success without waiting
      // for it.
      onSubventionValidated?.();
    } catch (error) {
      // Reached by a rejection of any awaited call above. The failure is told first, then the
      // caller gets its chance to look at the funds again.
      tellFailure(error);
      onRefused();
    } finally {
      // Runs on the early returns too, so the controls are freed when the name wasn't taken or
      // somebody else was quicker.
      setIsSending(false);
    }
    return undefined;
  };

  const leave = async () => {
    setIsSending(true);
    const name = await saveName();
    setIsSending(false);
    // The recap stays open, with the typed name still in its field to be corrected.
    if (name === undefined) return;
    onClose?.();
    // The properties come from the allowance as it was rendered when the button was pressed. A
    // missing total budget is sent as 0.
    track("a_benefits_benefit_saved", {
      ...benefitProperties(subvention),
      benefit_periodicity_type: "",
      benefit_total_budget: subvention.budgetTotalBigInt ?? 0,
    });
    void navigate({ to: "/admin/subventions/list" });
  };

  // The box looks unticked while the funds are lacking, but the tick itself is kept and comes back
  // once they suffice.
  return (
    <div className="flex w-full flex-col gap-3 self-end md:max-w-md">
      <Checkbox
        checked={isAccepted && isFunded}
        disabled={!isFunded || isSending}
        onCheckedChange={setIsAccepted}
        label={
          <Translation
            i18nKey="translation:SubventionSummary.submitComfirm"
            components={{ boldUnderline: <strong className="underline" /> }}
          />
        }
        className="rounded-xl border border-neutral-light p-4"
      />
      <Button
        fluid
        loading={isSending}
        disabled={!isAccepted || !isFunded || isDateInvalid(subvention)}
        onClick={() => void attempt(confirm)}
      >
        {t("confirmCta")}
      </Button>
      <Button
        fluid
        variant="stroke"
        color="neutral"
        disabled={isSending}
        onClick={() => void attempt(leave)}
      >
        {t("exitCta")}
      </Button>
    </div>
  );
};
