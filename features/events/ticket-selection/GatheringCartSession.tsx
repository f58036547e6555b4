/*
 * Draws the head of the cart: the picture if there is one, the event's name, how many tickets are
 * taken, how many of them are the viewer's, and the block of the session itself. All of it comes
 * from the props, without state or queries. The session block is drawn without its button, banner
 * and footer.
 */
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { GatheringUserSessionBlock } from "../session-registration-block/GatheringUserSessionBlock";
import type {
  GatheringCartFragment,
  GatheringCartSessionFragment,
} from "./TicketSelection.generated";

interface GatheringCartSessionProps {
  session: GatheringCartSessionFragment;
  gathering: GatheringCartFragment;
  /**
   * Null and an empty string both leave the picture out, with no gap kept for it.
   */
  img: string | null;
}

/** What the tickets are for. */
export const GatheringCartSession = ({ session, gathering, img }: GatheringCartSessionProps) => {
  // Serves only the plain text for a viewer without tickets. The Translation elements spell out
  // their whole key, namespace included.
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCartSession" });
  // A maximum of null or 0 means that no limit is shown: the text still gets 0 as its max, but the
  // span around that part is hidden. With a maximum of 50 the span is visible and holds 50. A
  // viewer count below 1 takes a text of its own instead of a plural form with 0.
  const { name, currentTicketCount, maxTicketCount, viewerTicketCount } = gathering;
  return (
    <section className="flex flex-col gap-4">
      {img && <img src={img} alt="" className="h-32 w-full rounded-xl object-cover md:h-48" />}
      <div className="flex flex-col gap-1">
        <Text type="heading-3" as="h2" bold className="wrap-anywhere">
          {name}
        </Text>
        <div className="flex flex-wrap items-center gap-x-2">
          <KitIcon name="UsersOutline" className="shrink-0" />
          <Text as="span" bold>
            <Translation
              i18nKey="gathering:components.gatheringCartSession.ticketCount"
              count={currentTicketCount}
              values={{ max: maxTicketCount ?? 0 }}
              components={{
                max: <span hidden={!maxTicketCount} />,
                label: <span className="font-normal md:hidden" />,
              }}
            />
          </Text>
          <Text as="span" className="max-md:hidden">
            {"- "}
            {viewerTicketCount < 1 ? (
              t("noViewerParticipation")
            ) : (
              <Translation
                i18nKey="gathering:components.gatheringCartSession.viewerParticipation"
                count={viewerTicketCount}
              />
            )}
          </Text>
        </div>
      </div>
      <GatheringUserSessionBlock
        session={session}
        gathering={gathering}
        hideButton
        hideBanner
        hideFooter
      />
    </section>
  );
};
