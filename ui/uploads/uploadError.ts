import i18next from "i18next";
import { graphqlErrorsOf } from "../../core/errors/graphqlErrors";
import { RestError } from "../../core/rest/rest";

/** A file that is refused for what it is: sending it again would change nothing. */
export class RefusedFile extends Error {
  override name = "RefusedFile";
}

const texts: Partial<Record<string, string>> = {
  "validation-error": "type",
  "file/payload-too-large": "maximumSize",
};

const codeOf = (error: unknown) =>
  error instanceof RestError ? error.body.code : graphqlErrorsOf(error)[0]?.extensions?.code;

export const refusedFile = (reason: "type" | "maximumSize") =>
  new RefusedFile(i18next.t(`common:fileUploadList.error.${reason}`));

/** The error to show for a file, whichever step of its upload failed. The first code decides. */
export const toUploadError = (error: unknown): Error => {
  if (error instanceof RefusedFile) return error;
  const reason = texts[codeOf(error) ?? ""];
  const text = i18next.t(`common:fileUploadList.error.${reason ?? "default"}`);
  return reason ? new RefusedFile(text) : new Error(text);
};
