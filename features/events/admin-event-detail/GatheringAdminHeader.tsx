/*
 * Frames an event's page with its name as the title, its cover, its status and featured chips, and
 * the actions for preview and settings. It keeps no state: everything shown comes from the one
 * gathering it is given, which it also hands on whole to the featured chip and the settings
 * button.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { FeaturedChip } from "../admin-event-card/FeaturedChip";
import { GatheringStatusChip } from "../admin-event-card/GatheringStatusChip";
import { GatheringAdminSettingsButton } from "../event-settings-menu/GatheringAdminSettingsButton";
import type { GatheringAdminHeaderFragment } from "./AdminEventDetail.generated";

interface GatheringAdminHeaderProps {
  gathering: GatheringAdminHeaderFragment;
  /**
   * Becomes the body of the page, below the title and the actions.
   */
  children: ReactNode;
}

/** The frame of an event's page: what it is called, how it stands and what can be done with it. */
export const GatheringAdminHeader = ({ gathering, children }: GatheringAdminHeaderProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringAdminHeader" });
  // Only these fields are read here; what FeaturedChip and GatheringAdminSettingsButton need must
  // be in the fragment too.
  const { id: gatheringId, name, coverURL, status } = gathering;
  // The preview opens in a new tab, so the administrator's page stays open behind it.
  return (
    <Page
      title={name}
      backTo="/admin/gathering/dashboard"
      picture={<FallbackImage src={coverURL} className="h-16 w-24 rounded-lg bg-neutral-lighter" />}
      marks={
        <>
          <GatheringStatusChip status={status} />
          <FeaturedChip gathering={gathering} size="large" />
        </>
      }
      actions={
        <>
          <ButtonLink
            to="/admin/gathering/preview/$gatheringId"
            params={{ gatheringId }}
            target="_blank"
            variant="stroke"
            color="neutral"
            iconRight="EyeOnOutline"
          >
            {t("preview")}
          </ButtonLink>
          <GatheringAdminSettingsButton gathering={gathering} />
        </>
      }
    >
      {children}
    </Page>
  );
};
