import i18next from "i18next";
import { toast } from "../notices/toasts";
import { PersonGoneError } from "../session/person";
import { graphqlErrorsOf, type ApiGraphQLError } from "./graphqlErrors";
import { isKnownApiErrorCode } from "./knownApiErrorCodes";

type FieldReport = string | Record<string, string>;
type OnField = (report: FieldReport) => void;

const isNonEmptyObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && Object.keys(value).length > 0;

/** Many calls may fail for one reason, such as a lost connection: the same words stand there once. */
const showText = (key: string) => toast.error(i18next.t(key), { id: key });

const showGeneralError = (missingKey?: string) => {
  if (missingKey) console.warn("Api error translation missing for:", missingKey);
  showText("errors:default");
};

const showValidationError = (fields: unknown, onField?: OnField) => {
  if (!isNonEmptyObject(fields)) return showGeneralError();
  for (const [field, rules] of Object.entries(fields))
    for (const rule of Object.keys(rules ?? {})) {
      const key = `errors:api.validation.${rule}`;
      if (!i18next.exists(key)) return showGeneralError(key);
      onField?.({ [field]: rule });
    }
  // Nobody marks the fields, so the person must hear of it here.
  if (!onField) showGeneralError();
};

const showGraphqlError = ({ extensions = {} }: ApiGraphQLError, onField?: OnField) => {
  const { code, fields, exception } = extensions;
  if (code === "validation-error") return showValidationError(fields, onField);
  if (code === "payment-limit/ceiling-reached") return showText(`errors:api.${code}`);
  if (!isKnownApiErrorCode(code))
    return exception?.code === "amount_too_small"
      ? showText("errors:api.amount_too_small")
      : showGeneralError();
  const key = `errors:api.${code}`;
  if (!i18next.exists(key)) return showGeneralError(key);
  onField?.(code);
  showText(key);
};

/** Tells the person about a failed call in their language, and a form which field broke which rule. */
export const showApiError = (error: unknown, onField?: OnField) => {
  if (error instanceof PersonGoneError) return;
  const errors = graphqlErrorsOf(error);
  if (!errors.length) return showGeneralError();
  for (const graphqlError of errors) showGraphqlError(graphqlError, onField);
};
