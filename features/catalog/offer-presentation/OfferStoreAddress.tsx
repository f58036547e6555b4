import { Text } from "../../../ui/text/Text";
import type { OfferStoreFragment } from "./OfferPresentation.generated";

type Address = OfferStoreFragment["node"]["address"];

/** Street and postcode, as far as they are known. */
export const streetLine = (address: Address): string =>
  [address?.address1, address?.zip].filter(Boolean).join(", ");

export const OfferStoreAddress = ({ address }: { address: Address }) => (
  <>
    <Text semibold>{address?.city}</Text>
    <Text type="caption" className="text-neutral-medium">
      {streetLine(address)}
    </Text>
  </>
);
