/*
 * Fetches the allowances that refundAdvantageFilter admits and lets the person pick one. The pick
 * stays local as an id until Next, which dispatches the whole allowance as it came with the latest
 * answer. Loading, failure and an empty list each replace the choice below the title.
 */
import { useState, type Dispatch } from "react";
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { mayRequest, remainingAmount } from "./refundAmounts";
import { RefundAdvantageSelectCard } from "./RefundAdvantageSelectCard";
import { refundAdvantageFilter } from "./refundAdvantageFilter";
import type {
  ReimbursementFunnelAction,
  ReimbursementFunnelState,
} from "./reimbursementFunnelReducer";
import { useRefundAdvantageStepQuery } from "./ReimbursementRequestFunnel.generated";
import { StepTitle } from "./StepTitle";

/**
 * Only informs: the cards and Next don't depend on it. It shows for each status but VALIDATED, a
 * missing one included.
 */
const IdentityNotice = () => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundAdvantageStep.info" });
  return (
    <div className="flex flex-col gap-3 rounded-xl bg-warning-lighter p-4">
      <Text bold>{t("title")}</Text>
      <Text>{t("text")}</Text>
      <ButtonLink to="/account/bank-account" fluid variant="stroke" color="neutral">
        {t("cta")}
      </ButtonLink>
    </div>
  );
};

interface RefundAdvantageStepProps {
  state: ReimbursementFunnelState;
  dispatch: Dispatch<ReimbursementFunnelAction>;
}

/** Step 1: the allowance that pays. */
export const RefundAdvantageStep = ({ state, dispatch }: RefundAdvantageStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundAdvantageStep" });
  const { t: common } = useTranslation("common");
  // Amounts and the identity's status can change elsewhere, so each visit to the step asks the
  // server.
  const { data, loading, refetch } = useRefundAdvantageStepQuery({
    variables: { filter: refundAdvantageFilter },
    fetchPolicy: "network-only",
  });
  // Someone who comes back from step 2 finds the earlier choice; later changes of state.advantage
  // don't reach this id.
  const [selectedId, setSelectedId] = useState(state.advantage?.node.id);

  const content = () => {
    // Data goes first, so an answer on hand stays on screen during a reload. Without a viewer it
    // is the loader while loading, else the error with its retry.
    if (!data?.viewer)
      return loading ? <PageLoader /> : <QueryError size="small" onRetry={() => refetch()} />;
    const advantages = data.viewer.subventionPagination.edges;
    if (!advantages.length)
      return (
        <Text type="heading-3" as="p" bold className="py-12 text-center">
          {t("noRefund")}
        </Text>
      );
    // Used up allowances move to the end, and filter keeps the server's order within both groups:
    // 20, 0, 5 left becomes 20, 5, 0.
    const isUsedUp = (advantage: (typeof advantages)[number]) => remainingAmount(advantage) === 0;
    // Undefined when nothing is chosen or the chosen id is gone from the answer, and Next is then
    // disabled.
    const selected = advantages.find(({ node }) => node.id === selectedId);
    return (
      <>
        {data.viewer.kycStatus !== "VALIDATED" && <IdentityNotice />}
        <fieldset className="flex min-w-0 flex-col gap-3">
          <legend className="mb-3">
            <Text type="heading-3" as="span" bold>
              {t("subtitle")} (1/3)
            </Text>
          </legend>
          {[
            ...advantages.filter((advantage) => !isUsedUp(advantage)),
            ...advantages.filter(isUsedUp),
          ].map((advantage) => (
            <RefundAdvantageSelectCard
              key={advantage.node.id}
              advantage={advantage}
              checked={advantage === selected}
              onSelect={() => setSelectedId(advantage.node.id)}
            />
          ))}
        </fieldset>
        <Button
          fluid
          disabled={!selected || !mayRequest(selected)}
          onClick={() => selected && dispatch({ type: "SET_ADVANTAGE", advantage: selected })}
        >
          {common("buttons.next")}
        </Button>
      </>
    );
  };

  return (
    <>
      <div>
        <StepTitle>{t("title")}</StepTitle>
        <Divider top={4} bottom={0} />
      </div>
      {content()}
    </>
  );
};
