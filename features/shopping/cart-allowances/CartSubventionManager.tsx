import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { Drawer } from "../../../ui/overlays/Drawer";
import { Text } from "../../../ui/text/Text";
import { CartAllSubventionsPanel } from "./CartAllSubventionsPanel";
import { CartSubventionsDetailsPanel } from "./CartSubventionsDetailsPanel";
import { FundedAmount } from "./FundedAmount";
import type { FundedCart } from "./fundedCart";

interface CartSubventionManagerProps {
  cart: FundedCart;
  toggleSubventions: () => void;
  isSwitching: boolean;
}

/** How much allowances pay of the cart, with a switch for all and a drawer for each. */
export const CartSubventionManager = ({
  cart,
  toggleSubventions,
  isSwitching,
}: CartSubventionManagerProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "CartSubventionManager" });
  const [isOpen, setIsOpen] = useState(false);
  const [panel, setPanel] = useState<"allSubventions" | "detailSubventions">("allSubventions");
  const [isReturn, setIsReturn] = useState(false);
  const showsAll = panel === "allSubventions";
  return (
    <section className="flex flex-col gap-4">
      <div className="flex items-center justify-between gap-4">
        <Text type="heading-4" as="h2">
          {t("title")}
        </Text>
        <Toggle
          aria-label={t("title")}
          checked={cart.useSubventions}
          aria-disabled={isSwitching}
          onChange={toggleSubventions}
        />
      </div>
      <FundedAmount amounts={cart.amounts} i18nKey="CartSubventionManager.financed" />
      <Button
        fluid
        variant="stroke"
        color="neutral"
        iconRight="chevronRight"
        onClick={() => setIsOpen(true)}
      >
        {t("seeDetail")}
      </Button>
      <Drawer
        isOpen={isOpen}
        onCloseModal={() => {
          setIsOpen(false);
          setIsReturn(false);
        }}
        hideBackButton={!showsAll}
        label={t("title")}
        className={showsAll ? "px-6 pt-16 pb-6" : "px-6 pt-4"}
      >
        {showsAll ? (
          <CartAllSubventionsPanel
            cart={cart}
            toggleSubventions={toggleSubventions}
            isSwitching={isSwitching}
            isReturn={isReturn}
            openDetailPanel={() => setPanel("detailSubventions")}
          />
        ) : (
          <CartSubventionsDetailsPanel
            cart={cart}
            onGoBack={() => {
              setIsReturn(true);
              setPanel("allSubventions");
            }}
          />
        )}
      </Drawer>
    </section>
  );
};
