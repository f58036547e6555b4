import * as z from "zod/mini";
import type {
  CompanyUpdateInput,
  HomeCustomisationUpdateMessageInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { checkOwnPicture } from "../files/checkOwnFiles";
import type { Resolvers } from "../resolvers";
import { toAddress } from "./addresses";
import type { CompanyRecord } from "./records";

interface Change<Input> {
  companyId: string;
  input: Input;
}

/** Some companies leave the care of their settings to the platform. */
const openCompany = ({ db }: Context, id: string): CompanyRecord => {
  const company = db.companies.get(id);
  if (!company) throw new ApiError("company/not-found");
  if (company.features.blockUpdateCompany) throw new ApiError("company/update-blocked");
  return company;
};

const limited = (field: string, text: string | null | undefined, length: number): string | null => {
  const trimmed = text?.trim() || null;
  if (trimmed && trimmed.length > length) throw validationError({ [field]: "maxLength" });
  return trimmed;
};

const email = z.email();
const readEmail = (text: string | null): string => {
  const trimmed = text?.trim() ?? "";
  if (!email.safeParse(trimmed).success) throw validationError({ email: "isEmail" });
  return trimmed;
};

const readColor = (color: string | null): string | null => {
  if (color !== null && !/^#([\da-f]{3}|[\da-f]{6})$/i.test(color))
    throw validationError({ color: "isHexColor" });
  return color;
};

/** Visitors see a logo before they sign in: no other picture may become one. */
const readLogo = (context: Context, id: string | null): string | null => {
  checkOwnPicture(context, id);
  const { db } = context;
  if (id !== null && db.files.get(db.pictures.get(id)?.fileId)?.type !== "COMPANY_LOGO")
    throw validationError({ logoId: "isFile" });
  return id;
};

/** The province of the address before goes with its postcode. */
const readAddress = (
  { id, address: before }: CompanyRecord,
  input: NonNullable<CompanyUpdateInput["address"]>,
): CompanyRecord["address"] => {
  const address = toAddress(before?.id ?? `address-${id}`, input);
  return { ...address, province: address.zip === before?.zip ? before.province : null };
};

/** Checks all changes, then keeps them. */
const companyUpdate = (
  _source: unknown,
  { companyId, input }: Change<CompanyUpdateInput>,
  context: Context,
) => {
  const company = openCompany(context, companyId);
  const { displayName, email: address, color, logoId, importMapping } = input;
  const changes: Partial<CompanyRecord> = {
    ...(displayName !== undefined && { displayName: limited("displayName", displayName, 20) }),
    ...(address !== undefined && { email: readEmail(address) }),
    ...(input.address && { address: readAddress(company, input.address) }),
    ...(logoId !== undefined && { logoId: readLogo(context, logoId) }),
    ...(importMapping !== undefined && { importMapping }),
  };
  const { identityCustomisation } = company.featureConfig;
  if (color !== undefined) identityCustomisation.colorPrimary = readColor(color);
  return { company: context.db.companies.update(companyId, changes) };
};

const homeCustomisationUpdateMessage = (
  _source: unknown,
  { companyId, input }: Change<HomeCustomisationUpdateMessageInput>,
  context: Context,
) => {
  const { homeCustomisation } = openCompany(context, companyId).featureConfig;
  Object.assign(homeCustomisation, {
    welcomeMessagePrepend: limited("welcomeMessagePrepend", input.welcomeMessagePrepend, 16),
    welcomeMessageAppend: limited("welcomeMessageAppend", input.welcomeMessageAppend, 32),
  });
  return { homeCustomisation };
};

export const companyResolvers: Resolvers = {
  Mutation: { companyUpdate, homeCustomisationUpdateMessage },
  Company: { importMapping: ({ importMapping }: CompanyRecord) => importMapping ?? null },
};
