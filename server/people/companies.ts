import type { HomeCustomisationBlockType } from "../../core/graphql/types.generated";
import type { CompanyRecord, FeatureConfig, MenuElement } from "./records";

interface Draft {
  slug: string;
  name: string;
  city: string;
  province: string;
  zip: string;
  street: string;
  colours: [primary: string, secondary: string, tertiary: string];
  parentId?: string;
  menu?: MenuElement[];
  /** The blocks of its home page, in order; else the usual ones. */
  home?: HomeCustomisationBlockType[];
  /** Pays its people from a treasury of its own, not from wallets at the payment provider. */
  hasTreasury?: boolean;
  /** Its id on the former platform, if it came from there. */
  formerId?: string;
  /** Features that are off. */
  without?: (keyof CompanyRecord["features"])[];
}

export const demoCompanyId = "company-lumen";
export const otherCompanyId = "company-comptoir-boreal";
export const youngCompanyId = "company-jeunes-pousses";

const entry = (id: string, label: string, icon: string, href: string): MenuElement => ({
  id,
  label,
  icon,
  href,
  aliases: [],
  elements: [],
});

const drafts: Draft[] = [
  {
    slug: "lumen",
    name: "Atelier Lumen",
    city: "Lyon",
    province: "Auvergne-Rhône-Alpes",
    zip: "69002",
    street: "14 quai des Célestins",
    formerId: "lumen-2019",
    colours: ["#5146D9", "#FFFFFF", "#F1F0FB"],
    home: [
      "SPOTLIGHT",
      "ARTICLE_LIST",
      "BEST_DEALS",
      "CATALOG_CATEGORIES",
      "ARTICLE_CATEGORIES",
      "CONTACT_LIST",
      "QUESTION_BOX",
      "DOCUMENT_LIST",
    ],
  },
  {
    slug: "lumen-logistique",
    name: "Lumen Logistique",
    parentId: demoCompanyId,
    city: "Lille",
    province: "Hauts-de-France",
    zip: "59000",
    street: "8 rue des Entrepôts",
    colours: ["#0F7B6C", "#FFFFFF", "#F4C95D"],
    without: ["games"],
  },
  {
    slug: "lumen-energies",
    name: "Lumen Énergies",
    parentId: demoCompanyId,
    city: "Nantes",
    province: "Pays de la Loire",
    zip: "44000",
    street: "3 allée de la Loire",
    colours: ["#C2410C", "#FFFFFF", "#1D4ED8"],
  },
  {
    slug: "comptoir-boreal",
    name: "Comptoir Boréal",
    city: "Strasbourg",
    province: "Grand Est",
    zip: "67000",
    street: "21 quai des Bateliers",
    hasTreasury: true,
    without: ["mangopayBankingAlias"],
    colours: ["#1F3A5F", "#16263D", "#E0A030"],
    menu: [
      entry("boreal-home", "Accueil", "HOME", "/home"),
      {
        ...entry("boreal-perks", "Mes avantages", "GIFT", "/discover"),
        aliases: ["/catalog", "/explore"],
        elements: [entry("boreal-benefits", "Mes aides", "ADVANTAGE", "/advantages")],
      },
      entry("boreal-feed", "Le fil", "FEED", "/feed"),
    ],
  },
  {
    slug: "jeunes-pousses",
    name: "Les Jeunes Pousses",
    city: "Bordeaux",
    province: "Nouvelle-Aquitaine",
    zip: "33000",
    street: "5 rue du Jardin Public",
    colours: ["#2F7D4F", "#FFFFFF", "#F2B705"],
  },
];

