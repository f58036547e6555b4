/*
 * Shows the communication tiles in two sections. The channels depend on what the selected company
 * has switched on, while the content tiles are a fixed list. Both go through the same section
 * component, which renders one linked list item per tile.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { Text } from "../../../ui/text/Text";
import { channelTiles, contentTiles, type HubTile } from "./hubTiles";
import { RelationHubTile } from "./RelationHubTile";

/**
 * The path serves as the key, so it must be unique within a section.
 */
const Section = ({ title, tiles }: { title: string; tiles: readonly HubTile[] }) => (
  <section className="flex flex-col gap-4">
    <Text type="heading-3" as="h2" bold>
      {title}
    </Text>
    <ul className="grid gap-3 sm:grid-cols-2 md:gap-5 xl:grid-cols-4">
      {tiles.map((tile) => (
        <li key={tile.path}>
          <RelationHubTile tile={tile} />
        </li>
      ))}
    </ul>
  </section>
);

/** The way to everything with which administrators reach their people. */
export const RelationHubPage = () => {
  const { t } = useTranslation("translation");
  const { features, featureConfig } = useSelectedCompany();
  // A missing setting counts as switched off, so surveys or mailing are not offered by accident.
  const channels = channelTiles({
    isSurveyEnabled: featureConfig?.survey?.isEnabled ?? false,
    isMailingEnabled: features?.mailing ?? false,
  });
  return (
    <Page title="Communication" backTo="/admin" className="gap-8 md:gap-10">
      <Section title={t("relation.relationChannels.title")} tiles={channels} />
      <Section title={t("relation.content.title")} tiles={contentTiles} />
    </Page>
  );
};
