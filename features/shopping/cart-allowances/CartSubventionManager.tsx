import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Drawer } from "../../../ui/overlays/Drawer";
import { Text } from "../../../ui/text/Text";
import { CartAllSubventionsPanel } from "./CartAllSubventionsPanel";
import { CartSubventionsDetailsPanel } from "./CartSubventionsDetailsPanel";
import { FundedAmount, type FundingProps } from "./FundedAmount";

/** How much allowances pay of the cart, with a switch for all and a drawer for each. */
export const CartSubventionManager = (funding: FundingProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "CartSubventionManager" });
  const [isOpen, setIsOpen] = useState(false);
  const [panel, setPanel] = useState<"allSubventions" | "detailSubventions">("allSubventions");
  const [isReturn, setIsReturn] = useState(false);
  const showsAll = panel === "allSubventions";
  return (
    <section className="flex flex-col gap-4">
      <FundedAmount
        {...funding}
        texts="CartSubventionManager"
        heading={
          <Text type="heading-4" as="h2">
            {t("title")}
          </Text>
        }
      />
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
        closesOnBack
        hideBackButton={!showsAll}
        label={t("title")}
        className={showsAll ? "px-6 pt-16 pb-6" : "px-6 pt-4"}
      >
        {showsAll ? (
          <CartAllSubventionsPanel
            {...funding}
            isReturn={isReturn}
            openDetailPanel={() => setPanel("detailSubventions")}
          />
        ) : (
          <CartSubventionsDetailsPanel
            cart={funding.cart}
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
