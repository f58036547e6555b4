import { useEffect, useState } from "react";
import { flushSync } from "react-dom";
import { watchOtherTabs } from "../../core/session/otherTabs";
import { confirmPerson, isPersonsPage, PersonGoneError } from "../../core/session/person";
import { QueryError } from "../../ui/feedback/QueryError";
import { Loader } from "../../ui/controls/Loader";
import { PageCover } from "./PageCover";
import { SignedOutCover } from "./SignedOutCover";

/** Why the page is out of sight. */
type Reason = "asking" | "signedOut" | "unanswered";

/**
 * Follows what other tabs do to the session. Unsaved work waits out of sight until its writer is back,
 * and so does a page that Back brings, until it is known who is there.
 */
export const OtherTabs = () => {
  const [reason, setReason] = useState<Reason>();

  const follow = async () => {
    try {
      if ((await confirmPerson()) || !isPersonsPage()) return setReason(undefined);
    } catch (error) {
      if (error instanceof PersonGoneError) return setReason("signedOut");
    }
    // Nobody knows. An open page stays so: the next change asks again before it is sent.
    return setReason((known) => (known === "asking" ? "unanswered" : known));
  };

  useEffect(
    () =>
      watchOtherTabs({
        onChange: () => void follow(),
        onPutAside: () => {
          if (isPersonsPage()) flushSync(() => setReason((known) => known ?? "asking"));
        },
      }),
    [],
  );

  if (!reason) return null;
  if (reason === "signedOut") return <SignedOutCover />;
  return (
    <PageCover aria-label="Plenvo">
      {reason === "asking" ? <Loader /> : <QueryError as="h1" onRetry={follow} />}
    </PageCover>
  );
};
