import { useMemo, type ReactNode } from "react";
import { showApiError } from "../../../core/errors/showApiError";
import type { SubventionUpdateInput } from "../../../core/graphql/types.generated";
import {
  useSubventionDetailContextProviderUpdateMutation,
  type SubventionDetailSubventionFragment,
} from "./AllowanceDetailFrame.generated";
import { SubventionDetailContext } from "./SubventionDetailContext";

interface SubventionDetailContextProviderProps {
  subventionId: string;
  subvention: SubventionDetailSubventionFragment;
  children: ReactNode;
}

/** Hands one allowance to all that its page shows. */
export const SubventionDetailContextProvider = ({
  subventionId,
  subvention,
  children,
}: SubventionDetailContextProviderProps) => {
  const [update] = useSubventionDetailContextProviderUpdateMutation();
  const value = useMemo(
    () => ({
      subvention,
      updateSubvention: async (input: SubventionUpdateInput) => {
        if (subventionId) await update({ variables: { subventionId, input } }).catch(showApiError);
      },
    }),
    [subvention, subventionId, update],
  );
  return <SubventionDetailContext value={value}>{children}</SubventionDetailContext>;
};
