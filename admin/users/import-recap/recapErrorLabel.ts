/*
 * Picks the translated text for a refusal code; a code that isn't in the list gets the text of
 * UNKNOWN.
 */
import type { TFunction } from "i18next";

const codes =
  `CANNOT_SELF_DEACTIVATE DUPLICATE_UID EMAIL_ALREADY_USED INVALID_ADDRESS INVALID_COUNTRY
  INVALID_DATE INVALID_EMAIL INVALID_INTEGER INVALID_NATIONALITY INVALID_PHONE MISSING_EMAIL_FIELD
  MISSING_FIRSTNAME_FIELD MISSING_LASTNAME_FIELD MISSING_MANDATORY_FIELD MISSING_UID_FIELD
  USER_ALREADY_DEACTIVATED USER_ALREADY_EXISTS UNKNOWN USER_NOT_FOUND NOT_PART_OF_COMPANY`.split(
    /\s+/,
  );

/**
 * DUPLICATE_UID becomes duplicateUid: everything is lowered first, then each underscore goes and
 * the letter after it is raised.
 */
const toKey = (code: string) =>
  code.toLowerCase().replaceAll(/_(.)/g, (_, letter: string) => letter.toUpperCase());

/** Why rows were refused, in the words for one or for several. */
export const recapErrorLabel = (t: TFunction, code: string, count: number): string =>
  t(
    `usersImport:views.UsersImportRecapView.errors.${toKey(codes.includes(code) ? code : "UNKNOWN")}`,
    {
      count,
    },
  );
