import type { Context } from "../context";
import type { CampaignRecord, OfferRecord } from "./records";

// Nobody has been granted an allowance yet: the backend has no table of them. These three are all
// that the catalogue asks about allowances, and where their own domain answers it.

/** The viewer's discounts on a campaign, with what has been used of them. */
export const usagesOf = (_context: Context, _campaign: CampaignRecord): object[] => [];

/** The viewer's funds that can pay on a campaign. */
export const fundsOf = (_context: Context, _campaign: CampaignRecord): object[] => [];

/** The allowances with which the viewer can buy an offer. */
export const allowancesFor = (_context: Context, _offer: OfferRecord): object[] => [];
