/*
 * Shows what the interface says when there is something to report or nothing to display: alerts,
 * error lines, empty lists, avatars without a picture, failed queries and an unknown user.
 * Everything is static except the retry of the two query errors, which runs a promise that fails
 * after a second.
 */
import { AvatarFallback, AvatarFrame, AvatarImage } from "../../ui/avatars/AvatarFrame";
import { Button } from "../../ui/controls/Button";
import { Alert } from "../../ui/feedback/Alert";
import { EmptyNote } from "../../ui/feedback/EmptyNote";
import { EmptyState } from "../../ui/feedback/EmptyState";
import { ErrorMessage } from "../../ui/feedback/ErrorMessage";
import { QueryError } from "../../ui/feedback/QueryError";
import { UserNotFound } from "../../ui/feedback/UserNotFound";
import { RedBox } from "../../ui/pictures/pictures";
import { PageSubTitle } from "../../ui/text/PageSubTitle";
import { Specimen } from "../Specimen";

/**
 * One alert is drawn for each colour, with the same text, so that only the colour differs.
 */
const colors = ["neutral", "primary", "success", "warning", "danger"] as const;

/**
 * Passed as a function so that each retry starts its own promise. It never resolves, which means a
 * retry can be watched while it waits and then seen to fail again.
 */
const failAfterASecond = () =>
  new Promise((_, reject) => {
    // The delay leaves time to see the waiting state; an immediate rejection would hide it.
    setTimeout(() => reject(new Error("No connection")), 1000);
  });

/**
 * The three avatars go from a picture, to an address with no picture behind it, to no image at
 * all, where only the initials are left.
 */
const Feedback = () => (
  <>
    <PageSubTitle subTitle="A subtitle tells what the page is for." />
    <div className="grid gap-3 md:grid-cols-2">
      {colors.map((color) => (
        <Alert key={color} color={color}>
          Your request is being checked. We will write to you when it is done.
        </Alert>
      ))}
    </div>
    <Specimen title="error line">
      <ErrorMessage message="This field is required" />
      <ErrorMessage message="Without its icon" hideIcon hasContainer />
    </Specimen>
    <Specimen title="in place of an empty list">
      <EmptyNote picture={RedBox}>No document has been shared yet.</EmptyNote>
    </Specimen>
    <Specimen title="avatars">
      <AvatarFrame>
        <AvatarImage src={RedBox} alt="Ada Lovelace" />
        <AvatarFallback>AL</AvatarFallback>
      </AvatarFrame>
      <AvatarFrame>
        <AvatarImage src="/missing.png" alt="Ada Lovelace" />
        <AvatarFallback>AL</AvatarFallback>
      </AvatarFrame>
      <AvatarFrame className="size-11 rounded-lg">
        <AvatarFallback>AL</AvatarFallback>
      </AvatarFrame>
    </Specimen>
    <div className="grid gap-12 md:grid-cols-2">
      <EmptyState action={<Button>See all offers</Button>} />
      <EmptyState size="small" title="No request yet" message="Your requests will appear here." />
      <QueryError onRetry={failAfterASecond} />
      <QueryError size="small" onRetry={failAfterASecond} />
      <UserNotFound />
    </div>
  </>
);

export default Feedback;
