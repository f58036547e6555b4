/** Nobody knows who the visitor is: the question itself got no answer. */
export class ConnectionError extends Error {
  override name = "ConnectionError";
}

/** For guards: without an answer nobody is sent off, but offered to try again. */
export const requireAnswer = ({ failure }: { failure: Error | undefined }): void => {
  if (failure) throw new ConnectionError("Who is there?", { cause: failure });
};
