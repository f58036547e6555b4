import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { restRequest } from "../../../core/rest/rest";
import { Button } from "../../../ui/controls/Button";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import { participationsHeaderId } from "./participationsHeaderId";
import type { GatheringAdminParticipationsHeaderGatheringFragment } from "./ParticipationsTables.generated";

interface ParticipationsHeaderProps {
  gathering: GatheringAdminParticipationsHeaderGatheringFragment;
}

/** What the list of people is, its export by mail, and the way to invite more by hand. */
export const GatheringAdminParticipationsHeader = ({
  gathering: { id: gatheringId, name, access },
}: ParticipationsHeaderProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminParticipationsHeader",
  });
  const { track } = useTracking();
  const attempt = useAttempt();
  const [isExporting, setIsExporting] = useState(false);

  const exportUsers = async () => {
    setIsExporting(true);
    try {
      await restRequest(`/gathering/${gatheringId}/export/invited-users`, {
        method: "POST",
        json: {},
      });
      track("a_gathering_users-list_export", { event_id: gatheringId, event_name: name });
      toast.success(t("export.success"));
    } catch {
      toast.error(t("export.error"));
    }
    setIsExporting(false);
  };

  return (
    <header
      id={participationsHeaderId}
      className="flex scroll-mt-20 flex-wrap items-center justify-between gap-3"
    >
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <div className="flex flex-wrap gap-3 max-md:w-full">
        <Button
          variant="stroke"
          color="neutral"
          iconLeft="DownloadOutline"
          loading={isExporting}
          className="max-md:flex-1"
          onClick={() => void attempt(exportUsers)}
        >
          {t("export.button")}
        </Button>
        {access?.mode === "MANUAL_SELECTION" && (
          <ButtonLink
            to="/admin/gathering/update/$gatheringId/access"
            params={{ gatheringId }}
            variant="stroke"
            iconLeft="PlusOutline"
            className="max-md:flex-1"
          >
            {t("addGuest")}
          </ButtonLink>
        )}
      </div>
    </header>
  );
};
