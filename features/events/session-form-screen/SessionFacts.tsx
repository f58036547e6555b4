/*
 * Lists three facts of a session, its dates, its address and its registration dates, with a muted
 * text in place of one that isn't filled in. A pair of dates counts once both ends are there, and
 * then picks a same-day or a several-days translation. The session may be partial, so this can
 * render beside a half-written form.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { isSameDay } from "../../../core/dates/dates";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Translation } from "../../../ui/text/Translation";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";

const Fact = ({
  icon,
  isMissing = false,
  children,
}: {
  icon: KitIconName;
  /**
   * Mutes the text and drops the wrapping classes, which serve long written values such as an
   * address.
   */
  isMissing?: boolean;
  children: ReactNode;
}) => (
  <li className="flex items-start gap-2">
    <KitIcon name={icon} size={16} className="mt-0.5 shrink-0 text-neutral-medium" />
    <span className={isMissing ? "text-neutral-medium" : "min-w-0 wrap-anywhere"}>{children}</span>
  </li>
);

/**
 * Both paths lie in the gathering namespace: t already has it, while Translation needs
 * "gathering:" in front.
 */
const card = "components.gatheringSessionsFormCard";
const missing = "forms.gatheringSession.fields.price.form.session";
const bold = { 1: <strong /> };

/** When and where a session is, as far as it has been written. */
export const SessionFacts = ({
  session: { sessionStart, sessionEnd, registrationStart, registrationEnd, address },
}: {
  session: Partial<GatheringSessionFormValues>;
}) => {
  const { t } = useTranslation("gathering");
  // Gives the end of a translation key: 09:00 to 17:00 on one day leads to sessionDateSameDay, an
  // end on the next day to sessionDateMultipleDays. The texts must exist under both endings, for
  // session and registration alike.
  const days = (start: Date, end: Date) => (isSameDay(start, end) ? "SameDay" : "MultipleDays");
  // One date without the other counts as missing. The check also narrows both to Date for the call
  // to days below.
  const hasDates = sessionStart && sessionEnd;
  const hasRegistrationDates = registrationStart && registrationEnd;
  // An empty address string falls through to the missing text, just like an absent one.
  return (
    <ul className="flex flex-col gap-1.5 text-caption">
      <Fact icon="CalendarV2Outline" isMissing={!hasDates}>
        {hasDates
          ? t(`${card}.sessionDate${days(sessionStart, sessionEnd)}`, {
              start: sessionStart,
              end: sessionEnd,
            })
          : t(`${missing}.noSessionDates`)}
      </Fact>
      <Fact icon="GeolocOutline" isMissing={!address}>
        {address || t(`${missing}.noAddress`)}
      </Fact>
      <Fact icon="MailOutline" isMissing={!hasRegistrationDates}>
        {hasRegistrationDates ? (
          <Translation
            i18nKey={`gathering:${card}.registrationDate${days(registrationStart, registrationEnd)}`}
            values={{ start: registrationStart, end: registrationEnd }}
            components={bold}
          />
        ) : (
          <Translation i18nKey={`gathering:${missing}.noRegistrationDates`} components={bold} />
        )}
      </Fact>
    </ul>
  );
};
