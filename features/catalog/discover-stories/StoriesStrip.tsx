import { useRouter } from "@tanstack/react-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { env } from "../../../core/settings/env";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import {
  createStoriesWidget,
  type PressedStory,
  type SeenStory,
  type StoriesWidget,
} from "./storiesWidget";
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

const idsOf = (storyId?: number | string, groupId?: number | string) => ({
  story_id: String(storyId ?? ""),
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
  const [status, setStatus] = useState<"waiting" | "shown" | "absent">("waiting");
  const isSmall = !useMediaWidth("tablet") || env.APP_IS_MOBILE_NATIVE;
  const color = featureConfig?.identityCustomisation?.colorPrimary;

  const follow = useEffectEvent((story: PressedStory, widget: StoriesWidget) => {
    track("u_catalog_discover-page_storyly_action_clicked", {
      ...idsOf(story.id, story.group_id),
      story_action_url: story.actionUrl ?? "",
      story_name: story.name ?? "",
      story_seen: story.seen ?? false,
      story_title: story.title ?? "",
    });
    const action = storyAction(story.actionUrl, env.APP_APP_URL);
    if (action?.kind === "page") openInNewTab(action.address);
    if (action?.kind !== "screen") return;
    // First: closing writes the address that it finds.
    widget.close();
    history.replace(action.path);
  });
  const reportView = useEffectEvent(({ story_id: id, group }: SeenStory) =>
    track("u_catalog_discover-page_storyly_viewed", idsOf(id, group?.group_id)),
  );

  useEffect(() => {
    if (!language) return undefined;
    let widget: StoriesWidget | undefined;
    let isGone = false;
    const start = async () => {
      const created = await createStoriesWidget();
      if (isGone) return;
      widget = created;
      created.on("loaded", () => setStatus("shown"));
      created.on("loadFailed", () => setStatus("absent"));
      created.on("noStoryGroup", () => setStatus("absent"));
      created.on("storyViewed", (story) => reportView(story));
      created.on("actionClicked", (story) => follow(story, created));
      place.current?.replaceChildren(created);
      created.init({
        token,
        segments: [language, companyId, env.APP_ENV],
        props: displayOptions(isSmall, color),
      });
    };
    // Without its stories the page is whole.
    start().catch(() => !isGone && setStatus("absent"));
    return () => {
      isGone = true;
      // An open story stands outside its element and would cover the next page.
      widget?.close();
      widget?.remove();
      setStatus("waiting");
    };
  }, [token, language, companyId, isSmall, color]);

  return (
    <div className={cn("relative", status === "absent" && "hidden")}>
      {status === "waiting" && (
        <div className="flex gap-3">
          {Array.from({ length: 4 }, (_, i) => (
            <Skeleton key={i} className="size-[70px] rounded-xl md:size-[86px]" />
          ))}
        </div>
      )}
      {/* It keeps its width while it waits: the widget measures it. */}
      <div ref={place} className={cn(status !== "shown" && "invisible absolute inset-x-0 top-0")} />
    </div>
  );
};
