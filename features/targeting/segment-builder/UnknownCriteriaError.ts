/** The company no longer keeps what a criterion asks for. */
export class UnknownCriteriaError extends Error {
  constructor() {
    super("Criteria with no definition");
  }
}
