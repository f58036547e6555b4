import { useApolloClient } from "@apollo/client/react";
import { useNavigate } from "@tanstack/react-router";
import i18next from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { Translation } from "../../../ui/text/Translation";
import {
  useSubventionValidateMutation,
  type SubventionFragment,
} from "../allowance-record/AllowanceRecord.generated";
import { benefitProperties } from "../funnel-state/benefitProperties";
import { isDateInvalid } from "./isDateInvalid";

interface SummaryConfirmationProps {
  subvention: SubventionFragment;
  isFunded: boolean;
  /** The wallet may hold less than was known. */
  onRefused: () => void;
  onClose?: (() => void) | undefined;
  onSubventionValidated?: (() => void) | undefined;
}

/** Gives the allowance to its grantees, or leaves it for another day. */
export const SummaryConfirmation = ({
  subvention,
  isFunded,
  onRefused,
  onClose,
  onSubventionValidated,
}: SummaryConfirmationProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary" });
  const { track } = useTracking();
  const client = useApolloClient();
  const navigate = useNavigate();
  const [isAccepted, setIsAccepted] = useState(false);
  const [validate, { loading }] = useSubventionValidateMutation();

  const confirm = async () => {
    try {
      const { data } = await validate({ variables: { subventionId: subvention.id, input: {} } });
      if (!data?.subventionValidate?.subvention) throw new Error("The allowance was not validated");
      // It is one of the running ones now.
      void refreshList(client, "subventionPagination");
      onSubventionValidated?.();
    } catch (error) {
      matchApiError(error, { default: () => toast.error(i18next.t("errors:default")) });
      onRefused();
    }
  };

  const leave = () => {
    onClose?.();
    track("a_benefits_benefit_saved", {
      ...benefitProperties(subvention),
      benefit_periodicity_type: "",
      benefit_total_budget: subvention.budgetTotalBigInt ?? 0,
    });
    void navigate({ to: "/admin/subventions/list" });
  };

  return (
    <div className="flex w-full flex-col gap-3 self-end md:max-w-md">
      <Checkbox
        checked={isAccepted && isFunded}
        disabled={!isFunded || loading}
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
        loading={loading}
        disabled={!isAccepted || !isFunded || isDateInvalid(subvention)}
        onClick={() => void confirm()}
      >
        {t("confirmCta")}
      </Button>
      <Button fluid variant="stroke" color="neutral" disabled={loading} onClick={leave}>
        {t("exitCta")}
      </Button>
    </div>
  );
};
