/*
 * Lays out the logo, title, optional chip and description of an integration, for cards that are
 * themselves a link or a button. The wrappers are spans, which may stand inside a button.
 */
import type { ReactNode } from "react";
import { Text } from "../../../ui/text/Text";

interface IntegrationCardContentProps {
  /**
   * Undefined for a provider without a known logo; the image then has no source and only its
   * description is left.
   */
  logo: string | undefined;
  logoDescription: string;
  title: string;
  chip?: ReactNode;
  children: ReactNode;
}

/** What an integration is, on its card. */
export const IntegrationCardContent = ({
  logo,
  logoDescription,
  title,
  chip,
  children,
}: IntegrationCardContentProps) => (
  <span className="flex min-w-0 flex-1 items-start gap-4">
    <img src={logo} alt={logoDescription} className="size-12 shrink-0" />
    <span className="flex min-w-0 flex-col gap-1">
      <span className="flex flex-wrap items-center gap-x-3 gap-y-1">
        <Text type="heading-4" as="h3" bold>
          {title}
        </Text>
        {chip}
      </span>
      <Text as="span" className="text-neutral-dark">
        {children}
      </Text>
    </span>
  </span>
);
