/*
 * Shows the state that sessionChip finds for a session at the current time as a coloured tag, or
 * nothing when there is none to tell.
 */
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { Tag, type TagColor } from "../../../ui/controls/Tag";
import { sessionChip } from "./sessionState";

/**
 * Keyed by the results of sessionChip, so a new state there fails the type check until it gets a
 * look here. The state also serves as translation key and needs a text of its own.
 */
const looks: Record<NonNullable<ReturnType<typeof sessionChip>>, [TagColor, "ghost" | "plain"]> = {
  cancelled: ["danger", "ghost"],
  full: ["neutral", "plain"],
  closedRegistrations: ["neutral", "plain"],
  completed: ["neutral", "ghost"],
};

export const GatheringUserSessionStatusChip = ({
  session,
}: {
  session: Parameters<typeof sessionChip>[0];
}) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUserSessionBlock.chip",
  });
  const state = sessionChip(session, useNow());
  if (!state) return null;
  const [color, variant] = looks[state];
  return (
    <Tag color={color} variant={variant} className="shrink-0">
      {t(state)}
    </Tag>
  );
};
