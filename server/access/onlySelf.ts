import type { Context } from "../context";
import { ApiError } from "../errors";
import type { UserRecord } from "../people/records";

/** The viewer, for what a person does alone: no administrator may do it in their place. */
export const onlySelf = ({ viewer }: Context, userId: string | undefined): UserRecord => {
  if (!viewer || viewer.id !== userId)
    throw new ApiError("user/not-found", "Only for the person concerned");
  return viewer;
};
