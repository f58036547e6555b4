/*
 * Shows the import choices as cards and leads on to the page of the chosen one. The choice is not
 * held in component state: a click writes the kind into the address as "selected", and the active
 * card is worked out from the type that the caller passes in. Going on uses the path stored with
 * the choice, while cancelling leads back to where the visitor came from.
 */
import { useRouterState } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { ownPath } from "../../../core/links/ownPath";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { Page } from "../../../frame/layout/Page";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";
import type { UserImportKind } from "../import-fields/userImportKind";
import { importChoices } from "./importKinds";
import { ImportRadioBlock } from "./ImportRadioBlock";

/**
 * Target of the page's back link, and of the cancel button when no own path is known.
 */
const history = "/admin/dashboard/import";

/** Where an administrator says what is to be done with many people at once. */
export const ImportView = ({ type }: { type: string | undefined }) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.ImportView" });
  const { track } = useTracking();
  useTrackOnMount("a_import_action-choice-page_view");
  const navigate = useNavigate();
  // Read from the router's location state, not from the address, so it may be missing.
  const from = useRouterState({ select: ({ location }) => location.state.from });
  // A missing or unknown type finds nothing: no card is active and the button to go on stays
  // disabled. With "emails-edit" the fifth choice is found, which leads to the path ending in
  // "/mail-edit".
  const chosen = importChoices.find(({ kind }) => kind === type);

  const choose = (kind: UserImportKind) => {
    track("a_import_import-type_click", { import_type: importActionKey(kind) });
    void navigate({
      to: ".",
      // The other search parameters are kept. As the entry is replaced, trying several cards adds
      // no steps to the browser's history.
      search: (current: object) => ({ ...current, selected: kind }),
      // The way back goes on being known.
      state: true,
      replace: true,
      resetScroll: false,
    });
  };

  return (
    <Page title={t("title")} backTo={history} width="form">
      <Text className="text-neutral-dark md:-mt-3">{t("subtitle")}</Text>
      <div className="grid gap-4 lg:grid-cols-2">
        {importChoices.map(({ kind, icon, name }) => (
          <ImportRadioBlock
            key={kind}
            icon={icon}
            title={t(`ImportRadioBlock.${name}.title`)}
            description={t(`ImportRadioBlock.${name}.description`)}
            value={kind}
            onSelect={choose}
            isActive={chosen?.kind === kind}
          />
        ))}
      </div>
      <div className="flex justify-end gap-3 max-md:flex-col-reverse">
        <Button
          variant="stroke"
          color="neutral"
          onClick={() => void navigate({ to: ownPath(from) ?? history })}
        >
          {t("cta.cancel")}
        </Button>
        <Button disabled={!chosen} onClick={() => chosen && void navigate({ to: chosen.to })}>
          {t("cta.goOn")}
        </Button>
      </div>
    </Page>
  );
};
