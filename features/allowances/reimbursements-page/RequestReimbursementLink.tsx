import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Tooltip } from "../../../ui/controls/Tooltip";

interface RequestReimbursementLinkProps {
  /** The page whose drawer the request is made in. */
  to: "/advantages" | "/advantages/reimbursements";
  /** Nothing pays expenses back, or that isn't known yet. */
  disabled: boolean;
  /** Why it is disabled. Its <bold> parts are bold. */
  explanation: string | undefined;
  className?: string;
}

export const RequestReimbursementLink = ({
  to,
  disabled,
  explanation,
  className,
}: RequestReimbursementLinkProps) => {
  const { t } = useTranslation();
  return (
    <Tooltip
      placement="top"
      labelDangerouslySetInnerHTML={explanation?.replaceAll("bold>", "strong>")}
      disabled={!explanation}
      className={className}
    >
      <ButtonLink
        to={to}
        search={{ drawerName: "reimbursementFunnel" }}
        resetScroll={false}
        disabled={disabled}
        iconLeft="RefundOutline"
        className="max-md:w-full"
      >
        {t("ReimbursementsPageHeader.ctaRefund")}
      </ButtonLink>
    </Tooltip>
  );
};
