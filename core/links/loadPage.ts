/** Leaves the running application for another page of ours, so that everything starts afresh. */
export const loadPage = (path: string) => window.location.assign(path);
