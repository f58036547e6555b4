import { getRouteApi, useRouter } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { tellFailure } from "../../../core/errors/tellFailure";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { ChangedError } from "../../../core/graphql/asShown";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import { showPaperIsUsed } from "./showPaperIsUsed";
import { useEnsureAsHandedIn, type Decision, type HandedIn } from "./useEnsureAsHandedIn";

const route = getRouteApi("/_authenticated-layout/admin/users/$userId");

/** Decisions on one member's page, which is then prepared anew. One is taken at a time. */
export const useUserDecisions = (
  view: "beneficiaries.UserBeneficiariesView" | "proofFiles.UserProofFilesView",
) => {
  const prefix = `userProfile.sections.${view}.toasts`;
  const { t } = useTranslation("users");
  const router = useRouter();
  const { userId } = route.useParams();
  const ensureAsHandedIn = useEnsureAsHandedIn();
  const [isDeciding, setIsDeciding] = useState(false);

  const decide = async (
    name: Decision,
    request: HandedIn & { user: { firstName: string; lastName: string } },
    send: () => Promise<unknown>,
  ) => {
    if (isDeciding) return;
    setIsDeciding(true);
    try {
      await ensureAsHandedIn(userId, request, name);
      await send();
      toast[name === "reject" ? "error" : "success"](
        <Translation i18nKey={`users:${prefix}.${name}.success`} values={request.user} />,
      );
      await router.invalidate();
    } catch (error) {
      if (!showPaperIsUsed(error)) tellFailure(t(`${prefix}.${name}.error`), error);
      // Somebody else may have decided meanwhile.
      if (error instanceof ChangedError || graphqlErrorsOf(error).length) await router.invalidate();
    } finally {
      setIsDeciding(false);
    }
  };

  return { isDeciding, decide };
};
