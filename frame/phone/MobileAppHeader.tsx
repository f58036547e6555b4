import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useNavigationHistory } from "../../core/navigation/NavigationHistory";
import { cn } from "../../ui/cn";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { IconButton } from "../../ui/controls/IconButton";
import "./phoneFrame.css";

interface MobileAppHeaderProps {
  /** A fixed place that the back button leads to. */
  backTo?: string;
  /** Back to the page before; a path stands in when this page is the first one. */
  backToPrev?: true | string;
  /** Stands where the back button would. */
  logo?: ReactNode;
  title?: ReactNode;
  subtitle?: ReactNode;
  /** The buttons on the right. */
  links?: ReactNode;
  className?: string;
}

/** The top of a screen on phones. The screen's content must follow it directly, to start below it. */
export const MobileAppHeader = ({
  backTo,
  backToPrev,
  logo,
  title,
  subtitle,
  links,
  className,
}: MobileAppHeaderProps) => {
  const { t } = useTranslation("core");
  const { navigateToPrev } = useNavigationHistory();
  const back = t("components.mobileAppHeader.back");
  const fallback = backToPrev === true ? undefined : backToPrev;

  return (
    <header
      id="MobileAppHeader"
      className={cn("phone-header", !backTo && !backToPrev && "phone-header--logo", className)}
    >
      <div className="flex min-w-11 flex-1 justify-start">
        {backTo ? (
          <ButtonLink
            to={backTo}
            variant="ghost"
            color="neutral"
            iconOnly="ChevronLeftOutline"
            aria-label={back}
          />
        ) : backToPrev ? (
          <IconButton
            icon="ChevronLeftOutline"
            label={back}
            onClick={() => navigateToPrev(fallback)}
          />
        ) : (
          <div className="ml-2 h-11 w-20 py-1">{logo}</div>
        )}
      </div>
      <div className="min-w-0 text-center">
        {title && <h1 className="truncate heading-4 font-semibold">{title}</h1>}
        {subtitle}
      </div>
      <div className="phone-header__links flex min-w-11 flex-1 justify-end">{links}</div>
    </header>
  );
};
