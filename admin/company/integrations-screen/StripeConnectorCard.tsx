/*
 * Shows the Stripe account as a card that is one large button. A press asks the server for an
 * account link and copies it to the clipboard, and a toast tells how that went.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { copyText } from "../../../core/platform/copyText";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { IntegrationCardContent } from "./IntegrationCardContent";
import { integrationCardClass } from "./integrationCardClass";
import { useStripeConnectorCardLinkCreateMutation } from "./IntegrationsScreen.generated";
import stripe from "./logos/stripe.svg";

/** Gives a link for activating the account that receives what employees pay for events. */
export const StripeConnectorCard = ({
  companyId,
  className,
}: {
  companyId: string;
  className?: string;
}) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: "components.StripeConnectorCard" });
  // While the link is being created the button is disabled and faded, so a second press can't ask
  // for another.
  const [createLink, { loading }] = useStripeConnectorCardLinkCreateMutation();

  const copyLink = async () => {
    // Deliberately not awaited: copyText gets the promise and can start during the click itself.
    // Browsers may refuse to write to the clipboard once the click is too long past. The link is
    // undefined if the answer holds none.
    const link = createLink({ variables: { companyId } }).then(
      ({ data }) => data?.companyStripeConnectedAccountLinkCreate?.stripeConnectedAccountLink.url,
    );
    if (await copyText(link)) toast.success(t("success"));
    else toast.error(t("error"));
  };

  return (
    <button
      type="button"
      disabled={loading}
      onClick={() => void copyLink()}
      className={cn(integrationCardClass, loading && "opacity-60", className)}
    >
      <IntegrationCardContent
        logo={stripe}
        logoDescription="stripe logo"
        title="Stripe"
        chip={
          <Tag color="success" variant="plain">
            {t("chip")}
          </Tag>
        }
      >
        {t("label")}
      </IntegrationCardContent>
    </button>
  );
};
