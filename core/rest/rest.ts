import { confirmPerson, followRefusal } from "../session/person";
import { env } from "../settings/env";

export interface ApiErrorBody {
  code?: string;
  message?: string;
}

/** A REST call that got an answer, but not the one it asked for. */
export class RestError extends Error {
  override name = "RestError";
  constructor(
    readonly status: number,
    readonly body: ApiErrorBody,
  ) {
    super(`The server answered ${status}`);
  }
}

interface RestOptions extends Omit<RequestInit, "body" | "headers"> {
  headers?: Record<string, string>;
  /** Sent as JSON. */
  json?: unknown;
  /** A multipart form. */
  form?: FormData;
  /** Gives up after this many milliseconds. */
  timeout?: number;
}

/** What a failed answer says of itself; one that isn't ours says nothing. */
export const readErrorBody = (text: string): ApiErrorBody => {
  try {
    const body: unknown = JSON.parse(text);
    return typeof body === "object" && body ? body : {};
  } catch {
    return {};
  }
};

/** Calls a path of the REST API with the session cookie; anything but success throws. */
export const restRequest = async (
  path: string,
  { json, form, timeout, headers, ...options }: RestOptions = {},
): Promise<Response> => {
  if (options.method) await confirmPerson();
  const response = await fetch(`${env.APP_API_URL}${path}`, {
    credentials: "include",
    ...options,
    headers: { ...(json !== undefined && { "Content-Type": "application/json" }), ...headers },
    body: json === undefined ? form : JSON.stringify(json),
    ...(timeout && { signal: AbortSignal.timeout(timeout) }),
  });
  if (response.ok) return response;
  const body = readErrorBody(await response.text().catch(() => ""));
  if (response.status === 401 || response.status === 403) await followRefusal();
  throw new RestError(response.status, body);
};
