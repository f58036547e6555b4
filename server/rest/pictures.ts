import { Hono } from "hono";
import { catalogPictures } from "../catalog/pictures/addresses";
import { drawAvatar } from "../people/drawAvatar";
import { drawLogo } from "../people/drawLogo";

/**
 * The seed's pictures, drawn when they are asked for: `/api/pictures/KIND/ID.svg`. A domain with
 * pictures of its own adds a kind.
 */
const drawings: Partial<Record<string, (id: string) => string | undefined>> = {
  avatars: drawAvatar,
  logos: drawLogo,
  ...catalogPictures,
};

export const pictures = new Hono().get("/:kind/:name{.+\\.svg}", (c) => {
  const picture = drawings[c.req.param("kind")]?.(c.req.param("name").replace(/\.svg$/, ""));
  if (picture === undefined) return c.notFound();
  return c.body(picture, 200, {
    "Content-Type": "image/svg+xml",
    "X-Content-Type-Options": "nosniff",
    "Content-Security-Policy": "default-src 'none'; style-src 'unsafe-inline'",
    "Cache-Control": "public, max-age=86400",
  });
});
