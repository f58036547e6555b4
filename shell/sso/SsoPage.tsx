/*
 * Offers a button for each identity provider of a company. A click has prepareProviderVisit build
 * the address and store the secret for the way back, then hands that address to loadPage. With no
 * providers, the ordinary login form stands where the link back to it would be.
 */
import { useTranslation } from "react-i18next";
import { loadPage } from "../../core/links/loadPage";
import { safeUrl } from "../../core/links/safeUrl";
import { toast } from "../../core/notices/toasts";
import { Button } from "../../ui/controls/Button";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { PageSubTitle } from "../../ui/text/PageSubTitle";
import { PageTitle } from "../../ui/text/PageTitle";
import { LoginForm } from "../sign-in/LoginForm";
import type { PublicSSOProvider } from "./fetchSsoProviders";
import { prepareProviderVisit } from "./visitProvider";

interface SsoPageProps {
  slug: string;
  providers: PublicSSOProvider[];
}

export const SsoPage = ({ slug, providers }: SsoPageProps) => {
  const { t } = useTranslation("auth");
  // Adds the page's prefix to the key; the company is left out for texts that name none.
  const text = (key: string, company?: string) => t(`auth.ssoPage.${key}`, { company });

  const visit = async ({ url }: PublicSSOProvider) => {
    // The click handler drops this promise, so a failure must be caught here or the person would
    // see nothing. The buttons stay for another try, which stores a new verifier over the last
    // one.
    try {
      loadPage(await prepareProviderVisit(safeUrl(url) ?? ""));
    } catch {
      toast.error(t("auth.errors.default"));
    }
  };

  // The subtitle names the first provider, or the slug when the list is empty.
  return (
    <div>
      <title>{`${text("title")} · Plenvo`}</title>
      <PageTitle title={text("title")} />
      <PageSubTitle subTitle={text("subTitle", providers[0]?.name ?? slug)} />
      <div className="mt-8 flex flex-col gap-3">
        {providers.map((provider) => (
          <Button key={provider.id} variant="stroke" fluid onClick={() => void visit(provider)}>
            {text("submit", provider.name)}
          </Button>
        ))}
        {providers.length ? (
          <ButtonLink
            to="/auth/login"
            variant="ghost"
            color="neutral"
            fluid
            iconLeft="ArrowLeftOutline"
          >
            {text("backToLogin")}
          </ButtonLink>
        ) : (
          <LoginForm />
        )}
      </div>
    </div>
  );
};
