/*
 * Splits files into accepted and rejected ones by a set of rules. Each file is first judged alone,
 * and only then are the good ones counted, so bad files use up no room.
 */
import { isAcceptedFile } from "../../core/files/fileKinds";

export type RejectionCode =
  | "file-invalid-type"
  | "file-too-large"
  | "file-too-small"
  | "too-many-files";

export interface FileRules {
  accept?: string | undefined;
  minSize?: number | undefined;
  maxSize?: number | undefined;
  maxFileCount?: number | undefined;
}

/**
 * Does not stop at the first reason. Both limits are inclusive: with 10 and 20, files of 10 and 20
 * bytes pass.
 */
const codesOf = async (file: File, { accept, minSize = 0, maxSize = Infinity }: FileRules) => {
  const codes: RejectionCode[] = [];
  if (!(await isAcceptedFile(file, accept))) codes.push("file-invalid-type");
  if (file.size > maxSize) codes.push("file-too-large");
  if (file.size < minSize) codes.push("file-too-small");
  return codes;
};

/** Tells the files that keep the rules from the others, with every reason; too many refuse them all. */
export const sortFiles = async (files: File[], rules: FileRules) => {
  const checked = await Promise.all(
    files.map(async (file) => ({ file, codes: await codesOf(file, rules) })),
  );
  const accepted = checked.filter(({ codes }) => !codes.length).map(({ file }) => file);
  const rejected = checked.filter(({ codes }) => codes.length);
  if (accepted.length <= (rules.maxFileCount ?? Infinity)) return { accepted, rejected };
  // With a maximum of 2, three good files all get this code, while a bad one beside them keeps its
  // own.
  const codes: RejectionCode[] = ["too-many-files"];
  return {
    accepted: [],
    rejected: [...rejected, ...accepted.map((file) => ({ file, codes }))],
  };
};
