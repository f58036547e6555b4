/*
 * Lets signed-in people change their password and switch the second sign-in step on or off. Both
 * ways begin with withPassword, which hands on the viewer with a password hash that is sure to
 * exist. A password change then counts wrong attempts, checks the new password, stores its hash
 * and ends the other sessions.
 */
import type {
  AuthenticationPasswordUpdateInput,
  TwoFactorMode,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, UnauthorizedError, validationError } from "../errors";
import type { Resolver, Resolvers } from "../resolvers";
import { newPasswordInput } from "../sign-in/readInput";
import { hashPassword, verifyPassword } from "./password";

/** Who signs in elsewhere has neither a password nor a second step here. */
const withPassword = ({ viewer }: Context) => {
  if (!viewer) throw new UnauthorizedError();
  const { isSSOEnabled, passwordHash } = viewer;
  if (isSSOEnabled || !passwordHash)
    throw new ApiError("auth/user-without-password", "The person signs in without a password");
  return { viewer, passwordHash };
};

/**
 * Makes the resolver for either direction, so creating and deleting share the same checks and
 * differ in the stored flag alone.
 */
const switchTwoFactor =
  (isTwoFactorEnabled: boolean): Resolver =>
  (_source, { input }: { input: { mode: TwoFactorMode } }, context) => {
    const { viewer } = withPassword(context);
    // The codes are sent by mail alone.
    if (input.mode !== "EMAIL") throw validationError({ mode: "isIn" });
    context.db.users.update(viewer.id, { isTwoFactorEnabled });
    return { twoFactor: { id: `two-factor-${viewer.id}` } };
  };

export const securityResolvers: Resolvers = {
  Mutation: {
    authenticationPasswordUpdate: async (
      _source,
      { input }: { input: AuthenticationPasswordUpdateInput },
      context,
    ) => {
      const { viewer, passwordHash } = withPassword(context);
      const { loginAttempts } = context;
      const email = viewer.email.toLowerCase();
      // Asked before the password is verified, so once the limit is reached even the right
      // password is refused. The lowercase address gives one count per account.
      if (loginAttempts.areTooMany(email))
        throw new ApiError("auth/too-many-login-attempt", "Too many wrong passwords");
      if (!(await verifyPassword(input.password, passwordHash))) {
        loginAttempts.failed(email);
        throw new ApiError("auth/invalid-password", "The current password is another one");
      }
      // The current password was right, so the count is cleared even if the new password is
      // refused below.
      loginAttempts.forget(email);
      if (!newPasswordInput.safeParse(input.newPassword).success)
        throw validationError({ newPassword: "isPassword" });
      // The hash cannot be compared with plain text, so the new password is verified against the
      // old hash. A match means nothing would change.
      if (await verifyPassword(input.newPassword, passwordHash))
        throw new ApiError("auth/password-reused", "The new password is the current one");
      const user = context.db.users.update(viewer.id, {
        passwordHash: hashPassword(input.newPassword),
        updatedAt: context.now().toISOString(),
      });
      // Whoever knew the former password is out.
      context.signOutElsewhere();
      return { user };
    },
    twoFactorCreate: switchTwoFactor(true),
    twoFactorDelete: switchTwoFactor(false),
  },
};
