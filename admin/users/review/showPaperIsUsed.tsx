import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";

/** What a paper has already given its owner: the server names the allowance or the event. */
const usedFor: Record<string, string> = {
  "proof-file/has-used-subvention": "errorSubvention",
  "proof-file/has-used-gathering-event": "errorGathering",
};

/** Tells what rests on a paper that therefore can't be rejected, if that is why a decision failed. */
export const showPaperIsUsed = (error: unknown): boolean => {
  const [first] = graphqlErrorsOf(error);
  const key = usedFor[String(first?.extensions?.code)];
  if (!first || !key) return false;
  toast.error(
    <Translation
      i18nKey={`adminUsers:views.AdminUsersProofsView.toast.${key}`}
      values={{ name: first.message }}
    />,
    { duration: 5000 },
  );
  return true;
};
