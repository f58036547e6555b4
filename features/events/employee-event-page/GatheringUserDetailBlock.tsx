/*
 * Shows the description of the event in a box that starts at a fixed height and can be expanded,
 * followed by the attached files. Expanding it is reported to analytics with the event's id, name,
 * highlight and ticket count. Without files the whole lower part is left out, heading included, so
 * no empty list remains.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { safeUrl } from "../../../core/links/safeUrl";
import { cn } from "../../../ui/cn";
import { SeeMoreCollapsible } from "../../../ui/collapsibles/SeeMoreCollapsible";
import { Text } from "../../../ui/text/Text";
import { FileLink } from "../../../ui/uploads/FileLink";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";
import type { GatheringUserDetailBlockFragment } from "./EmployeeEventPage.generated";

interface GatheringUserDetailBlockProps {
  gathering: GatheringUserDetailBlockFragment;
  /**
   * Merged after the block's own classes, so the caller can adjust its place on the page.
   */
  className?: string;
}

/** What the event is about, with its files. */
export const GatheringUserDetailBlock = ({
  gathering,
  className,
}: GatheringUserDetailBlockProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserDetailBlock" });
  // Reports from a handler, so nothing is sent from here until someone expands the text.
  const { track } = useTracking();
  const { id, name, descriptionHTML, attachments, isHighlighted, currentTicketCount } = gathering;

  // The event's id is both the childKey of the collapsible and the event_id in the report. The
  // arrow turns by the button's aria-expanded attribute, so it needs no state here. Each file
  // address passes through safeUrl before it becomes a link.
  return (
    <section className={cn("flex flex-col gap-3", className)}>
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <div>
        <SeeMoreCollapsible
          childKey={id}
          height="144px"
          labelClosed={t("buttons.viewMore")}
          labelExpanded={t("buttons.viewLess")}
          onExpand={() =>
            track("u_gathering_details-page-display-more-button_click", {
              event_id: id,
              event_name: name,
              event_option_highlighted: isHighlighted,
              event_participations_number: currentTicketCount,
            })
          }
          buttonProps={{
            variant: "stroke",
            color: "neutral",
            size: "small",
            iconRight: "ChevronDownOutline",
            className: "max-md:w-full aria-expanded:[&_svg]:rotate-180",
          }}
        >
          <WysiwygViewer
            content={descriptionHTML}
            // Its headings stand below the page's own.
            className="[&_h1]:text-[1.25rem] [&_h2]:text-[1.0625rem]"
          />
        </SeeMoreCollapsible>
      </div>
      {attachments.length > 0 && (
        <div className="flex flex-col gap-2">
          <Text semibold>{t("attachments", { count: attachments.length })}</Text>
          <ul className="grid gap-2 lg:grid-cols-2">
            {attachments.map((file) => (
              <li key={file.id} className="min-w-0">
                <FileLink
                  href={safeUrl(file.url)}
                  name={file.originalName}
                  mimeType={file.mimetype}
                  size={file.size}
                />
              </li>
            ))}
          </ul>
        </div>
      )}
    </section>
  );
};
