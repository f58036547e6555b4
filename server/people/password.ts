import { randomBytes, scrypt, scryptSync, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const size = 32;

/** A password is kept as its salt and what the two give together, never in clear. */
export const hashPassword = (password: string): string => {
  const salt = randomBytes(16);
  return `${salt.toString("base64")}:${scryptSync(password, salt, size).toString("base64")}`;
};

export const verifyPassword = async (password: string, hash: string): Promise<boolean> => {
  const [salt = "", expected = ""] = hash.split(":");
  const derived = await derive(password, Buffer.from(salt, "base64"), size);
  const known = Buffer.from(expected, "base64");
  return known.length === derived.length && timingSafeEqual(derived, known);
};

export const demoPassword = process.env.DEMO_PASSWORD || "Demo-2026!";

let demo: string | undefined;

/** The demo accounts share one password, so it is worked out once. */
export const demoPasswordHash = (): string => (demo ??= hashPassword(demoPassword));
