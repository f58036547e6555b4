/*
 * Offers a link to the cart of a session when registrationObstacle finds nothing, and otherwise a
 * disabled button whose tooltip gives the reason.
 */
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { Button } from "../../../ui/controls/Button";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { registrationObstacle } from "./sessionState";

interface RegisterButtonProps {
  gatheringId: string;
  /**
   * Taken from the parameters of registrationObstacle, so the props follow whatever that check
   * needs.
   */
  session: Parameters<typeof registrationObstacle>[0];
  event: Parameters<typeof registrationObstacle>[1];
  joinedSessionIds: ReadonlySet<string>;
}

/** Leads to the tickets of a session, or says why it can't. */
export const RegisterButton = ({
  gatheringId,
  session,
  event,
  joinedSessionIds,
}: RegisterButtonProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserSessionBlock" });
  // The result doubles as the last part of the tooltip's translation key: a new obstacle needs a
  // text under tooltip.
  const obstacle = registrationObstacle(session, event, joinedSessionIds, useNow());
  if (!obstacle)
    return (
      <ButtonLink
        to="/gathering/$gatheringId/cart/$sessionId"
        params={{ gatheringId, sessionId: session.id }}
        fluid
      >
        {t("buttons.register")}
      </ButtonLink>
    );
  // The texts mark emphasis with bold tags, which HTML doesn't know. Replacing "bold>" catches the
  // opening and the closing tag alike, as both end that way.
  return (
    <Tooltip
      placement="top"
      labelDangerouslySetInnerHTML={t(`tooltip.${obstacle}`).replaceAll("bold>", "strong>")}
      className="w-full"
    >
      <Button disabled fluid>
        {t("buttons.register")}
      </Button>
    </Tooltip>
  );
};
