import { Suspense, useRef, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { Drawer } from "../../../ui/overlays/Drawer";
import { isBankDataComplete } from "../../account/payment-provider-personal-data/isBankDataComplete";
import type { AdvantagesSearch } from "../advantages-page/advantagesSearchSchema";
import { useCloseDrawer } from "./useCloseDrawer";

const AdvantageDetail = patientLazy(async () => ({
  default: (await import("../allowance-detail/AdvantageDetail")).AdvantageDetail,
}));
const AdvantageReimbursementFunnel = patientLazy(async () => ({
  default: (await import("../reimbursement-request-funnel/AdvantageReimbursementFunnel"))
    .AdvantageReimbursementFunnel,
}));
const ReimbursementDetail = patientLazy(async () => ({
  default: (await import("../reimbursement-detail/ReimbursementDetail")).ReimbursementDetail,
}));
const UserDataFormModal = patientLazy(
  () => import("../../account/payment-provider-personal-data/UserDataFormModal"),
);

interface UserSubventionDrawerProps extends AdvantagesSearch {
  viewer: Parameters<typeof isBankDataComplete>[0];
  /** Puts the page alone in the place of whatever is open, which the address holds. */
  onClose: () => void;
  /** The missing personal data are saved. */
  onSuccess: () => void;
}

/** One allowance, one request or the way to a new one, beside the page that leads there. */
export const UserSubventionDrawer = ({
  viewer,
  onClose,
  onSuccess,
  ...search
}: UserSubventionDrawerProps) => {
  const { drawerName } = search;
  // Nothing can be paid back to a person whom the payment provider doesn't know.
  const lacksData = drawerName === "reimbursementFunnel" && !isBankDataComplete(viewer);
  const isOpen = drawerName !== undefined && !lacksData;
  const close = useCloseDrawer(drawerName !== undefined, onClose);
  const closing = useRef<number>(undefined);

  // What was open stays in the drawer while it slides away.
  const [shown, setShown] = useState(search);
  const isSame =
    shown.drawerName === drawerName &&
    shown.drawerTab === search.drawerTab &&
    shown.subventionId === search.subventionId &&
    shown.reimbursementId === search.reimbursementId;
  if (isOpen && !isSame) setShown(search);
  const { subventionId, reimbursementId } = shown;

  return (
    <>
      {lacksData && (
        <Suspense>
          <UserDataFormModal
            isModalOpen
            purpose="reimbursement"
            // After a save the dialog closes first, and the way goes on to the request.
            onClose={() => {
              closing.current = window.setTimeout(close);
            }}
            onSuccess={() => {
              clearTimeout(closing.current);
              onSuccess();
            }}
          />
        </Suspense>
      )}
      <Drawer
        isOpen={isOpen}
        onCloseModal={close}
        disableBackgroundClick={shown.drawerName === "reimbursementFunnel"}
      >
        <Suspense fallback={<PageLoader />}>
          {shown.drawerName === "detail" && (
            <AdvantageDetail
              subventionId={subventionId}
              drawerTab={shown.drawerTab}
              // Its links lead on from here.
              onClose={onClose}
            />
          )}
          {shown.drawerName === "reimbursementFunnel" && (
            <AdvantageReimbursementFunnel
              key={subventionId}
              subventionId={subventionId}
              onClose={close}
            />
          )}
          {shown.drawerName === "reimbursementDetail" && (
            <ReimbursementDetail reimbursementId={reimbursementId} onClose={close} />
          )}
        </Suspense>
      </Drawer>
    </>
  );
};
