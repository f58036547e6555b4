import { TwistedStar } from "../../../ui/pictures/pictures";

interface WithIcon {
  subventionSchema?: { icon?: { file: { url: string } } | null } | null;
}

/** The picture of an allowance's kind, or one that stands for all. */
export const subventionIconUrl = (subvention: WithIcon | null | undefined): string =>
  subvention?.subventionSchema?.icon?.file.url || TwistedStar;
