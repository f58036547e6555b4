import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useRef, useState } from "react";
import { showApiError } from "../../../core/errors/showApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import {
  UserSettingsDocument,
  useUserSettingsUpdateMutation,
  useUserTwoFactorCreateMutation,
  useUserTwoFactorDeleteMutation,
} from "./Settings.generated";
import { toPreferencesInput, type NewsletterName, type SettingsValues } from "./settingsValues";

interface SettingsOptions {
  userId: string;
  isSuspended: boolean;
  defaultValues: SettingsValues;
}

/**
 * Settings that are saved as soon as they change. Saves go out one after another, each with all that
 * holds by then; a control whose save failed goes back to what is stored.
 */
export const useSettings = ({ userId, isSuspended, defaultValues }: SettingsOptions) => {
  const client = useApolloClient();
  const [updatePreferences] = useUserSettingsUpdateMutation();
  const [createTwoFactor] = useUserTwoFactorCreateMutation();
  const [deleteTwoFactor] = useUserTwoFactorDeleteMutation();
  const [values, setValues] = useState(defaultValues);
  const latest = useRef(defaultValues);
  const saves = useRef(Promise.resolve());

  const change = (patch: (values: SettingsValues) => SettingsValues) => {
    latest.current = patch(latest.current);
    setValues(latest.current);
  };
  const saveLater = (save: () => Promise<unknown>, undo?: () => void) => {
    saves.current = saves.current.then(async () => {
      try {
        await save();
        // In the language of the moment, and one for all: a stack of them would hide the switches.
        toast.success(i18next.t("settings.general.toast.success.changesSaved"), { id: "settings" });
      } catch (error) {
        undo?.();
        showApiError(error);
      }
    });
  };

  const savePreferences = async () => {
    const input = toPreferencesInput(latest.current, isSuspended);
    await updatePreferences({ variables: { userId, input } });
    refetchShown(client, ["DiscoverCampaignSelections"]);
  };

  return {
    values,
    setNewsletter: (name: NewsletterName, isOn: boolean) => {
      const set = (on: boolean) =>
        change((now) => ({ ...now, newsletters: { ...now.newsletters, [name]: on } }));
      set(isOn);
      saveLater(savePreferences, () => set(!isOn));
    },
    setPush: (push: boolean) => {
      change((now) => ({ ...now, push }));
      saveLater(savePreferences, () => change((now) => ({ ...now, push: !push })));
    },
    /** The interface follows at once, and keeps the language whatever becomes of the save. */
    setLanguage: (language: string) => {
      change((now) => ({ ...now, language }));
      const switching = i18next.changeLanguage(language);
      saveLater(async () => {
        await switching;
        // What other screens have read is in the former language.
        await client.clearStore();
        await savePreferences();
      });
    },
    setTwoFactor: (twoFactor: boolean) => {
      change((now) => ({ ...now, twoFactor }));
      const variables = { input: { mode: "EMAIL" as const } };
      saveLater(
        async () => {
          await (twoFactor ? createTwoFactor({ variables }) : deleteTwoFactor({ variables }));
          // The answer doesn't tell the person's new state.
          client
            .query({ query: UserSettingsDocument, fetchPolicy: "network-only" })
            .catch(() => undefined);
        },
        () => change((now) => ({ ...now, twoFactor: !twoFactor })),
      );
    },
  };
};
