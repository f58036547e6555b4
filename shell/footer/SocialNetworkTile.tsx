/*
 * Draws the square tile of a social network from one table of names, logos and backgrounds. The
 * table's keys also make the type and the check isSocialNetwork, so a new network needs only a new
 * entry.
 */
import { cn } from "../../ui/cn";
import {
  FacebookIcon,
  InstagramIcon,
  LinkedinIcon,
  TwitterIcon,
  YoutubeIcon,
} from "../../ui/icons/socialGlyphs";

/** The networks' own colours, whatever the company's. */
const socialNetworkStyles = {
  FACEBOOK: { name: "Facebook", Logo: FacebookIcon, background: "#3A579B" },
  INSTAGRAM: {
    name: "Instagram",
    Logo: InstagramIcon,
    background: "linear-gradient(180deg, #C61BBA 0%, #F9AF0E 100%)",
  },
  TWITTER: { name: "X (Twitter)", Logo: TwitterIcon, background: "#FFFFFF" },
  YOUTUBE: { name: "YouTube", Logo: YoutubeIcon, background: "#D01D15" },
  LINKEDIN: { name: "LinkedIn", Logo: LinkedinIcon, background: "#007AB9" },
};

type SocialNetwork = keyof typeof socialNetworkStyles;

/**
 * Asks for own keys only: "toString" is refused, though every object inherits it.
 */
export const isSocialNetwork = (type: string): type is SocialNetwork =>
  Object.hasOwn(socialNetworkStyles, type);

interface SocialNetworkTileProps {
  type: SocialNetwork;
  className?: string;
}

export const SocialNetworkTile = ({ type, className }: SocialNetworkTileProps) => {
  // There is no fallback, so types from outside have to pass isSocialNetwork first.
  const { name, Logo, background } = socialNetworkStyles[type];
  return (
    <span
      className={cn("grid size-8 place-items-center rounded-sm", className)}
      style={{ background }}
    >
      <Logo />
      <span className="sr-only">{name}</span>
    </span>
  );
};
