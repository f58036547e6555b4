import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { mangopayUserOf } from "../wallet/canBePaid";
import { toAddress, type AddressInput } from "./addresses";
import type { UserRecord } from "./records";

interface UserUpdateInput {
  avatarId?: string | null;
  birthdate?: string | null;
  nationality?: string | null;
  billingAddress?: AddressInput | null;
  shippingAddress?: AddressInput | null;
  [field: string]: unknown;
}

/** The picture must be one that the viewer uploaded. */
const ownPicture = ({ db, viewer }: Context, id: string | null) => {
  const picture = db.pictures.get(id);
  if (id !== null && (!picture || db.files.get(picture.fileId)?.userId !== viewer?.id))
    throw validationError({ avatarId: "isFile" });
  return id;
};

export const userUpdate = (
  _source: unknown,
  { userId, input }: { userId: string; input: UserUpdateInput },
  context: Context,
) => {
  const { avatarId, birthdate, nationality, billingAddress, shippingAddress, ...others } = input;
  // Refused rather than forgotten, until the account screens bring the rest.
  const [unknown] = Object.keys(others);
  if (unknown) throw new Error(`userUpdate doesn't keep ${unknown} yet`);
  const user = context.db.users.get(userId);
  if (!user) throw new ApiError("user/not-found", "Unknown user");

  if (birthdate === null && mangopayUserOf(context.db, userId))
    throw new ApiError("mangopay-user/birthdate-required", "The payment provider needs it");

  const changes: Partial<UserRecord> = { updatedAt: context.now().toISOString() };
  if (avatarId !== undefined) changes.avatarId = ownPicture(context, avatarId);
  if (birthdate) changes.birthdate = birthdate;
  if (nationality) changes.nationality = nationality;
  if (billingAddress)
    changes.billingAddress = toAddress(`billing-${userId}`, billingAddress, user.billingAddress);
  if (shippingAddress !== undefined)
    changes.shippingAddress =
      shippingAddress && toAddress(`shipping-${userId}`, shippingAddress, user.shippingAddress);
  return { user: context.db.users.update(userId, changes) };
};
