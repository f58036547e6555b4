/*
 * Shows a selection's name as the page's main heading, with its formatted description below. The
 * plain description only decides whether there is a text at all: one of nothing but spaces leaves
 * the viewer out, whatever the HTML holds.
 */
import { Text } from "../../../ui/text/Text";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";
import type { SelectionDetailsPageQuery } from "./CampaignSelectionPage.generated";

type Selection = NonNullable<SelectionDetailsPageQuery["campaignSelection"]>;

interface SelectionDescriptionProps {
  selection: Pick<Selection, "name" | "description" | "descriptionHTML">;
}

export const SelectionDescription = ({ selection }: SelectionDescriptionProps) => (
  <div className="flex max-w-3xl flex-col gap-2">
    <Text type="heading-1" as="h1" bold className="text-balance">
      {selection.name}
    </Text>
    {selection.description?.trim() && (
      <WysiwygViewer
        content={selection.descriptionHTML}
        className="text-caption text-neutral-medium"
      />
    )}
  </div>
);
