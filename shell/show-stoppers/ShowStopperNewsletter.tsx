import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { settleUnanswered } from "../../core/graphql/settleUnanswered";
import { toast } from "../../core/notices/toasts";
import { Button } from "../../ui/controls/Button";
import { Form } from "../../ui/forms/Form";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { useLogout } from "../../ui/session/useLogout";
import { Text } from "../../ui/text/Text";
import {
  useAuthenticatedUser,
  useSelectedCompany,
} from "../../frame/layout/AuthenticatedLayoutContext";
import { needsConsents, type ConsentingViewer } from "./needsConsents";
import { ShowStopperNewsletterViewerDocument } from "./ShowStopperOverlay.generated";
import { showstopperFormSchema } from "./showstopperFormSchema";
import { UserPreferenceShowstopper } from "./UserPreferenceShowstopper";
import { useSaveConsents } from "./useSaveConsents";

const Buttons = () => {
  const { t } = useTranslation("user", { keyPrefix: "components.showStopperNewsletter" });
  const { isSubmitting } = useFormState();
  const logout = useLogout();
  return (
    <div className="flex flex-col gap-3">
      <SubmitButton fluid>{t("submit")}</SubmitButton>
      <Button
        color="neutral"
        variant="ghost"
        fluid
        disabled={isSubmitting}
        onClick={() => void logout()}
      >
        {t("logout")}
      </Button>
    </div>
  );
};

interface ShowStopperNewsletterProps {
  viewer: ConsentingViewer;
  titleId: string;
}

/** Asks for the terms of use and the newsletters. */
export const ShowStopperNewsletter = ({ viewer, titleId }: ShowStopperNewsletterProps) => {
  const { t } = useTranslation("user", { keyPrefix: "components.showStopperNewsletter" });
  const { firstName } = useAuthenticatedUser();
  const { features } = useSelectedCompany();
  const client = useApolloClient();
  const save = useSaveConsents(viewer);
  // What is asked stays in place while the answers are stored one after the other.
  const [asked] = useState(() => {
    const newsletters = viewer.preferences?.properties?.newsletters;
    return {
      terms: !viewer.termsAcceptedAt,
      global: !newsletters?.global,
      partner: !newsletters?.partner,
    };
  });
  const form = useSchemaForm({
    validationSchema: showstopperFormSchema(asked.terms),
    defaultValues: {
      ...(asked.global && { globalNewsletter: false }),
      ...(asked.partner && { partnerNewsletter: false }),
    },
  });

  return (
    <Form
      form={form}
      onValid={async (values) => {
        try {
          await settleUnanswered(
            () => save(values),
            () => {
              const stored = client.readQuery({
                query: ShowStopperNewsletterViewerDocument,
              })?.viewer;
              return stored && !needsConsents(stored, features);
            },
          );
        } catch {
          toast.error(t("apiErrors"));
        }
      }}
      className="flex flex-col gap-6"
    >
      <Text type="heading-1" id={titleId}>
        {t("title", { name: firstName })}
      </Text>
      <UserPreferenceShowstopper
        shouldShowCGU={asked.terms}
        shouldShowGlobalNewsletter={asked.global}
        shouldShowPartnerNewsletter={asked.partner}
      >
        <Buttons />
      </UserPreferenceShowstopper>
    </Form>
  );
};
