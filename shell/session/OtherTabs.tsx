import { useEffect, useState } from "react";
import { watchOtherTabs } from "../../core/session/otherTabs";
import { confirmPerson, PersonGoneError } from "../../core/session/person";
import { SignedOutCover } from "./SignedOutCover";

/** Follows what other tabs do to the session. Unsaved work waits out of sight until its writer is back. */
export const OtherTabs = () => {
  const [isCovered, setIsCovered] = useState(false);

  useEffect(
    () =>
      watchOtherTabs(() => {
        confirmPerson().then(
          () => setIsCovered(false),
          // Where the network fails, the next change asks again before it is sent.
          (error: unknown) => error instanceof PersonGoneError && setIsCovered(true),
        );
      }),
    [],
  );

  return isCovered ? <SignedOutCover /> : null;
};
