import { SupportWords } from "../../../frame/support/SupportWords";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useOrdersAppdragDisclaimerQuery } from "./OrdersAppdragDisclaimer.generated";

/** Says where the orders are that were made on the former platform. */
export const OrdersAppdragDisclaimer = () => {
  const { data } = useOrdersAppdragDisclaimerQuery({ fetchPolicy: "cache-first" });
  if (!data?.viewer?.appdragOrdersCount) return null;
  return (
    <Text
      type="caption"
      // Shown once the orders above have their height: it would jump with them.
      className="mx-auto max-w-xl text-center text-neutral-medium [:has(.skeleton)~&]:invisible"
    >
      <Translation
        i18nKey="orders-v2:components.OrdersAppdragDisclaimer.disclaimer"
        components={{ 1: <SupportWords /> }}
      />
    </Text>
  );
};
