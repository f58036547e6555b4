import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { SubventionWalletBankingAlias } from "./SubventionWalletBankingAlias";
import { SubventionWalletNoBankingAlias } from "./SubventionWalletNoBankingAlias";

export interface SubventionWalletCreditingProps {
  /** Closes the dialog around it. */
  onCloseModal: () => void;
  /** In cents: what the allowance in the making still needs. */
  recommendedFund?: number | undefined;
  /** In cents: what the form begins with. */
  totalSubventionBudget?: number | undefined;
}

/** How the company puts money into the wallet that pays for its allowances. */
export const SubventionWalletCrediting = (props: SubventionWalletCreditingProps) => {
  const { features } = useSelectedCompany();
  return features?.mangopayBankingAlias ? (
    <SubventionWalletBankingAlias onCloseModal={props.onCloseModal} />
  ) : (
    <SubventionWalletNoBankingAlias {...props} />
  );
};
