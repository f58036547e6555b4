import { isNetworkFailure } from "../../core/errors/graphqlErrors";
import { ConnectionError } from "./ConnectionError";
import { isMissingPart } from "./useMissingPart";

/** Some of the page didn't arrive: ScreenError offers to try again in place. */
export const isNotLoaded = (error: unknown): boolean =>
  error instanceof ConnectionError || isMissingPart(error) || isNetworkFailure(error);
