/*
 * Renders the queue page from the waiting room's last answer, which the gate spreads into its
 * props. The title and explanations stand there in any case, while the waiting time, position,
 * dates and user id each appear only if the answer holds them.
 */
import { useTranslation } from "react-i18next";
import { NimoMaintenanceImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";
import { FullPage } from "../../frame/errors/FullPage";
import type { WaitingRoomStatus } from "./waitingRoomStatus";

export const WaitingPage = ({ metrics, lastSeenAt, joinedAt, userId }: WaitingRoomStatus) => {
  // With this prefix t("title") reads waitingRoom.title from the common namespace.
  const { t } = useTranslation("common", { keyPrefix: "waitingRoom" });
  // Tested by truthiness below, so 0 leaves the line out just as null or undefined does. It is
  // passed to the text twice: count picks the plural form, and minutes fills the placeholder.
  const minutes = metrics?.waitTime;
  // Tested by its type below and not by truthiness, so position 0 is still shown, while null and
  // undefined are not.
  const position = metrics?.position;
  return (
    <FullPage className="gap-10 md:flex-row md:gap-16 md:text-left">
      <title>{`${t("title")} · Plenvo`}</title>
      <div className="flex flex-col items-center gap-2 md:w-80 md:items-start">
        <img src={NimoMaintenanceImage} alt="Nimo" className="mb-4 size-40 md:size-44" />
        <Text type="heading-1" as="h1">
          {t("title")}
        </Text>
        <Text type="heading-3" as="h1" className="text-neutral-dark">
          {t("subtitle")}
        </Text>
      </div>
      <div className="flex max-w-md flex-col gap-4">
        {minutes ? (
          <Text type="heading-4" as="p" className="flex items-center gap-3 max-md:justify-center">
            <span aria-hidden className="animate-spin [animation-duration:4s]">
              ⏳
            </span>
            {t("waitingTime", { count: minutes, minutes })}
          </Text>
        ) : null}
        <Text className="text-neutral-dark">{t("description")}</Text>
        <Text bold className="text-balance">
          {t("reload")}
        </Text>
        <div className="rounded-xl bg-white p-5 shadow-sm">
          {lastSeenAt && <Text bold>{t("metrics.updatedAt", { updatedAt: lastSeenAt })}</Text>}
          {typeof position === "number" && <Text>{t("metrics.position", { position })}</Text>}
          {joinedAt && <Text>{t("metrics.joinedAt", { joinedAt })}</Text>}
          {userId && (
            <Text type="note" className="mt-2 wrap-anywhere text-neutral-medium">
              {t("metrics.userId", { userId })}
            </Text>
          )}
        </div>
      </div>
    </FullPage>
  );
};
