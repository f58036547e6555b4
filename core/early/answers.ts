const sent = new Map<string, Promise<Response>>();

/** Sends a request before the code that will want its answer is there. */
export const sendEarly = (key: string, url: string, init?: RequestInit) => {
  const answer = fetch(url, init);
  // Nobody may be listening yet; who asks for it then sends it again.
  answer.catch(() => undefined);
  sent.set(key, answer);
};

/** The answer that is already on its way, once; else a request of its own. */
export const fetchEarly = (key: string, url: RequestInfo | URL, init?: RequestInit) => {
  const answer = sent.get(key);
  sent.delete(key);
  return answer ? answer.catch(() => fetch(url, init)) : fetch(url, init);
};
