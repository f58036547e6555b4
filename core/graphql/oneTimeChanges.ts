/*
 * Lists the changes that onceLink remembers when their answer is lost, each with those whose
 * success makes it forget them. Having an entry is what counts, even with an empty list: such a
 * change keeps its key until it is answered or a request is made from another path. A change
 * without an entry gets a new key each time. After a lost cartItemCreate and a done
 * cartItemDelete, the same cartItemCreate goes with a new key; after a lost articleAdd and a done
 * one with other content, the first still goes with its old key.
 */
import type { ChangeName } from "./schemaNames.generated";

/**
 * Names are compared with the first field of the mutation that was done, never with its variables:
 * one companyMembershipUpdate that succeeds ends each lost invitationSend of the page, whomever it
 * was for. One that is refused ends nothing. The lists work in one direction only:
 * customFieldCreate and customFieldDelete each name the other, while articleAdd names
 * articleDelete, whose own list is empty. A change may name itself, as
 * authenticationPasswordUpdate does, so that a newer value ends the try of an older one.
 */
type EndedBy = readonly ChangeName[];

/**
 * The changes that make, send or settle something: done twice, they would do harm or be refused. When
 * the answer to one was lost, the same once more is another try of it, unless one of those beside it
 * was done in between: then it is wanted anew. All others say how things are to be, and do so each time.
 */
export const oneTimeChanges: Partial<Record<ChangeName, EndedBy>> = {
  authenticationPasswordUpdate: ["authenticationPasswordUpdate"],
  fileCreate: [],
  pictureCreate: [],

  companyMembershipCreate: [],
  invitationCreate: [],
  invitationCreateBulk: [],
  invitationCreateCompany: [],
  invitationSend: ["companyMembershipUpdate"],
  invitationSendBulk: ["companyMembershipUpdate"],
  invitationSendCompany: ["companyMembershipUpdate"],
  updateEmails: [],
  importValidation: [],

  beneficiaryCreate: ["beneficiaryDelete"],
  beneficiaryDelete: [],
  beneficiaryAccept: [],
  beneficiaryReject: [],
  beneficiaryRejectFollowUp: ["beneficiaryAccept", "beneficiaryReject"],
  proofFileCreate: ["proofFileDelete"],
  proofFileSubmit: ["proofFileUpdate"],
  proofFileDelete: [],
  proofFileApprove: [],
  proofFileReject: [],

  customFieldCreate: ["customFieldDelete"],
  customFieldDelete: ["customFieldCreate"],
  pointOfContactCreate: ["pointOfContactDelete"],
  pointOfContactDelete: [],
  appdragExportTransactions: [],
  userIntegrationConnectorLuccaAdd: ["userIntegrationConnectorDelete"],
  userIntegrationConnectorSalesforceQmxAdd: ["userIntegrationConnectorDelete"],
  userIntegrationConnectorDelete: [],
  userIntegrationSynchronisationCreate: [],

  couponClaimableClaim: [],
  netPromoterScoreCreate: ["netPromoterScoreDelete"],
  netPromoterScoreDelete: [],
  cartItemCreate: ["cartItemUpdate", "cartItemDelete", "cartCheckout"],
  cartItemDelete: [],
  cartCheckout: ["cartItemCreate", "cartItemUpdate", "cartItemDelete"],

  subventionCreate: ["subventionDelete"],
  subventionDuplicate: ["subventionDelete"],
  subventionValidate: [],
  subventionDelete: [],
  subventionReimbursementRequestCreate: ["subventionReimbursementRequestCancel"],
  subventionReimbursementRequestCancel: [],
  subventionReimbursementRequestApprove: [],
  subventionReimbursementRequestReject: [],
  mangopayBankAccountCreate: ["mangopayBankAccountUpdate"],
  mangopayKycDocumentCreateForUser: [],
  mangopayBankwireDirectPayInCreate: [],
  treasuryUserIbanCreate: [],
  sorewardsUserCreate: [],

  userSegmentCreate: [],

  gatheringCreate: ["gatheringDelete", "gatheringSoftDelete"],
  gatheringPublish: [],
  gatheringCancel: [],
  gatheringDelete: [],
  gatheringSoftDelete: [],
  gatheringAccessCreate: [],
  gatheringSessionsCreate: ["gatheringSessionCancel", "gatheringSessionDelete"],
  gatheringSessionPricesCreate: ["gatheringSessionTicketDelete"],
  gatheringSessionCancel: [],
  gatheringSessionDelete: [],
  gatheringSessionTicketDelete: [],
  gatheringSessionRegistrationCreate: [
    "gatheringRegistrationCancel",
    "gatheringSessionRegistrationCancel",
  ],
  gatheringSessionRegistrationCheckout: [
    "gatheringRegistrationCancel",
    "gatheringSessionRegistrationCancel",
  ],
  gatheringRegistrationCancel: ["gatheringSessionRegistrationCreate"],
  gatheringSessionRegistrationCancel: ["gatheringSessionRegistrationCreate"],

  articleAdd: ["articleDelete"],
  articleDelete: [],
  publicationAdd: ["publicationDelete"],
  publicationCreate: ["publicationDelete"],
  publicationPublish: [],
  publicationDelete: [],
  companyFolderCreate: ["companyFolderDelete"],
  companyFolderDelete: [],
  companyDocumentCreate: ["companyDocumentDelete"],
  companyDocumentDelete: [],
  newsletterAdd: ["newsletterDelete"],
  newsletterSend: [],
  newsletterSendTest: ["newsletterEdit"],
  newsletterDuplicate: ["newsletterDelete"],
  newsletterDelete: [],
  questionCreate: [],
  questionCategoryCreate: ["questionCategoryDelete"],
  questionCategoryDelete: [],
};
