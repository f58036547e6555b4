const forms = [
  "https://*.typeform.com",
  "https://tally.so",
  "https://forms.gle",
  "https://docs.google.com",
  "https://forms.office.com",
  "https://forms.cloud.microsoft",
];

const videos = ["https://www.youtube.com", "https://www.youtube-nocookie.com"];

const policy: Record<string, string[]> = {
  "default-src": ["'self'"],
  // The captcha computes its proof of work in WebAssembly, in a worker.
  "script-src": ["'self'", "'wasm-unsafe-eval'", "https://tally.so"],
  "worker-src": ["'self'", "blob:"],
  "style-src": ["'self'", "'unsafe-inline'"],
  "font-src": ["'self'", "data:", "https:"],
  // Companies and rich texts show pictures from any address.
  "img-src": ["'self'", "data:", "blob:", "https:"],
  "media-src": ["'self'", "data:", "blob:"],
  "connect-src": ["'self'", "blob:", "data:"],
  "frame-src": ["'self'", "blob:", ...videos, ...forms],
  "form-action": ["'self'"],
  "object-src": ["'none'"],
  "base-uri": ["'none'"],
  "frame-ancestors": ["'self'"],
};

/** Headers of every page that the preview server serves. */
export const pageHeaders: Record<string, string> = {
  "Content-Security-Policy": Object.entries(policy)
    .map(([directive, sources]) => `${directive} ${sources.join(" ")}`)
    .join("; "),
  "X-Content-Type-Options": "nosniff",
  "Referrer-Policy": "strict-origin-when-cross-origin",
};
