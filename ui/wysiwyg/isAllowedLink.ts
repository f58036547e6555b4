import type { StarterKitOptions } from "@tiptap/starter-kit";

type LinkRule = NonNullable<Exclude<StarterKitOptions["link"], false | undefined>["isAllowedUri"]>;

/** Which addresses may become links; one without a scheme is read with the default one. */
export const isAllowedLink: LinkRule = (
  address,
  { defaultValidate, defaultProtocol, protocols },
) => {
  const full = address.includes(":") ? address : `${defaultProtocol}://${address}`;
  if (!URL.canParse(full)) return false;
  const { href, protocol } = new URL(full);
  return (
    defaultValidate(href) &&
    protocols.some(
      (allowed) => `${typeof allowed === "string" ? allowed : allowed.scheme}:` === protocol,
    )
  );
};
