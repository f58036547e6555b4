import { Link } from "@tanstack/react-router";
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { HubTile } from "./hubTiles";

/** One tool, with what it is for. */
export const RelationHubTile = ({ tile }: { tile: HubTile }) => {
  const { t } = useTranslation("translation");
  const id = useId();
  return (
    <Link
      to={tile.path}
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}description`}
      className="flex h-full items-center gap-4 rounded-xl border border-neutral-lighter bg-white p-3 transition-shadow hover:shadow-md sm:flex-col sm:items-stretch sm:p-4"
    >
      <span className="relative grid shrink-0 place-items-center rounded-lg bg-neutral-lightest p-4 sm:py-8">
        <img src={tile.img} alt="hubItem" className="size-10 object-contain sm:size-16" />
        {tile.showNewBadge && (
          <Tag color="primary" variant="plain" className="absolute -top-2 -right-2 uppercase">
            {t("common.new")}
          </Tag>
        )}
      </span>
      <span className="flex min-w-0 flex-col gap-1">
        <Text id={`${id}title`} type="heading-4" as="h2" bold>
          {t(`${tile.texts}.title`)}
        </Text>
        <Text id={`${id}description`} as="span" className="text-neutral-dark">
          {t(`${tile.texts}.description`)}
        </Text>
      </span>
    </Link>
  );
};
