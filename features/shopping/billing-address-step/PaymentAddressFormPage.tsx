import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { Alert } from "../../../ui/feedback/Alert";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { PersonnalAddressForm } from "../../account/address-form/PersonnalAddressForm";
import { usePaymentAddressFormQuery } from "./BillingAddressStep.generated";

/** Asks for the address that the payment needs, then goes on with it. */
export const PaymentAddressFormPage = () => {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const { data, loading, refetch } = usePaymentAddressFormQuery();
  const viewer = data?.viewer;

  const content = () => {
    if (loading) return <PageLoader />;
    if (!viewer) return <QueryError className="my-auto" onRetry={() => refetch()} />;
    const isBlocked = viewer.company?.features?.blockCreateUpdateUser ?? false;
    return (
      <PageColumn width="text">
        <div>
          <Text type="heading-1" className="mb-2 hidden md:block">
            {t("cart.paymentAddressForm.title")}
          </Text>
          <Text className="text-neutral-medium">{t("cart.paymentAddressForm.content")}</Text>
        </div>
        {isBlocked && <Alert color="warning">{t("cart.paymentAddressForm.disabledUpdates")}</Alert>}
        <PersonnalAddressForm
          user={viewer}
          disabled={isBlocked}
          onSubmit={() => void navigate({ to: "/cart", search: { proceed: true } })}
        />
      </PageColumn>
    );
  };

  return (
    <>
      <title>{`${t("cart.paymentAddressForm.title")} · Plenvo`}</title>
      <MobileAppHeader
        title={t("core:components.mobileAppHeader.titles.paymentAddressForm")}
        backTo="/cart"
      />
      {content()}
    </>
  );
};
