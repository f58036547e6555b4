/*
 * Lets a person rate a campaign with a face and then add, change or delete a comment.
 * `useCampaignVote` holds the vote and sends the changes; the only state here is `editing`, which
 * decides between the form and the saved comment or the button to add one. The comment area exists
 * only while there is a vote. Handlers wait for the hook's answer before they change what is
 * shown, so a failure leaves everything in place.
 */
import { Suspense, useRef, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { CampaignNpsFragment } from "./CampaignVote.generated";
import { scores, scoreToCampaignVote } from "./campaignVotes";
import { useCampaignVote } from "./useCampaignVote";
import { VoteFace } from "./VoteFace";
import { scrollBehavior } from "../../../ui/theme/motion";

/**
 * Loaded only when the form is first shown; until then the Suspense fallback keeps a place for it.
 */
const CampaignNpsComment = patientLazy(() => import("./CampaignNpsComment"));

interface CampaignNpsProps {
  campaign: CampaignNpsFragment;
}

/** What the person thinks of the deal: one of three faces, and a few words if they like. */
const CampaignNps = ({ campaign }: CampaignNpsProps) => {
  const { t } = useTranslation("core", { keyPrefix: "components.CampaignNps" });
  /** "asked" by the person, or "offered" after another face was pressed. */
  const [editing, setEditing] = useState<"asked" | "offered">();
  // Has a tabIndex of -1, so that code can focus it though the Tab key passes over it.
  const commentArea = useRef<HTMLDivElement>(null);
  const { vote, busy, choose, saveComment } = useCampaignVote(campaign);

  // The pressed button goes: the keyboard stays beside what takes its place.
  const holdFocus = () => commentArea.current?.focus({ preventScroll: true });
  const edit = () => {
    // Focus moves before the state changes, while the pressed button still exists. The form then
    // takes it over, as "asked" sets `takesFocus`.
    holdFocus();
    setEditing("asked");
  };
  const close = () => {
    holdFocus();
    setEditing(undefined);
  };

  const press = async (score: number) => {
    // `aria-disabled` doesn't stop clicks, so a second press during a request has to be turned
    // away here.
    if (busy) return;
    // `vote` is the one from the render in which the face was pressed, and stays so after the
    // await: below, it still means the vote before this press.
    const isNew = !vote;
    const isTakenBack = vote?.score === score;
    if (!(await choose(score))) return;
    // After a first vote the comment area has yet to be rendered, so scrolling waits for the next
    // frame. A face taken back closes the form, so that it doesn't stand open at a later vote.
    // Another face offers an existing comment for editing, without taking the focus; a form opened
    // by "asked" keeps that state.
    if (isNew)
      requestAnimationFrame(() =>
        commentArea.current?.scrollIntoView({ behavior: scrollBehavior(), block: "nearest" }),
      );
    else if (isTakenBack) setEditing(undefined);
    // What is being typed stays.
    else if (vote.comment) setEditing((current) => current ?? "offered");
  };

  const clear = async () => {
    // Once the comment is deleted, the empty form opens for a new one; if that fails, the old
    // comment stays as it is.
    if (await saveComment(null)) edit();
  };

  return (
    <section className="max-w-xl" aria-labelledby="campaign-vote">
      <Text id="campaign-vote" type="heading-4" as="h2">
        {t("title")}
      </Text>
      <div className="mt-3 flex flex-col gap-5 rounded-xl bg-neutral-lightest p-4">
        <div className="grid grid-cols-3 gap-3">
          {scores.map((score) => (
            <Button
              key={score}
              color={vote?.score === score ? "primary" : "inverse"}
              // Truly disabled it would lose the keyboard's focus.
              aria-disabled={busy}
              aria-pressed={vote?.score === score}
              aria-label={t(`faces.${scoreToCampaignVote(score)}`)}
              onClick={() => void press(score)}
            >
              <VoteFace vote={scoreToCampaignVote(score)} />
            </Button>
          ))}
        </div>
        {vote && (
          <div ref={commentArea} tabIndex={-1} className="flex flex-col gap-4 outline-none">
            {editing && (
              <Suspense fallback={<Skeleton className="h-60 w-full" />}>
                <CampaignNpsComment
                  key={vote.comment}
                  comment={vote.comment ?? ""}
                  takesFocus={editing === "asked"}
                  onSave={saveComment}
                  onClose={close}
                />
              </Suspense>
            )}
            {!editing && !vote.comment && (
              <Button variant="stroke" color="neutral" onClick={edit}>
                {t("addComment")}
              </Button>
            )}
            {!editing && vote.comment && (
              <>
                <div>
                  <Text bold>{t("yourComment")}</Text>
                  <Text italic className="whitespace-pre-line wrap-anywhere">
                    &quot;{vote.comment}&quot;
                  </Text>
                </div>
                <div className="grid grid-cols-2 gap-3">
                  <Button
                    variant="stroke"
                    color="danger"
                    loading={busy}
                    onClick={() => void clear()}
                  >
                    {t("delete")}
                  </Button>
                  <Button variant="stroke" color="neutral" onClick={edit}>
                    {t("edit")}
                  </Button>
                </div>
              </>
            )}
          </div>
        )}
      </div>
    </section>
  );
};

export default CampaignNps;
