import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import {
  useCartDisableSubventionsMutation,
  useCartEnableSubventionsMutation,
  type CartSubventionsFragment,
} from "./CartAllowances.generated";

/** Uses the person's allowances for the whole cart, or none of them. */
export const useSubventionsSwitch = ({ id: cartId, useSubventions }: CartSubventionsFragment) => {
  const { t } = useTranslation();
  const [enable, enabling] = useCartEnableSubventionsMutation();
  const [disable, disabling] = useCartDisableSubventionsMutation();
  const isSwitching = enabling.loading || disabling.loading;

  const toggleSubventions = () => {
    if (isSwitching) return;
    const change = useSubventions ? disable : enable;
    change({ variables: { cartId } }).catch(() => toast.error(t("errors:default")));
  };
  return { toggleSubventions, isSwitching };
};

export type SubventionsSwitch = ReturnType<typeof useSubventionsSwitch>;
