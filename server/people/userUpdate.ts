import type { Context } from "../context";
import { validationError } from "../errors";

interface UserUpdateInput {
  avatarId?: string | null;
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
  const { avatarId, ...others } = input;
  // Refused rather than forgotten, until the account screens bring the rest.
  const [unknown] = Object.keys(others);
  if (unknown) throw new Error(`userUpdate doesn't keep ${unknown} yet`);
  const changes = avatarId === undefined ? {} : { avatarId: ownPicture(context, avatarId) };
  const updatedAt = context.now().toISOString();
  return { user: context.db.users.update(userId, { ...changes, updatedAt }) };
};
