/*
 * Serves what a signed-in person does with campaigns: keeps favourites, claims coupon codes and
 * scores campaigns. A mutation finds the viewer and the campaign, offer or score, throws an
 * ApiError when that is not there for them, and then writes to the collections in the context.
 * Input and refusals are checked before the first write, so a failed call changes nothing. Time
 * comes from the context's now, not from the system clock.
 */
import { randomBytes, randomUUID } from "node:crypto";
import type { Context } from "../../context";
import { ApiError, UnauthorizedError, validationError } from "../../errors";
import { listOf, type ListArgs } from "../../query/list";
import type { Resolvers } from "../../resolvers";
import type { CouponClaimableOffer } from "../records";
import { shownCampaign, shownCampaigns, shownOffer } from "../visibility";

const viewerId = ({ viewer }: Context): string => {
  if (!viewer) throw new UnauthorizedError();
  return viewer.id;
};

/**
 * Takes the campaign through the visibility check, so one hidden from the viewer gives the same
 * error as one that does not exist.
 */
const openCampaign = (context: Context, campaignId: string) => {
  const campaign = shownCampaign(context, campaignId);
  if (!campaign) throw new ApiError("campaign/not-found", "Unknown campaign");
  return campaign;
};

/**
 * In milliseconds, to match the times from getTime and Date.parse.
 */
const minute = 60 * 1000;

/** Why a person cannot have a code now, as the end of an error code. */
const refusal = (
  { db, now }: Context,
  offer: CouponClaimableOffer,
  userId: string,
): string | undefined => {
  const claimed = db.claimedCoupons.where(
    (coupon) => coupon.offerId === offer.id && coupon.userId === userId,
  );
  const moment = now().getTime();
  // Strictly earlier, so a code can still be claimed at the very moment of expiry. An expired
  // offer gives the same reason as an empty one.
  const hasExpired = offer.expiresAt !== null && Date.parse(offer.expiresAt) < moment;
  if (hasExpired || (offer.inventoryQuantity ?? 0) <= 0) return "out-of-stock";
  if (offer.claimCountMax && claimed.length >= offer.claimCountMax) return "no-claim-left";
  // One claim still inside its interval is enough to refuse. Claimed at 10:00 with an interval of
  // 30, the next is refused at 10:20, as 10:30 is later, and allowed at 10:30 sharp. A null
  // interval counts as 0, so past claims never block.
  const isCurrent = claimed.some(
    ({ claimedAt }) => Date.parse(claimedAt) + (offer.claimInterval ?? 0) * minute > moment,
  );
  return isCurrent ? "claimed-interval-too-short" : undefined;
};

interface ScoreInput {
  score?: number | null;
  comment?: string | null;
}

const checkScore = ({ score, comment }: ScoreInput) => {
  if (score != null && ![0, 1, 2].includes(score)) throw validationError({ score: "isIn" });
  // An emoji is one character, as in the form.
  const length = comment == null ? 1 : Array.from(comment.trim()).length;
  // A missing or null comment stands as length 1 and passes. Blanks alone trim to 0 and fail; 500
  // characters pass and 501 fail.
  if (length < 1 || length > 500) throw validationError({ comment: "length" });
};

const ownScore = (context: Context, id: string) => {
  const score = context.db.netPromoterScores.get(id);
  // Somebody else's score gives the same error as an unknown id, so the answer does not tell that
  // it exists.
  if (!score || score.userId !== viewerId(context))
    throw new ApiError("net-promoter-score/not-found", "Unknown score");
  return score;
};

export const actionResolvers: Resolvers = {
  Query: {
    favoritePagination: (_source, args: ListArgs, context) => {
      // Holds the campaign objects themselves, so has compares by identity. A favourite whose
      // campaign is not shown is left out of the list but stays stored.
      const shown = new Set(shownCampaigns(context));
      const userId = viewerId(context);
      return listOf(
        context.db.favorites.where(
          (favorite) => favorite.userId === userId && shown.has(favorite.campaign),
        ),
        args,
      );
    },
  },

  Mutation: {
    /** Null tells that the campaign is no favourite any more. */
    favoriteCampaignToggle: (_source, { campaignId }: { campaignId: string }, context) => {
      const userId = viewerId(context);
      const campaign = openCampaign(context, campaignId);
      const { favorites } = context.db;
      const known = favorites.find(
        (favorite) => favorite.userId === userId && favorite.campaign === campaign,
      );
      if (known) {
        favorites.remove(known.id);
        return null;
      }
      const createdAt = context.now().toISOString();
      return {
        favorite: favorites.insert({
          __typename: "Favorite",
          id: randomUUID(),
          userId,
          campaign,
          createdAt,
        }),
      };
    },

    couponClaimableClaim: (_source, { offerId }: { offerId: string }, context) => {
      const userId = viewerId(context);
      const offer = shownOffer(context, offerId);
      // Also catches an offer that was not found, since undefined differs from the name, and
      // narrows the type to the claimable offer that refusal needs.
      if (offer?.__typename !== "OfferCouponClaimable")
        throw new ApiError("offer/not-found", "Unknown offer");
      const reason = refusal(context, offer, userId);
      if (reason) throw new ApiError(`coupon-claimable/${reason}`, "No code can be given now");
      // Has to follow refusal, which has turned down null and anything below 1, so the result
      // never falls under 0: the last code takes 1 to 0 and the next claim is out of stock.
      // Nothing is awaited between check and change, so two claims cannot mix.
      offer.inventoryQuantity = (offer.inventoryQuantity ?? 0) - 1;
      // Five random bytes written in hex make a code of ten characters.
      const claimedCoupon = context.db.claimedCoupons.insert({
        __typename: "ClaimedCoupon",
        id: randomUUID(),
        userId,
        offerId,
        value: randomBytes(5).toString("hex").toUpperCase(),
        claimedAt: context.now().toISOString(),
      });
      return { claimedCoupon };
    },

    netPromoterScoreCreate: (
      _source,
      { campaignId, input }: { campaignId: string; input: { score: number } },
      context,
    ) => {
      checkScore(input);
      const userId = viewerId(context);
      const campaign = openCampaign(context, campaignId);
      const { netPromoterScores: scores } = context.db;
      // A person has one score for a campaign, however often it is sent.
      const known = scores.find(
        (score) => score.userId === userId && score.campaignId === campaign.id,
      );
      // Passes the score alone; a comment is written through netPromoterScoreUpdate.
      if (known) return { netPromoterScore: scores.update(known.id, { score: input.score }) };
      const score = { id: randomUUID(), userId, campaignId, score: input.score, comment: null };
      return { netPromoterScore: scores.insert({ __typename: "NetPromoterScore", ...score }) };
    },

    netPromoterScoreUpdate: (
      _source,
      { id, input }: { id: string; input: ScoreInput },
      context,
    ) => {
      checkScore(input);
      const score = ownScore(context, id);
      // Null and a missing score both leave the old one.
      if (input.score != null) score.score = input.score;
      // A missing comment keeps the old one, null clears it, and text is stored trimmed, the form
      // in which checkScore measured it.
      if (input.comment !== undefined) score.comment = input.comment?.trim() ?? null;
      return { netPromoterScore: score };
    },

    // ownScore runs first and throws for a score that is not the viewer's, so remove is not
    // reached.
    netPromoterScoreDelete: (_source, { id }: { id: string }, context) =>
      context.db.netPromoterScores.remove(ownScore(context, id).id),
  },
};
