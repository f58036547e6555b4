/*
 * Turns a campaign fragment into a select option: its id becomes the value, its name the label,
 * and brand and cover go along unchanged.
 */
import type { SelectOption } from "../../../ui/forms/inputs/select/options";
import type { CampaignAsyncSelectItemFragment } from "./CampaignsAsyncSelect.generated";

export interface CampaignOption
  extends SelectOption, Pick<CampaignAsyncSelectItemFragment, "brand" | "cover"> {}

export const toCampaignOption = ({
  id,
  name,
  cover,
  brand,
}: CampaignAsyncSelectItemFragment): CampaignOption => ({ value: id, label: name, cover, brand });
