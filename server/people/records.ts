import type {
  CompanyCustomFieldType,
  HomeCustomisationBlockType,
} from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

export interface AddressRecord {
  __typename: "Address";
  id: string;
  address1: string;
  address2: string | null;
  zip: string;
  city: string;
  province: string | null;
  country: string;
  formattedAddress: string;
}

export interface UserRecord extends Entity {
  __typename: "User";
  companyId: string | null;
  membershipId: string | null;
  email: string;
  contactEmail: string | null;
  firstName: string;
  lastName: string;
  phone: string | null;
  birthdate: string | null;
  nationality: string | null;
  avatarId: string | null;
  role: "SUPERADMIN" | "USER";
  status: "ACTIVATED" | "ARCHIVED" | "BANNED" | "CREATED" | "INVITED";
  createdAt: string;
  updatedAt: string;
  firstLoginAt: string | null;
  termsAcceptedAt: string | null;
  isSSOEnabled: boolean;
  isTwoFactorEnabled: boolean;
  /** None until the partner card is connected here. */
  sorewardsUser: null;
  /** Signs in from a network address not seen before, which a mailed code must confirm. */
  isAtNewAddress?: boolean;
  preferences: {
    id: string;
    properties: {
      /** Null until the person has chosen one. */
      language: string | null;
      newsletters: { global: boolean | null; company: boolean | null; partner: boolean | null };
      pushNotifications: { global: boolean | null };
    };
  };
  billingAddress: AddressRecord | null;
  /** Null for the billing address. */
  shippingAddress: AddressRecord | null;
  /** Orders that stayed on the former platform. */
  appdragOrdersCount: number;
  passwordHash?: string;
}

export interface MembershipRecord extends Entity {
  __typename: "CompanyMembership";
  userId: string;
  /** Null for the platform's own staff. */
  companyId: string | null;
  role: "ADMIN" | "MEMBER";
  roleIds: string[];
  contract: string | null;
  jobTitle: string | null;
  worksite: string | null;
  joinedAt: string | null;
  leftAt: string | null;
  customFields: Record<string, unknown>;
  deactivatedAt: string | null;
}

export interface RoleRecord extends Entity {
  __typename: "CompanyRole";
  name: string;
  permissions: string[];
}

interface Switch {
  id: string;
  isEnabled: boolean;
}

export interface MenuElement {
  id: string;
  label: string;
  icon: string | null;
  href: string | null;
  aliases: string[];
  elements: MenuElement[];
}

interface FooterLink {
  id: string;
  href: string;
  label: string;
}

/** The home page as a company wants it; without blocks of its own it has the usual ones. */
interface HomeCustomisation extends Switch {
  welcomeMessagePrepend: string | null;
  welcomeMessageAppend: string | null;
  hideBestDealBlock: boolean;
  blocks: {
    __typename: "HomeCustomisationBlock";
    id: string;
    type: HomeCustomisationBlockType;
    label: string | null;
    hideOnMobile: boolean;
    hideOnTablet: boolean;
    hideOnDesktop: boolean;
  }[];
}

export interface FeatureConfig {
  id: string;
  config: { id: string; piggyBankEnabled: boolean };
  beneficiary: Switch & { canUpdateChildren: boolean; canUpdatePartner: boolean };
  emailConfig: { enableCohortBypassUserActivatedStatusForNewsletter: boolean };
  footerCustomisation: Switch & {
    layout: {
      id: string;
      type: "DEFAULT";
      callToActions: FooterLink[];
      urls: FooterLink[];
      socialNetworks: { id: string; href: string; type: string }[];
    } | null;
  };
  franceBillet: Switch & { isSSO: boolean };
  gathering: Switch & { isPaidGatheringEnabled: boolean };
  identityCustomisation: Switch & {
    colorPrimary: string | null;
    colorSecondary: string | null;
    colorTertiary: string | null;
    fontUrl: string | null;
  };
  homeCustomisation: HomeCustomisation;
  menuCustomisation: Switch & { elements: MenuElement[] };
  proofFilesConfig: { isEnabled: boolean };
  survey: Switch;
  treasury: Switch;
  userIntegration: Switch;
}

type CompanyFeature =
  | "blockCreateUpdateUser"
  | "blockUpdateCompany"
  | "communication"
  | "communicationMode"
  | "games"
  | "mailing"
  | "mangopayBankingAlias"
  | "subventions"
  | "subventionsDiscount"
  | "subventionsFund"
  | "subventionsReimbursement";

/** A page with a game that a company offers its members. */
export interface GameRecord extends Entity {
  __typename: "Game";
  companyId: string;
  name: string;
}

export interface CompanyRecord extends Entity {
  __typename: "Company";
  /** The company above this one in its group. */
  parentId: string | null;
  slug: string;
  name: string;
  displayName: string | null;
  email: string;
  logoId: string | null;
  persona: string | null;
  address: AddressRecord | null;
  createdAt: string;
  appdragId: string | null;
  /** What it keeps of its members besides what every company does. */
  customFields: { key: string; label: string; type: CompanyCustomFieldType }[];
  /** The columns of its last import of people, by field. */
  importMapping?: Record<string, unknown> | null;
  features: Record<CompanyFeature, boolean>;
  featureConfig: FeatureConfig;
}
