import { isMobileNative } from "../../core/platform/isMobileNative";

const alphabet = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz-_~.";
const storageKey = "pv_code_verifier";

const toBase64Url = (bytes: ArrayBuffer) =>
  btoa(String.fromCharCode(...new Uint8Array(bytes)))
    .replaceAll("+", "-")
    .replaceAll("/", "_")
    .replaceAll("=", "");

/** A secret, and its print that may travel: only who holds the secret can finish the sign-in. */
export const createPkcePair = async () => {
  const bytes = crypto.getRandomValues(new Uint8Array(43));
  const codeVerifier = Array.from(bytes, (byte) => alphabet[byte % alphabet.length]).join("");
  const digest = await crypto.subtle.digest("SHA-256", new TextEncoder().encode(codeVerifier));
  return { codeVerifier, codeChallenge: toBase64Url(digest) };
};

// The phone may end the application while its person is at the provider.
const storage = () => (isMobileNative() ? localStorage : sessionStorage);

export const storeCodeVerifier = (verifier: string) => storage().setItem(storageKey, verifier);

/** Gives the verifier once: a second visit to the callback finds none. */
export const takeCodeVerifier = (): string | null => {
  const verifier = storage().getItem(storageKey);
  storage().removeItem(storageKey);
  return verifier;
};
