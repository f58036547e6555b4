import i18next from "i18next";
import { graphqlErrorsOf } from "./graphqlErrors";

/** Why a call failed, in the person's language where its code is known. */
export const errorText = (error: unknown): string => {
  const [first] = graphqlErrorsOf(error);
  if (!first) return i18next.t("common:queryError.message");
  const key = `errors:api.${first.extensions?.code}`;
  return i18next.exists(key) ? i18next.t(key) : first.message;
};
