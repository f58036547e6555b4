import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import {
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

  const toggleSubventions = () => {
    if (isSwitching) return;
    const change = useSubventions ? disable : enable;
    void attempt(async () => {
      try {
        await change({ variables: { cartId } });
      } catch {
        toast.error(t("errors:default"));
        // It may have been done.
        refetchShown(client, ["ViewerCart"]);
      }
    });
  };
  return { toggleSubventions, isSwitching };
};

export type SubventionsSwitch = ReturnType<typeof useSubventionsSwitch>;
