import { useRef, useState } from "react";
import { showApiError } from "../../../core/errors/showApiError";
import { openFoundPage } from "../../../core/links/openFoundPage";
import { safeUrl } from "../../../core/links/safeUrl";
import { useSorewardsCardBannerConnectedGenerateLoginMutation } from "./PartnerSmartCard.generated";

/** Opens the partner's platform, where the card's details are. Each login address serves once. */
export const useCardPlatform = (userId: string) => {
  const [generateLogin] = useSorewardsCardBannerConnectedGenerateLoginMutation({
    // The address signs the person in: nothing must keep it.
    fetchPolicy: "no-cache",
  });
  const opening = useRef(false);
  const [loading, setLoading] = useState(false);
  const [blockedAddress, setBlockedAddress] = useState<string>();

  const findAddress = async () => {
    const { data } = await generateLogin({ variables: { userId } });
    const address = safeUrl(data?.sorewardsUserGenerateLoginUrl?.url);
    if (!address) throw new Error("No login address");
    return address;
  };

  /** Within a press, also when `ready` must come first. Only then is a failure told here. */
  const open = async (ready: Promise<unknown> = Promise.resolve()) => {
    if (opening.current) return;
    opening.current = true;
    setLoading(true);
    setBlockedAddress(undefined);
    let isReady = false;
    try {
      const address = await openFoundPage("SorewardsWindow", async () => {
        await ready;
        isReady = true;
        return findAddress();
      });
      setBlockedAddress(address);
    } catch (error) {
      if (isReady) showApiError(error);
    }
    opening.current = false;
    setLoading(false);
  };

  return { open, loading, blockedAddress };
};
