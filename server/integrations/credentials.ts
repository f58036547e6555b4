/*
 * Turns the credentials somebody typed into the record that is stored. Each provider's function
 * checks the shape with its schema, then tries the secrets with knock, then builds a record
 * without them. Either check throws, so a caller gets a complete record or none.
 */
import { randomUUID } from "node:crypto";
import * as z from "zod/mini";
import type {
  UserIntegrationLuccaCredentialsAddInput,
  UserIntegrationSalesforceQmxCredentialsAddInput,
} from "../../core/graphql/types.generated";
import { ApiError, validationError } from "../errors";
import type { CredentialsRecord } from "./records";

/**
 * Trimming comes before the length checks, so a value made of spaces counts as empty and fails.
 */
const filled = z.string().check(z.trim(), z.minLength(1), z.maxLength(255));
/**
 * The domain needs exactly three parts between dots: demo.software.net passes, software.net
 * doesn't.
 */
const lucca = z.object({
  domain: z.string().check(z.regex(/^[\w-]+\.[\w-]+\.[\w-]+$/), z.maxLength(255)),
  apiKey: z.string().check(z.regex(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i)),
});
const salesforce = z.object({
  rootUrl: z.url({ protocol: /^https?$/ }).check(z.maxLength(255)),
  clientId: filled,
  clientSecret: filled,
  login: filled,
  password: filled,
});

const read = <Values>(schema: z.ZodMiniType<Values>, input: unknown): Values => {
  const result = schema.safeParse(input);
  if (result.success) return result.data;
  // Gives each bad field one "isValid" entry, keyed by the first step of its path. Two issues on
  // one field become a single entry.
  throw validationError(
    Object.fromEntries(result.error.issues.map(({ path }) => [String(path[0]), "isValid"])),
  );
};

/** Stands in for the HR software, which knows every secret but those made of zeros. */
const knock = (secret: string) => {
  if (/^[0-]+$/.test(secret))
    throw new ApiError("user-integration/connector-bad-credentials", "The provider refuses them");
};

/**
 * An added connector gets a new id here. An update passes the id its credentials already have.
 */
export const luccaCredentials = (
  input: UserIntegrationLuccaCredentialsAddInput,
  id: string = randomUUID(),
): CredentialsRecord => {
  const { domain, apiKey } = read(lucca, input);
  knock(apiKey);
  return { __typename: "UserIntegrationLuccaCredentials", id, domain };
};

export const salesforceCredentials = (
  input: UserIntegrationSalesforceQmxCredentialsAddInput,
  id: string = randomUUID(),
): CredentialsRecord => {
  const { rootUrl, clientId, clientSecret, login, password } = read(salesforce, input);
  knock(clientSecret);
  knock(password);
  return { __typename: "UserIntegrationSalesforceQmxCredentials", id, rootUrl, clientId, login };
};
