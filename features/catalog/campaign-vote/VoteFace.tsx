/*
 * Draws the face of one vote as an inline SVG: the circle and the eyes stay the same, while the
 * vote picks the mouth's path and how it is painted.
 */
import type { CampaignVote } from "./campaignVotes";

/**
 * The like mouth is closed by its Z and gets filled; the other two are open lines that show by
 * their stroke alone.
 */
const mouths: Record<CampaignVote, string> = {
  like: "M9.5 18.5h13a6.5 6.5 0 0 1-13 0Z",
  neutral: "M11 21h10",
  dislike: "M11 22.5c2.4-3.2 7.6-3.2 10 0",
};

/** Drawn here: fonts have the faces in colour, in black or not at all. */
export const VoteFace = ({ vote }: { vote: CampaignVote }) => (
  <svg viewBox="0 0 32 32" aria-hidden className="size-8">
    <circle cx="16" cy="16" r="15" className="fill-yellow stroke-white" strokeWidth="2" />
    <g className="fill-neutral-darkest">
      <ellipse cx="11" cy="12.5" rx="1.7" ry="2.2" />
      <ellipse cx="21" cy="12.5" rx="1.7" ry="2.2" />
    </g>
    <path
      d={mouths[vote]}
      className={
        vote === "like" ? "fill-neutral-darkest" : "fill-transparent stroke-neutral-darkest"
      }
      strokeWidth="2"
      strokeLinecap="round"
    />
  </svg>
);
