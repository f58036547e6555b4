import { createHash } from "node:crypto";
import { readFile, stat } from "node:fs/promises";
import type { IncomingMessage } from "node:http";
import { extname, join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import type { Connect } from "vite";

const types: Partial<Record<string, string>> = {
  ".js": "text/javascript",
  ".css": "text/css",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".webmanifest": "application/manifest+json",
};

const toBrotli = promisify(brotliCompress);
const encoders = {
  // Nearly as small as the best quality, in a small part of its time.
  br: (content: Buffer) => toBrotli(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
};

/** The best encoding that the browser takes. */
export const encodingFor = ({ headers }: IncomingMessage): keyof typeof encoders | undefined => {
  const accepted = headers["accept-encoding"] ?? "";
  return (["br", "gzip"] as const).find((name) => new RegExp(`\\b${name}\\b`).test(accepted));
};

export const encode = (content: string | Buffer, encoding: keyof typeof encoders) =>
  encoders[encoding](Buffer.from(content));

// A file's name tells its content there; elsewhere the browser asks again, and shows what it has.
const cacheControl = (path: string) =>
  path.startsWith("/assets/")
    ? "public, max-age=31536000, immutable"
    : "public, max-age=60, stale-while-revalidate=86400";

/** Serves the text files of a build compressed, as the servers of a deployment do. */
export const compressedFiles = (folder: string): Connect.NextHandleFunction => {
  const ready = new Map<string, Promise<{ content: Buffer; tag: string }>>();

  const prepare = async (file: string, encoding: keyof typeof encoders) => {
    const { mtimeMs } = await stat(file);
    const key = `${file}:${mtimeMs}:${encoding}`;
    const known = ready.get(key);
    if (known) return known;
    const preparing = readFile(file).then(async (plain) => ({
      content: await encode(plain, encoding),
      tag: `"${createHash("sha1").update(plain).digest("base64url")}-${encoding}"`,
    }));
    ready.set(key, preparing);
    return preparing;
  };

  return (request, response, next) => {
    const { pathname } = new URL(request.url ?? "/", "http://localhost");
    const type = types[extname(pathname)];
    const encoding = encodingFor(request);
    if (request.method !== "GET" || !type || !encoding || pathname.includes("..")) return next();
    prepare(join(folder, pathname), encoding).then(
      ({ content, tag }) => {
        response.setHeader("Vary", "Accept-Encoding");
        response.setHeader("ETag", tag);
        response.setHeader("Cache-Control", cacheControl(pathname));
        if (request.headers["if-none-match"] === tag) {
          response.statusCode = 304;
          return response.end();
        }
        response.setHeader("Content-Type", `${type}; charset=utf-8`);
        response.setHeader("Content-Encoding", encoding);
        response.setHeader("Content-Length", content.length);
        return response.end(content);
      },
      () => {
        if (!pathname.startsWith("/assets/")) return next();
        // Not the page, which the usual file server gives for whatever is missing.
        response.statusCode = 404;
        return response.end();
      },
    );
  };
};
