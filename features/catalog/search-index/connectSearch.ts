import { liteClient, type LiteClient } from "algoliasearch/lite";
import insights from "search-insights";
import { env } from "../../../core/settings/env";
import { serviceKey } from "../../../core/settings/serviceKey";
import { links } from "../../../core/settings/links";

/** The service derives its own address from the application id, unless a deployment names one. */
const ownHost = (address: string) => {
  const { protocol, host, pathname } = new URL(address);
  return {
    url: host + pathname.replace(/\/$/, ""),
    protocol: protocol === "http:" ? ("http" as const) : ("https" as const),
    accept: "readWrite" as const,
  };
};

/**
 * In ms. The client's own patience, one second to a first byte, is too short for a train. Then it
 * turns to the service's next host; an address of a deployment's own has no other to turn to.
 */
const timeouts = { connect: 5000, read: 15_000, write: 30_000 };
const onlyHost = { ...timeouts, connect: timeouts.read };

/** Stands in for an index that a deployment doesn't have: nothing is found, and nobody is asked. */
const emptyIndex = {
  send: async () => ({ status: 200, isTimedOut: false, content: '{"results":[{"hits":[]}]}' }),
};

/** Opens the search index, and its analytics, with a person's own key. */
export const connectSearch = (apiKey: string): LiteClient => {
  const appId = env.APP_ALGOLIA_APP_ID;
  const address = links.APP_SEARCH_URL;
  const hasIndex = Boolean(address || serviceKey(appId));
  insights("init", {
    appId,
    apiKey,
    ...(address && { host: address }),
    userHasOptedOut: !hasIndex,
  });
  if (!hasIndex) return liteClient(appId, apiKey, { requester: emptyIndex });
  const hosts = address ? { hosts: [ownHost(address)], timeouts: onlyHost } : { timeouts };
  return liteClient(appId, apiKey, hosts);
};
