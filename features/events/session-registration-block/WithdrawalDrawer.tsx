/*
 * Puts the form for giving places back into a drawer, with a title and a placeholder for the time
 * its code is loading. Everything but isOpen and description goes to the form untouched.
 */
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Drawer } from "../../../ui/overlays/Drawer";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { Text } from "../../../ui/text/Text";
import type { GatheringUserDeleteTicketProps } from "./GatheringUserDeleteTicket";

/**
 * The module is fetched by a dynamic import, which keeps the form out of the code loaded at first.
 * Its named export is put under default, the shape that lazy components are loaded in.
 */
const GatheringUserDeleteTicket = patientLazy(async () => ({
  default: (await import("./GatheringUserDeleteTicket")).GatheringUserDeleteTicket,
}));

interface WithdrawalDrawerProps extends GatheringUserDeleteTicketProps {
  isOpen: boolean;
  /** Read out, not shown. */
  description?: string;
}

/** The form with which people give places back; it loads when it first opens. */
export const WithdrawalDrawer = ({ isOpen, description, ...form }: WithdrawalDrawerProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUserSessionBlock.modal",
  });
  // handleCloseClick closes the drawer and is also among the form's props, so both ways out end in
  // the same handler of the caller, who owns isOpen.
  return (
    <Drawer
      isOpen={isOpen}
      onCloseModal={form.handleCloseClick}
      closesOnBack
      className="p-4 md:p-8"
    >
      <OverlayTitle className="mb-6 pr-12">{t("title")}</OverlayTitle>
      {description && <Text className="sr-only">{description}</Text>}
      <Suspense fallback={<Skeleton className="h-48 w-full rounded-xl" />}>
        <GatheringUserDeleteTicket {...form} />
      </Suspense>
    </Drawer>
  );
};
