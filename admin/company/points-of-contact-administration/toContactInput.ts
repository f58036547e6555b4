/*
 * Turns form values into mutation input: empty phone to null, picture to its id.
 */
import type { ContactValues } from "./contactFormSchema";

export const toContactInput = ({ picture, phone, ...texts }: ContactValues) => ({
  ...texts,
  phone: phone || null,
  pictureId: picture?.id ?? null,
});
