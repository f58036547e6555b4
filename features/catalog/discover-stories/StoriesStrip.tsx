import { useRouter } from "@tanstack/react-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { env } from "../../../core/settings/env";
import { useSelectedCompany } from "../../../shell/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { createStoriesWidget, type StoriesWidget, type Story } from "./storiesWidget";
import { storyAction } from "./storyAction";

const displayOptions = (isSmall: boolean, color: string | null | undefined) => ({
  storyGroupSize: isSmall ? "64x64" : "80x80",
  storyGroupBorderSize: isSmall ? 2 : 4,
  storyGroupMarginHorizontal: 0,
  storyGroupBorderRadius: 16,
  storyGroupIconBorderColorNotSeen: color ? [color] : [],
  storyGroupIconBorderColorSeen: ["rgba(255, 255, 255, 0.6)"],
  storyGroupTextColor: "#414458",
  storyGroupTextFont: "'Inter', ui-sans-serif",
  storyGroupTextSize: 12,
  storyGroupTextWeight: "600",
  storyGroupTextLineHeight: "20px",
});

const idsOf = ({ id, group_id: groupId }: Story) => ({
  story_id: String(id ?? ""),
  group_id: String(groupId ?? ""),
});

interface StoriesStripProps {
  token: string;
  /** Not yet known while absent. */
  language: string | undefined;
}

export const StoriesStrip = ({ token, language }: StoriesStripProps) => {
  const { id: companyId, featureConfig } = useSelectedCompany();
  const { track } = useTracking();
  const { history } = useRouter();
  const place = useRef<HTMLDivElement>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const isSmall = !useMediaWidth("tablet") || env.APP_IS_MOBILE_NATIVE;
  const color = featureConfig?.identityCustomisation?.colorPrimary;

  const follow = useEffectEvent((story: Story, widget: StoriesWidget) => {
    track("u_catalog_discover-page_storyly_action_clicked", {
      ...idsOf(story),
      story_action_url: story.actionUrl ?? "",
      story_name: story.name ?? "",
      story_seen: story.seen ?? false,
      story_title: story.title ?? "",
    });
    const action = storyAction(story.actionUrl, env.APP_APP_URL);
    if (action?.kind === "page") openInNewTab(action.address);
    if (action?.kind !== "screen") return;
    history.replace(action.path);
    widget.close?.();
  });
  const reportView = useEffectEvent((story: Story) =>
    track("u_catalog_discover-page_storyly_viewed", idsOf(story)),
  );

  useEffect(() => {
    if (!language) return undefined;
    let widget: StoriesWidget | undefined;
    let isGone = false;
    void createStoriesWidget().then((created) => {
      if (isGone) return;
      widget = created;
      place.current?.replaceChildren(created);
      created.init({
        token,
        segments: [language, companyId, env.APP_ENV],
        ...displayOptions(isSmall, color),
        events: {
          loaded: () => setIsLoaded(true),
          storyViewed: (story) => reportView(story),
          actionClicked: (story) => follow(story, created),
        },
      });
    });
    return () => {
      isGone = true;
      widget?.remove();
      setIsLoaded(false);
    };
  }, [token, language, companyId, isSmall, color]);

  return (
    <div className="px-4 md:px-8">
      {!isLoaded && (
        <div className="flex gap-3">
          {Array.from({ length: 4 }, (_, i) => (
            <Skeleton key={i} className="size-[70px] rounded-xl md:size-[86px]" />
          ))}
        </div>
      )}
      <div ref={place} className={cn(!isLoaded && "hidden")} />
    </div>
  );
};
