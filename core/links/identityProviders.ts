/**
 * Origins of identity providers that links from outside may lead to, besides our API, through
 * which every provider is reached today.
 */
export const identityProviderOrigins: readonly string[] = [];
