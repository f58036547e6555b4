/** Nobody knows who the visitor is: the question itself got no answer. */
export class ConnectionError extends Error {
  override name = "ConnectionError";
}
