/** Leaves the running application for another page, so that everything starts afresh. */
export const loadPage = (address: string, { replace = false } = {}) =>
  replace ? window.location.replace(address) : window.location.assign(address);
