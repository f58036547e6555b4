import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import {
  CartSubventionsFragmentDoc,
  useCartDisableSubventionsMutation,
  useCartEnableSubventionsMutation,
  type CartSubventionsFragment,
} from "./CartAllowances.generated";

/** Uses the person's allowances for the whole cart, or none of them. */
export const useSubventionsSwitch = ({ id: cartId, useSubventions }: CartSubventionsFragment) => {
  const { t } = useTranslation();
  const client = useApolloClient();
  const attempt = useAttempt();
  const [enable, enabling] = useCartEnableSubventionsMutation();
  const [disable, disabling] = useCartDisableSubventionsMutation();
  const isSwitching = enabling.loading || disabling.loading;

  const isSwitched = () => {
    const cart = client.readFragment({
      id: `Cart:${cartId}`,
      fragment: CartSubventionsFragmentDoc,
    });
    return cart && cart.useSubventions !== useSubventions;
  };
  const toggleSubventions = () => {
    if (isSwitching) return;
    const change = useSubventions ? disable : enable;
    void attempt(async () => {
      try {
        await settleUnanswered(() => change({ variables: { cartId } }), isSwitched);
      } catch {
        toast.error(t("errors:default"));
      }
    });
  };
  return { toggleSubventions, isSwitching };
};

export type SubventionsSwitch = ReturnType<typeof useSubventionsSwitch>;
