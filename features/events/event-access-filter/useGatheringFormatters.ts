import { formatSessionPricesTarget } from "../session-form/formatSessionPricesTarget";
import { useFormatGatheringAccess } from "./useFormatGatheringAccess";
import { useFormatGatheringStatus } from "./useFormatGatheringStatus";

/** What administrators read about an event, in words. */
export const useGatheringFormatters = () => ({
  formatSessionPricesTarget,
  ...useFormatGatheringAccess(),
  ...useFormatGatheringStatus(),
});
