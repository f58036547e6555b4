import { CustomSubventionIconImage, SubventionIconImage } from "../../../ui/pictures/pictures";
import type { DropdownMenuSubventionsFragment } from "./CatalogueFilters.generated";

export const subventionFilterIcon = ({
  subventionSchema,
  isCustom,
}: DropdownMenuSubventionsFragment): string =>
  subventionSchema?.icon?.file?.url ?? (isCustom ? CustomSubventionIconImage : SubventionIconImage);
