import { onlySelf } from "../access/onlySelf";
import type { Resolvers } from "../resolvers";
import type { UserRecord } from "./records";

type Properties = UserRecord["preferences"]["properties"];
type PreferencesInput = { [Name in keyof Properties]?: Partial<Properties[Name]> | null };

/** What the input leaves out stays as it was. */
const withChanges = (properties: Properties, input: PreferencesInput): Properties => ({
  language: input.language ?? properties.language,
  newsletters: { ...properties.newsletters, ...input.newsletters },
  pushNotifications: { ...properties.pushNotifications, ...input.pushNotifications },
});

/** What people agree to receive, and the terms of use. */
export const consentResolvers: Resolvers = {
  Mutation: {
    userPreferencesUpdate: (
      _source,
      { userId, input }: { userId: string; input?: PreferencesInput | null },
      context,
    ) => {
      const { db, now } = context;
      const { preferences } = onlySelf(context, userId);
      const properties = withChanges(preferences.properties, input ?? {});
      return {
        user: db.users.update(userId, {
          preferences: { ...preferences, properties },
          updatedAt: now().toISOString(),
        }),
      };
    },
    userTermsAccept: (_source, _args, { db, viewer, now }) => ({
      user: viewer && db.users.update(viewer.id, { termsAcceptedAt: now().toISOString() }),
    }),
  },
};
