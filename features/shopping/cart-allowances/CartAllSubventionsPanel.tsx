import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { takeFocus } from "../../../ui/takeFocus";
import { Text } from "../../../ui/text/Text";
import { FundedAmount, type FundingProps } from "./FundedAmount";
import { legalNoticeOf } from "./fundedCart";
import { fundedShare } from "./fundedShare";
import { LegalNotice } from "./LegalNotice";

interface ShareProps {
  amount: string;
  label: string;
  color: string;
}

const Share = ({ amount, label, color }: ShareProps) => (
  <div className="flex items-center gap-3">
    <span aria-hidden className={cn("size-4 shrink-0 rounded-sm", color)} />
    <Text>
      <strong className="tabular-nums">{amount}</strong> {label}
    </Text>
  </div>
);

interface CartAllSubventionsPanelProps extends FundingProps {
  openDetailPanel: () => void;
  /** The person comes back from there. */
  isReturn: boolean;
}

/** Who pays what of the cart: each allowance, then the person. */
export const CartAllSubventionsPanel = ({
  openDetailPanel,
  isReturn,
  ...funding
}: CartAllSubventionsPanelProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "CartAllSubventionsPanel" });
  const formatMoney = useFormatMoney();
  const { cart } = funding;
  const { funded, rest } = fundedShare(cart.amounts);
  const { edges, totalCount } = cart.subventionsPagination;
  const enabled = edges.filter(({ isEnabled }) => isEnabled);
  const usable = enabled.filter(({ remainingSubventionAmount }) => remainingSubventionAmount > 0);
  return (
    <div className="flex flex-col gap-4">
      <FundedAmount
        {...funding}
        texts="CartAllSubventionsPanel"
        heading={<OverlayTitle>{t("title")}</OverlayTitle>}
        bold
      />
      {cart.useSubventions && (
        <>
          <Divider top={2} bottom={2} />
          <Share amount={formatMoney(funded)} label={t("totalFinanced")} color="bg-primary" />
          {enabled.length > 0 && (
            <ul className="flex flex-col gap-3 rounded-lg bg-neutral-lightest p-4">
              {enabled.map((edge) => {
                const legalNotice = legalNoticeOf(edge);
                return (
                  <li key={edge.node.id}>
                    <Text>
                      <strong className="tabular-nums">{formatMoney(edge.selectedAmount)}</strong>{" "}
                      {edge.node.name}
                    </Text>
                    {legalNotice && (
                      <LegalNotice
                        legalNotice={legalNotice}
                        texts="CartAllSubventionsPanel.legal"
                      />
                    )}
                  </li>
                );
              })}
            </ul>
          )}
          <Share amount={formatMoney(rest)} label={t("fromYou")} color="bg-neutral-light" />
          <Divider top={2} bottom={2} />
          <Button
            ref={isReturn ? takeFocus : undefined}
            fluid
            variant="stroke"
            color="neutral"
            iconRight="ChevronRightOutline"
            onClick={openDetailPanel}
          >
            {`${t("mamnageMySubventions")} (${usable.length}/${totalCount})`}
          </Button>
        </>
      )}
    </div>
  );
};
