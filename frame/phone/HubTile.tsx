/*
 * Draws a picture over a label as one pressable tile: a router link when a target is given,
 * otherwise a button. Both take the same content and classes, so they look alike.
 */
import { Link, type LinkProps } from "@tanstack/react-router";

interface HubTileProps {
  label: string | null;
  picture: string;
  /** Without it the tile is a button. */
  to?: NonNullable<LinkProps["to"]> | undefined;
  /**
   * Runs on links too, along with the navigation; on a button it is all that a press does.
   */
  onPress?: (() => void) | undefined;
}

const look =
  "flex min-h-28 flex-col items-start justify-between gap-3 rounded-xl border border-neutral-lighter bg-white p-3 text-left font-semibold transition active:scale-[0.98] active:bg-neutral-lightest";

/** One of the large entries of the phone's menu page. */
export const HubTile = ({ label, picture, to, onPress }: HubTileProps) => {
  const content = (
    <>
      <span className="rounded-lg bg-neutral-lightest p-2">
        <img src={picture} alt="" width={40} height={40} className="size-10 object-contain" />
      </span>
      <span className="max-w-full wrap-anywhere">{label}</span>
    </>
  );
  return to ? (
    <Link to={to} params={{}} search={{}} onClick={onPress} className={look}>
      {content}
    </Link>
  ) : (
    <button type="button" onClick={onPress} className={look}>
      {content}
    </button>
  );
};
