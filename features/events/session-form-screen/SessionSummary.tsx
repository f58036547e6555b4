import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { SessionFacts } from "./SessionFacts";

/** The session that a ticket belongs to, while the ticket is being written. */
export const SessionSummary = ({ session }: { session: Partial<GatheringSessionFormValues> }) => {
  const { t } = useTranslation("gathering");
  const { name, sessionStart, maxTicketCount } = session;
  const standIn = sessionStart
    ? t("forms.gatheringSession.fields.name.defaultValue", { sessionStart })
    : t("forms.gatheringSession.fields.price.form.session.unnamedSession");
  return (
    <section className="flex flex-col gap-3 rounded-xl bg-neutral-lightest p-4">
      <div className="flex flex-wrap items-center gap-x-3 gap-y-2">
        <Tag color="primary">{t("forms.gatheringSession.fields.price.form.session.current")}</Tag>
        <Text
          semibold
          className={name?.trim() ? "min-w-0 wrap-anywhere" : "min-w-0 text-neutral-medium"}
        >
          {name?.trim() || standIn}
        </Text>
        {typeof maxTicketCount === "number" && (
          <Tag iconLeft="TicketOutline">
            {t("components.gatheringSessionsFormCard.maxTicketCount", { value: maxTicketCount })}
          </Tag>
        )}
      </div>
      <SessionFacts session={session} />
    </section>
  );
};
