import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useRef, useState } from "react";
import { showApiError } from "../../../core/errors/showApiError";
import { refetchedShown, refetchShown } from "../../../core/graphql/refetchShown";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import type { UserPreferencesUpdateInput } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import {
  UserSettingsDocument,
  useUserSettingsUpdateMutation,
  useUserTwoFactorCreateMutation,
  useUserTwoFactorDeleteMutation,
} from "./Settings.generated";
import { toSettingsValues, type NewsletterName, type SettingsValues } from "./settingsValues";

interface SettingsOptions {
  userId: string;
  /** Those that the person can choose. */
  newsletters: readonly NewsletterName[];
  stored: SettingsValues;
}

type Change = (values: SettingsValues) => SettingsValues;

/**
 * Settings that are saved as soon as they change, each by itself: the others may have been changed
 * elsewhere. A control shows its change while the save runs, and then what is stored.
 */
export const useSettings = ({ userId, newsletters: offered, stored }: SettingsOptions) => {
  const client = useApolloClient();
  const [updatePreferences] = useUserSettingsUpdateMutation();
  const [createTwoFactor] = useUserTwoFactorCreateMutation();
  const [deleteTwoFactor] = useUserTwoFactorDeleteMutation();
  const [changes, setChanges] = useState<readonly Change[]>([]);
  const saves = useRef(Promise.resolve());
  const attempt = useAttempt();

  const isStored = (change: Change) => {
    const viewer = client.readQuery({ query: UserSettingsDocument })?.viewer;
    const known = toSettingsValues(viewer, "");
    return Boolean(viewer) && JSON.stringify(change(known)) === JSON.stringify(known);
  };

  /** One after another, so that the last press holds. */
  const save = (change: Change, send: () => Promise<unknown>) => {
    setChanges((all) => [...all, change]);
    const run = async () => {
      toast.dismiss("settings");
      try {
        await settleUnanswered(send, () => isStored(change));
        // In the language of the moment, and one for all: a stack of them would hide the switches.
        toast.success(i18next.t("settings.general.toast.success.changesSaved"), { id: "settings" });
      } catch (error) {
        showApiError(error);
        // The others may have been changed elsewhere.
        await refetchedShown(client, ["UserSettings"]);
      }
      setChanges((all) => all.filter((one) => one !== change));
    };
    saves.current = saves.current.then(() => attempt(run));
  };

  const savePreferences = async (input: UserPreferencesUpdateInput) => {
    await updatePreferences({ variables: { userId, input } });
    refetchShown(client, ["DiscoverCampaignSelections"]);
  };

  return {
    values: changes.reduce((values, change) => change(values), stored),
    setNewsletter: (name: NewsletterName, isOn: boolean) =>
      save(
        (now) => ({ ...now, newsletters: { ...now.newsletters, [name]: isOn } }),
        async () => {
          // They are kept as one: the others go along as they are now.
          const { data } = await client.query({
            query: UserSettingsDocument,
            fetchPolicy: "no-cache",
          });
          if (!data?.viewer) throw new Error("The preferences can't be read");
          const now = toSettingsValues(data.viewer, "").newsletters;
          const { global, ...others } = { ...now, [name]: isOn };
          // Who is suspended has a say only in the first.
          await savePreferences({
            newsletters: { global, ...(offered.length > 1 && others) },
          });
        },
      ),
    setPush: (push: boolean) =>
      save(
        (now) => ({ ...now, push }),
        () => savePreferences({ pushNotifications: { global: push } }),
      ),
    /** The interface follows at once, and keeps the language whatever becomes of the save. */
    setLanguage: (language: string) => {
      const switching = i18next.changeLanguage(language);
      save(
        (now) => ({ ...now, language }),
        async () => {
          await switching;
          // All that was read is in the former language. Resetting the store would also stop what a
          // page that opens now is reading.
          client.cache.evict({ id: "ROOT_QUERY", broadcast: false });
          client.cache.gc();
          await client.refetchQueries({ include: "active" }).catch(() => undefined);
          await savePreferences({ language });
        },
      );
    },
    setTwoFactor: (twoFactor: boolean) => {
      const change = twoFactor ? createTwoFactor : deleteTwoFactor;
      save(
        (now) => ({ ...now, twoFactor }),
        () =>
          change({
            variables: { input: { mode: "EMAIL" } },
            // The answer doesn't tell the person's new state.
            update: (cache) =>
              void cache.modify({
                id: cache.identify({ __typename: "User", id: userId }) ?? "",
                fields: { isTwoFactorEnabled: () => twoFactor },
              }),
          }),
      );
    },
  };
};
