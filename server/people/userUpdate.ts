/*
 * Changes a user's details, addresses, picture and sign-in address. The resolver userUpdate first
 * asks whether the company lets people change such data, then changeUser gathers the checked
 * values in one object. The table is written in a single last step, so an input that fails a check
 * leaves the user as it was.
 */
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { mustBeReachable } from "../events/mustBeReachable";
import { notifyNewEmail } from "../notifications/notify";
import { mangopayUserOf } from "../wallet/canBePaid";
import { toAddress, type AddressInput } from "./addresses";
import { readPersonalData, type PersonalData } from "./personalData";
import type { UserRecord } from "./records";
import { readSignInEmail } from "./signInEmail";

export interface UserUpdateInput extends PersonalData {
  email?: string | null;
  avatarId?: string | null;
  billingAddress?: AddressInput | null;
  shippingAddress?: AddressInput | null;
}

/** The picture must be one that the viewer uploaded. */
const ownPicture = ({ db, viewer }: Context, id: string | null) => {
  // The uploader is noted on the file, not on the picture, hence the second lookup. Null needs no
  // picture and takes the avatar away.
  const picture = db.pictures.get(id);
  if (id !== null && (!picture || db.files.get(picture.fileId)?.userId !== viewer?.id))
    throw validationError({ avatarId: "isFile" });
  return id;
};

/**
 * Some companies keep names and ways of contact themselves. What the payment provider asks for
 * stays the person's own to give.
 */
const checkOpen = (
  { db, isAdmin }: Context,
  { companyId }: UserRecord,
  { firstName, lastName, phone, contactEmail }: UserUpdateInput,
) => {
  const isBlocked = db.companies.get(companyId)?.features.blockCreateUpdateUser && !isAdmin;
  // Null counts as a change too, since it would clear the field; a field left out does not.
  if (isBlocked && [firstName, lastName, phone, contactEmail].some((value) => value !== undefined))
    throw new ApiError("company/role-admin-required", "The company keeps this data itself");
};

/** Checks all changes, then keeps them. */
export const changeUser = (
  context: Context,
  userId: string,
  { avatarId, billingAddress, shippingAddress, email, ...personal }: UserUpdateInput,
): UserRecord => {
  const { db, isAdmin, now } = context;
  const user = db.users.get(userId);
  if (!user) throw new ApiError("user/not-found", "Unknown user");
  // Compared with capitals, so "Ann@x" against "ann@x" is a new address and needs an
  // administrator. Sending the unchanged address along is allowed.
  const hasNewEmail = email != null && email.trim() !== user.email;
  if (hasNewEmail && !isAdmin)
    throw new ApiError("user/email-cannot-be-updated", "People sign in with it");
  if (personal.birthdate === null && mangopayUserOf(db, userId))
    throw new ApiError("mangopay-user/birthdate-required", "The payment provider needs it");

  const changes: Partial<UserRecord> = {
    ...readPersonalData(personal, mustBeReachable(context, userId), now()),
    updatedAt: now().toISOString(),
  };
  if (hasNewEmail)
    changes.email = readSignInEmail(db, email, { userId, companyId: user.companyId });
  if (avatarId !== undefined) changes.avatarId = ownPicture(context, avatarId);
  // Null leaves the billing address as it is. For the shipping address below, null is stored and
  // means that the billing address serves for both.
  if (billingAddress) changes.billingAddress = toAddress(`billing-${userId}`, billingAddress);
  if (shippingAddress !== undefined)
    changes.shippingAddress = shippingAddress && toAddress(`shipping-${userId}`, shippingAddress);
  // Comes after the checks, so a refused change notifies nobody, and before the update, while the
  // record still holds the former address.
  if (changes.email) notifyNewEmail(context, user);
  return db.users.update(userId, changes);
};

export const userUpdate = (
  _source: unknown,
  { userId, input }: { userId: string; input: UserUpdateInput },
  context: Context,
) => {
  const user = context.db.users.get(userId);
  // An unknown user is left to changeUser, which throws the not-found error. The company's block
  // is tested here alone, so other callers of changeUser are not held by it.
  if (user) checkOpen(context, user, input);
  return { user: changeUser(context, userId, input) };
};