const featureConfig = ({
  slug,
  colours,
  hasTreasury = false,
  menu = [],
  home = [],
}: Draft): FeatureConfig => {
  const id = (name: string) => `${slug}-${name}`;
  const on = (name: string) => ({ id: id(name), isEnabled: true });
  const [colorPrimary, colorSecondary, colorTertiary] = colours;
  const site = `https://www.${slug}.example`;
  return {
    id: id("features"),
    config: { id: id("config"), piggyBankEnabled: true },
    beneficiary: { ...on("beneficiary"), canUpdateChildren: true, canUpdatePartner: true },
    emailConfig: { enableCohortBypassUserActivatedStatusForNewsletter: false },
    footerCustomisation: {
      ...on("footer"),
      layout: {
        id: id("footer-layout"),
        type: "DEFAULT",
        callToActions: [
          { id: id("footer-contact"), href: `${site}/contact`, label: "Contacter le CSE" },
        ],
        urls: [
          { id: id("footer-site"), href: site, label: "Le site du CSE" },
          { id: id("footer-minutes"), href: `${site}/proces-verbaux`, label: "Procès-verbaux" },
        ],
        socialNetworks: [
          {
            id: id("footer-linkedin"),
            href: `https://www.linkedin.com/company/${slug}`,
            type: "LINKEDIN",
          },
          {
            id: id("footer-instagram"),
            href: `https://www.instagram.com/${slug}`,
            type: "INSTAGRAM",
          },
        ],
      },
    },
    franceBillet: { ...on("tickets"), isSSO: true },
    gathering: { ...on("gathering"), isPaidGatheringEnabled: true },
    identityCustomisation: {
      ...on("identity"),
      colorPrimary,
      colorSecondary,
      colorTertiary,
      fontUrl: null,
    },
    homeCustomisation: {
      id: id("home"),
      isEnabled: home.length > 0,
      welcomeMessagePrepend: null,
      welcomeMessageAppend: null,
      hideBestDealBlock: false,
      blocks: home.map((type) => ({
        __typename: "HomeCustomisationBlock",
        id: id(`home-${type}`),
        type,
        label: null,
        hideOnMobile: false,
        hideOnTablet: false,
        hideOnDesktop: false,
      })),
    },
    menuCustomisation: { id: id("menu"), isEnabled: menu.length > 0, elements: menu },
    proofFilesConfig: { isEnabled: true },
    survey: on("survey"),
    treasury: { id: id("treasury"), isEnabled: hasTreasury },
    userIntegration: on("integration"),
  };
};

const company = (draft: Draft, createdAt: string): CompanyRecord => {
  const { slug, name, street, zip, city, province, without = [], parentId = null } = draft;
  const has = (feature: keyof CompanyRecord["features"]) => !without.includes(feature);
  return {
    __typename: "Company",
    id: `company-${slug}`,
    parentId,
    slug,
    name,
    displayName: name,
    email: `cse@${slug}.example`,
    logoId: `logo-${slug}`,
    persona: "CSE",
    address: {
      __typename: "Address",
      id: `address-${slug}`,
      address1: street,
      address2: null,
      zip,
      city,
      province,
      country: "FR",
      formattedAddress: `${street}, ${zip} ${city}, France`,
    },
    createdAt,
    appdragId: draft.formerId ?? null,
    customFields: [
      { key: "service", label: "Service", type: "STRING" },
      { key: "teleworkDays", label: "Jours de télétravail", type: "INTEGER" },
    ],
    features: {
      blockCreateUpdateUser: false,
      blockUpdateCompany: false,
      communication: has("communication"),
      communicationMode: has("communicationMode"),
      games: has("games"),
      mailing: has("mailing"),
      mangopayBankingAlias: has("mangopayBankingAlias"),
      subventions: has("subventions"),
      subventionsDiscount: has("subventionsDiscount"),
      subventionsFund: has("subventionsFund"),
      subventionsReimbursement: has("subventionsReimbursement"),
    },
    featureConfig: featureConfig(draft),
  };
};

/** Three companies of one group, one that has nothing to do with them, and one that has just begun. */
export const companiesSince = (createdAt: string): CompanyRecord[] =>
  drafts.map((draft) => company(draft, createdAt));
