export const maxNpsCommentLength = 500;

/** How analytics name a score. */
export const CampaignVote = { like: "like", neutral: "neutral", dislike: "dislike" } as const;
export type CampaignVote = (typeof CampaignVote)[keyof typeof CampaignVote];

export const scoreToCampaignVote = (score: number): CampaignVote => {
  if (score === 2) return CampaignVote.like;
  return score === 1 ? CampaignVote.neutral : CampaignVote.dislike;
};

/** From the best to the worst. */
export const scores = [2, 1, 0] as const;
