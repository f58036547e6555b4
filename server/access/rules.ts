/**
 * - everyone: visitors too
 * - member: anyone signed in
 * - own: the person concerned alone
 * - self: the person concerned, or an administrator of that person's company
 * - admin: an administrator of the company concerned
 */
export type Rule = "everyone" | "member" | "self" | "admin" | "own";

export interface TypeRules {
  default: Rule;
  fields: Partial<Record<string, Rule>>;
}

const rule = (as: Rule, names: string): Partial<Record<string, Rule>> =>
  Object.fromEntries(
    names
      .trim()
      .split(/\s+/)
      .map((name) => [name, as]),
  );

/**
 * Who may ask a question, run a mutation or read a person. A domain adds the rules of its own types;
 * types without any follow the field they came by.
 */
export const generalRules: Record<string, TypeRules> = {
  Query: {
    default: "member",
    fields: {
      ...rule(
        "everyone",
        `viewer viewerIntercomHash viewerIsImpersonated userAlgoliaSecuredKeyAPi campaignIndexesName
        companyPublic`,
      ),
      ...rule(
        "admin",
        `usersPagination previewGranteeCount newsletter newsletterPagination import
        subventionSchema subventionSchemaPagination`,
      ),
    },
  },

  // What is not named here is an administrator's work.
  Mutation: {
    default: "admin",
    fields: {
      ...rule("everyone", "authenticationLogout"),
      ...rule(
        "member",
        `authenticationPasswordUpdate twoFactorCreate twoFactorDelete userUpdate userPreferencesUpdate
        userTermsAccept pushTokenUpsert notificationsRead fileCreate pictureCreate
        beneficiaryCreate beneficiaryUpdate beneficiaryDelete
        proofFileCreate proofFileUpdate proofFileSubmit proofFileDelete
        couponClaimableClaim favoriteCampaignToggle
        netPromoterScoreCreate netPromoterScoreUpdate netPromoterScoreDelete
        cartItemCreate cartItemUpdate cartItemDelete cartSubventionsEnable cartSubventionsDisable
        cartSubventionEnable cartSubventionDisable cartCheckout orderItemComment
        productArticleToggleArchive
        subventionReimbursementRequestCreate subventionReimbursementRequestCancel
        mangopayBankAccountCreate mangopayBankAccountUpdate mangopayKycDocumentCreateForUser
        treasuryUserIbanCreate sorewardsUserCreate sorewardsUserGenerateLoginUrl
        gatheringSessionRegistrationCreate gatheringSessionRegistrationCheckout
        gatheringSessionRegistrationCancel gatheringSessionTicketDelete
        likeTarget unlikeTarget publicationsRead questionCreate`,
      ),
    },
  },

  Company: {
    default: "member",
    fields: rule(
      "admin",
      `admin appdragId beneficiaryPagination brandViewsPagination categoryExpensesPagination
      categoryOfferCliksPagination criteriaDefinitions criteriaPossibleValues hasStripeAccount
      importMapping importsAdmins importsPagination mangopayUser membershipsPagination
      proofFilesPagination subventionInvoicePagination subventionPagination thresholdBudgetForSubventions
      thresholdForDiscounts thresholdForFunds totalCampaignsVisits userSegment userSegmentPreview
      userSegments`,
    ),
  },

  // Colleagues see who wrote a post or organises an event, and no more.
  User: {
    default: "self",
    fields: {
      ...rule("member", "id createdAt firstName lastName avatar avatarURL company"),
      ...rule(
        "own",
        "activeCart orderPagination notificationsPagination unreadNotificationsCount ibans sorewardsUser",
      ),
    },
  },
  CompanyMembership: { default: "self", fields: rule("member", "id user jobTitle") },
};

const names = (list: string) => new Set(list.trim().split(/\s+/));

const openRootFields = names(`
  viewer viewerIntercomHash viewerIsImpersonated userAlgoliaSecuredKeyAPi campaignIndexesName companyPublic
  order orderItem orderItemPagination productArticle
  authenticationLogout authenticationPasswordUpdate orderItemComment productArticleToggleArchive
  userUpdate userPreferencesUpdate twoFactorCreate twoFactorDelete pictureCreate`);

/**
 * What stays open to a person whose access to the company is suspended: orders made before, own data,
 * and what the application reads at its start. Of types that are not named, all that leads there.
 */
export const openToSuspended: Partial<Record<string, ReadonlySet<string>>> = {
  Query: openRootFields,
  Mutation: openRootFields,
  Company: names(`
    id slug name displayName logo logoUrl persona address createdAt viewerIsAdmin viewerIsSuspended
    features featureConfig activeSurvey gamesPagination`),
  User: names(`
    id email contactEmail firstName lastName phone birthdate nationality avatar avatarURL role status
    createdAt updatedAt firstLoginAt termsAcceptedAt isSSOEnabled isTwoFactorEnabled preferences
    billingAddress shippingAddress isShippingSameAsBillingAddress company companyMembership
    orderPagination appdragOrdersCount hasMandatoryContactGatheringRegistrations
    unreadNotificationsCount`),
};
