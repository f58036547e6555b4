import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { isNews } from "../../../core/graphql/asShown";
import { ownChangesEnded } from "../../../core/graphql/ownChanges";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { holdValues } from "../../../ui/forms/holdValues";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { tellGone } from "../../../ui/forms/tellGone";
import { useChangedValues } from "../../../ui/forms/useChangedValues";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { ToldError } from "../content-form/ToldError";
import { AdminMailNewsletterIdRouteDocument } from "../newsletter-dashboard/NewsletterDashboard.generated";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";
import type { NewsletterFormValues } from "./newsletterFormSchema";
import { newsletterTerms } from "./newsletterTerms";
import { useCorrectNewsletter } from "./useCorrectNewsletter";
import { tellArchivedArticle } from "./tellArchivedArticle";
import type { NewsletterToSend } from "./usePreparedNewsletter";
import { useReadNewsletter } from "./useReadNewsletter";
import { useSaveNewsletter } from "./useSaveNewsletter";

type Action = "saving" | "preparingSend" | "preparingTest";
type OpenDialog = "none" | "send" | "test" | "content";

/** What the buttons of the editor do. Each checks the whole form first. */
export const useNewsletterActions = (
  form: SchemaForm<NewsletterFormValues>,
  companyId: string,
  newsletterId: string | undefined,
  toValues: (newsletter: NewsletterFormFragment) => NewsletterFormValues,
  /** Gives the form a stored newsletter. */
  showStored: (values: NewsletterFormValues) => void,
) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.newsletterForm" });
  const client = useApolloClient();
  const navigate = useNavigate();
  const read = useReadNewsletter();
  const correct = useCorrectNewsletter(form, newsletterId, toValues);
  const store = useSaveNewsletter(companyId, newsletterId, correct);
  const changedOf = useChangedValues(form);

  const save = async (
    values: NewsletterFormValues,
    changed = changedOf(values),
  ): Promise<string> => {
    // What is typed from here on is what there is to lose.
    const takeSaved = holdValues(form);
    const id = await store(values, changed);
    // The answer has brought the texts that were changed here as they are stored. Among the people and
    // articles there may be a colleague's now: sending shows those first.
    const stored =
      newsletterId &&
      client.readQuery({ query: AdminMailNewsletterIdRouteDocument, variables: { newsletterId } })
        ?.newsletter;
    const { cohort, contents } = values;
    takeSaved(
      stored
        ? { ...values, ...onlyChanged(toValues(stored), changed), cohort, contents }
        : undefined,
    );
    return id;
  };
  const attempt = useAttempt();
  const [running, setRunning] = useState<readonly Action[]>([]);
  const [dialog, setDialog] = useState<OpenDialog>("none");
  const openDialog = useRef<OpenDialog>("none");
  const open = (which: OpenDialog) => {
    openDialog.current = which;
    setDialog(which);
  };

  const run = async (as: Action, action: (values: NewsletterFormValues) => Promise<void>) => {
    setRunning((all) => [...all, as]);
    await form.handleSubmit((values) =>
      attempt(async () => {
        try {
          await action(values);
        } catch (error) {
          if (error instanceof ToldError) return;
          matchApiError(error, {
            // From another tab, or by somebody else.
            "newsletter/already-sent": () => toast.error(t("alreadySent")),
            "newsletter/not-found": tellGone,
            default: () => toast.error(t("error")),
          });
        }
      }),
    )();
    setRunning((all) => all.filter((one) => one !== as));
  };

  // Back leads to the list, and not to an empty form.
  const showSaved = (id: string) =>
    navigate({
      to: "/admin/relation/mail/$newsletterId",
      params: { newsletterId: id },
      replace: true,
      ignoreBlocker: true,
    });

  const ask = (which: "send" | "test") => async (values: NewsletterFormValues) => {
    if (newsletterId) await save(values);
    open(which);
  };

  /** Nobody has agreed yet to what another administrator has made of it. */
  const showChanged = async (id: string): Promise<boolean> => {
    // What it presents may still be on its way, too.
    await ownChangesEnded();
    const stored = await read(id);
    // That it was deleted meanwhile, sending tells.
    if (!stored) return false;
    const values = toValues(stored);
    if (!isNews(id, newsletterTerms(values), newsletterTerms(form.getValues())))
      return tellArchivedArticle(stored);
    showStored(values);
    // Once sent, it takes the editor's place.
    await refetchedShown(client, ["AdminMailNewsletterIdRoute"]);
    if (!newsletterId) await showSaved(id);
    toast.error(t(stored.status === "SENT" ? "sentByOther" : "changed"));
    return true;
  };

  const toSend: NewsletterToSend = {
    beforeSubmit: async () => {
      const values = form.getValues();
      const changed = changedOf(values);
      // It was saved before the dialog opened.
      const isSaved = newsletterId && !Object.keys(changed).length;
      return isSaved ? newsletterId : save(values, changed);
    },
    showChanged,
    afterSubmit: newsletterId ? undefined : showSaved,
  };

  return {
    running,
    dialog,
    open,
    toSend,
    saveDraft: () =>
      run("saving", async (values) => {
        const id = await save(values);
        toast.success(t("emailSaved"));
        // A dialog that was opened meanwhile leads on by itself.
        if (!newsletterId && openDialog.current === "none") await showSaved(id);
      }),
    askToSend: () => run("preparingSend", ask("send")),
    askToTest: () => run("preparingTest", ask("test")),
  };
};
