import { useTranslation } from "react-i18next";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { Drawer } from "../../../ui/overlays/Drawer";
import { CartConfirmationSlide } from "./CartConfirmationSlide";
import { useCartConfirmationSlide } from "./CartConfirmationSlideContext";

/** Confirms an article at the bottom of a phone, at the side of a larger screen. */
const CartConfirmationPanel = ({ opened }: { opened: boolean }) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.cartConfirmationSlide" });
  const isLarge = useMediaWidth("tablet");
  const { setCurrentCartConfirmationSlide } = useCartConfirmationSlide();
  const close = () => setCurrentCartConfirmationSlide(undefined);

  if (isLarge)
    return (
      <Drawer isOpen={opened} onCloseModal={close} label={t("title")}>
        <CartConfirmationSlide className="px-8 pt-20 pb-8" />
      </Drawer>
    );
  return (
    <BottomDrawer
      opened={opened}
      onOpenChange={close}
      title={
        <span className="flex items-center gap-2">
          <KitIcon name="CheckCircleOutline" size={24} className="text-primary-dark" />
          {t("responsiveTitle")}
        </span>
      }
      description={t("title")}
    >
      <CartConfirmationSlide className="px-5 pt-2 pb-6" />
    </BottomDrawer>
  );
};

export default CartConfirmationPanel;
