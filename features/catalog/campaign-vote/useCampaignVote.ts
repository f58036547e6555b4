/*
 * Gives a component the viewer's vote on one campaign, with the means to cast, change, withdraw
 * and comment it. Both choose and saveComment run through tell, which turns a thrown error into a
 * shown message and false. The vote is read from the campaign passed in, not kept here, so
 * creating and deleting write the new vote into Apollo's cache.
 */
import type { ApolloCache } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useTracking } from "../../../core/analytics/useTracking";
import { showApiError } from "../../../core/errors/showApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useAttempt } from "../../../core/notices/useAttempt";
import {
  CampaignNpsFragmentDoc,
  useCreateScoreMutation,
  useDeleteScoreMutation,
  useUpdateScoreMutation,
  type CampaignNpsFragment,
} from "./CampaignVote.generated";
import { scoreToCampaignVote } from "./campaignVotes";

type Vote = CampaignNpsFragment["netPromoterScore"];

/** The viewer's vote on a campaign. What fails is shown, and leaves the vote as it was. */
export const useCampaignVote = (campaign: CampaignNpsFragment) => {
  const client = useApolloClient();
  const { track } = useTracking();
  const attempt = useAttempt();
  const [create, creation] = useCreateScoreMutation();
  const [update, change] = useUpdateScoreMutation();
  const [remove, removal] = useDeleteScoreMutation();
  const vote = campaign.netPromoterScore;

  // A campaign whose fragment isn't in the cache stays out of it: the updater then gets null and
  // gives it back, and nothing is written.
  const store = (cache: ApolloCache, netPromoterScore: Vote) =>
    cache.updateFragment(
      { id: cache.identify(campaign), fragment: CampaignNpsFragmentDoc },
      (stored: CampaignNpsFragment | null) => stored && { ...stored, netPromoterScore },
    );
  const trackVote = (name: string, properties = {}) =>
    track(`u_catalog_campaign-${name}`, { campaign_name: campaign.name, ...properties });

  /** False: it failed. */
  const tell = (action: () => Promise<unknown>): Promise<boolean> =>
    attempt(async () => {
      try {
        await action();
        return true;
      } catch (error) {
        showApiError(error);
        return false;
      }
    });

  const choose = async (score: number) => {
    const isDone = await tell(async () => {
      // The score already held takes the vote back: with 2 stored, choosing 2 deletes the vote,
      // and choosing 0 changes that same vote to 0.
      if (vote?.score === score) {
        await remove({
          variables: { id: vote.id },
          update: (cache) => void store(cache, null),
        });
        return trackVote("vote_delete");
      }
      if (vote) await update({ variables: { id: vote.id, input: { score } } });
      else
        await create({
          variables: { campaignId: campaign.id, input: { score } },
          update: (cache, { data }) =>
            void store(cache, data?.netPromoterScoreCreate?.netPromoterScore ?? null),
        });
      // Reached only once the mutation has succeeded, so a failed vote isn't tracked. A score of 2
      // is sent as "like".
      return trackVote("vote_submit", { emoji_type: scoreToCampaignVote(score) });
    });
    // The vote may have been taken back on another device.
    if (!isDone) refetchShown(client, ["CampaignDetails"]);
    return isDone;
  };

  const saveComment = (comment: string | null) =>
    tell(async () => {
      if (!vote) return;
      await update({ variables: { id: vote.id, input: { comment } } });
      // Here vote is still the one from before the save, so vote.comment is the former comment: a
      // first comment is tracked, an edited one isn't.
      if (comment === null) trackVote("comment_delete");
      else if (!vote.comment) trackVote("comment_submit");
    });

  return {
    vote,
    busy: creation.loading || change.loading || removal.loading,
    choose,
    saveComment,
  };
};
