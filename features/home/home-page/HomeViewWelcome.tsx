/*
 * Builds the page's main heading from two lines, settled separately: the company's text if there
 * is one, else a translation.
 */
import { useTranslation } from "react-i18next";
import type {
  HomeViewWelcomeMessageCompanyFragment,
  HomeViewWelcomeMessageConfigFragment,
  HomeViewWelcomeMessageUserFragment,
} from "./HomePage.generated";

interface HomeViewWelcomeProps {
  config: HomeViewWelcomeMessageConfigFragment | null | undefined;
  user: HomeViewWelcomeMessageUserFragment;
  company: HomeViewWelcomeMessageCompanyFragment;
}

/** Greets by first name, in the company's own words where it has some. */
export const HomeViewWelcome = ({ config, user, company }: HomeViewWelcomeProps) => {
  const { t } = useTranslation("home", { keyPrefix: "components.homeViewWelcome" });
  const { firstName } = user;
  // An empty text counts as none, as does a missing config. With "Hello" as the first text and Ann
  // as the name, the line reads "Hello Ann,". The second text is shown as it stands.
  return (
    <h1 className="flex min-w-0 flex-col heading-2 wrap-anywhere lg:heading-1">
      <span>
        {config?.welcomeMessagePrepend
          ? `${config.welcomeMessagePrepend} ${firstName},`
          : t("prepend", { firstName })}
      </span>
      <span className="text-primary-dark">
        {config?.welcomeMessageAppend ||
          t("append", { companyName: company.displayName ?? company.name })}
      </span>
    </h1>
  );
};
