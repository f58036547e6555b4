import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { HubTile } from "./hubTiles";

/** One tool, with what it is for. */
export const RelationHubTile = ({ tile }: { tile: HubTile }) => {
  const { t } = useTranslation("translation");
  return (
    <div className="relative flex h-full items-center gap-4 rounded-xl border border-neutral-lighter bg-white p-3 transition-shadow hover:shadow-md sm:flex-col sm:items-stretch sm:p-4">
      <span className="relative grid shrink-0 place-items-center rounded-lg bg-neutral-lightest p-4 sm:py-8">
        <img src={tile.img} alt="hubItem" className="size-10 object-contain sm:size-16" />
        {tile.showNewBadge && (
          <Tag
            color="primary"
            variant="plain"
            className="absolute -top-2 -right-2 w-max max-w-none uppercase"
          >
            {t("common.new")}
          </Tag>
        )}
      </span>
      <span className="flex min-w-0 flex-col gap-1">
        <Text type="heading-4" as="h2" bold>
          <Link
            to={tile.path}
            className="outline-none after:absolute after:inset-0 after:rounded-xl focus-visible:shadow-none focus-visible:after:outline-2 focus-visible:after:-outline-offset-2 focus-visible:after:outline-neutral-darkest"
          >
            {t(`${tile.texts}.title`)}
          </Link>
        </Text>
        <Text as="span" className="text-neutral-dark">
          {t(`${tile.texts}.description`)}
        </Text>
      </span>
    </div>
  );
};
