/*
 * Draws a company's footer as two bands: pictures, calls to action and social networks above,
 * plain links below. The layout supplies the links, while the company supplies the logo, the name
 * and the colours. Each band computes its text colour from its background, so the two can't drift
 * apart. Addresses go through safeUrl before they reach an anchor, and parts without content are
 * left out, except for the upper band itself.
 */
import { useTranslation } from "react-i18next";
import { safeUrl } from "../../core/links/safeUrl";
import type {
  AppFooterCompanyFragment,
  AppFooterLayoutFragment,
} from "../../core/graphql/RootIndex.generated";
import { ButtonAnchor } from "../../ui/controls/ButtonLink";
import { FallbackImage } from "../../ui/pictures/FallbackImage";
import { Text } from "../../ui/text/Text";
import { getCustomisationColor, readableTextOn } from "../../ui/theme/customisationColor";
import { isSocialNetwork, SocialNetworkTile } from "./SocialNetworkTile";

interface AppFooterProps {
  layout: AppFooterLayoutFragment;
  company: AppFooterCompanyFragment;
  /**
   * The explicit undefined lets AppFooterSwitch hand on its own optional className as it is, even
   * under exactOptionalPropertyTypes.
   */
  className?: string | undefined;
}

/**
 * Gives background and text colour together, as one style object; change the background here and
 * the readable text follows.
 */
const band = (background: string) => ({ background, color: readableTextOn(background) });
/**
 * Spread into every link of the footer: they open in a new tab, which gets neither a handle on
 * this window nor the referrer.
 */
const outside = { target: "_blank", rel: "noopener noreferrer" };

export const AppFooter = ({ layout, company, className }: AppFooterProps) => {
  const { t } = useTranslation("footer");
  const identity = company.featureConfig?.identityCustomisation;
  // A missing configuration counts as switched off, just like an explicit false.
  const isCustomised = identity?.isEnabled ?? false;
  const upper = getCustomisationColor(isCustomised, identity?.colorSecondary);
  // Unlike the upper band, this one doesn't ask getCustomisationColor when customisation is off:
  // it is then a fixed light grey.
  const lower = isCustomised ? getCustomisationColor(true, identity?.colorTertiary) : "#eee";
  // Drops networks that have no tile, and flatMap keeps the narrowed type that SocialNetworkTile
  // asks for, which a plain filter might lose. With one known and one unknown type a single tile
  // remains; with none the whole block with its title disappears.
  const networks = layout.socialNetworks.flatMap(({ id, href, type }) =>
    isSocialNetwork(type) ? { id, href, type } : [],
  );

  return (
    <footer className={className}>
      <div
        className="flex flex-col items-center gap-8 border-t border-neutral-darkest/10 px-6 py-8 lg:flex-row lg:justify-center lg:gap-16"
        style={band(upper)}
      >
        <div className="flex flex-wrap items-center justify-center gap-6">
          {company.logoUrl && (
            <FallbackImage src={company.logoUrl} fit="contain" className="size-20" />
          )}
          {layout.callToActions.map(({ id, href, label }) => (
            <ButtonAnchor key={id} href={safeUrl(href)} {...outside}>
              {label}
            </ButtonAnchor>
          ))}
        </div>
        {networks.length > 0 && (
          <div className="flex flex-col items-center gap-3 text-center lg:items-start lg:text-left">
            <div>
              <Text>
                {t("layouts.default.socialNetworks.title", { name: company.displayName })}
              </Text>
              <Text type="large" bold className="uppercase">
                {t("layouts.default.socialNetworks.subTitle")}
              </Text>
            </div>
            <div className="flex flex-wrap gap-2">
              {networks.map(({ id, href, type }) => (
                <a key={id} href={safeUrl(href)} {...outside} className="rounded-sm">
                  <SocialNetworkTile type={type} />
                </a>
              ))}
            </div>
          </div>
        )}
      </div>
      {layout.urls.length > 0 && (
        <div
          className="flex flex-col items-center gap-x-8 gap-y-1 px-6 py-4 lg:flex-row lg:justify-center"
          style={band(lower)}
        >
          {layout.urls.map(({ id, href, label }) => (
            <a
              key={id}
              href={safeUrl(href)}
              {...outside}
              className="py-1 text-caption hover:underline"
            >
              {label}
            </a>
          ))}
        </div>
      )}
    </footer>
  );
};
