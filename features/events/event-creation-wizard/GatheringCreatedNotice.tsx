/*
 * Content of the message shown after an event was created: a title, and on a second line the
 * opening of registrations if a date is given. With null or undefined the title stands alone.
 */
import { useTranslation } from "react-i18next";
import { Translation } from "../../../ui/text/Translation";

interface GatheringCreatedNoticeProps {
  /** The opening of the first registrations. */
  date: Date | null | undefined;
}

export const GatheringCreatedNotice = ({ date }: GatheringCreatedNoticeProps) => {
  const { t } = useTranslation("gathering");
  return (
    <>
      {t("views.adminCreate.success.title")}
      {date && (
        <>
          <br />
          <Translation i18nKey="gathering:views.adminCreate.success.date" values={{ date }} />
        </>
      )}
    </>
  );
};
