export const maxNpsCommentLength = 500;

/** How analytics name a score. */
export const CampaignVote = { like: "like", neutral: "neutral", dislike: "dislike" } as const;
export type CampaignVote = (typeof CampaignVote)[keyof typeof CampaignVote];

export const scoreToCampaignVote = (score: number): CampaignVote => {
  if (score === 2) return CampaignVote.like;
  return score === 1 ? CampaignVote.neutral : CampaignVote.dislike;
};

export const faces = [
  { score: 2, face: "\u{1F600}" },
  { score: 1, face: "\u{1F610}" },
  { score: 0, face: "\u{1F641}" },
] as const;
