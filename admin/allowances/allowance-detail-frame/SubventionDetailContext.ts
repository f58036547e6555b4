import { createContext, useContext } from "react";
import type { SubventionUpdateInput } from "../../../core/graphql/types.generated";
import type { SubventionDetailSubventionFragment } from "./AllowanceDetailFrame.generated";

interface SubventionDetailValue {
  subvention: SubventionDetailSubventionFragment | null;
  updateSubvention: (input: SubventionUpdateInput) => Promise<void>;
}

export const SubventionDetailContext = createContext<SubventionDetailValue>({
  subvention: null,
  updateSubvention: async () => {},
});

export const useSubventionDetail = (): SubventionDetailValue => useContext(SubventionDetailContext);
