import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";

export const mangopayParamErrorCode = "mangopay/param-error";

/** The fields that the payment provider refused, by the names that it gives them. */
export const getMangopayParamErrorFields = (error: unknown): string[] =>
  graphqlErrorsOf(error)
    .filter(({ extensions }) => extensions?.code === mangopayParamErrorCode)
    .flatMap(({ extensions }) => Object.keys(extensions?.errors ?? {}));
