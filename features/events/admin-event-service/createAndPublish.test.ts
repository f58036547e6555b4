import { expect, test, vi } from "vitest";
import { createAndPublish, type CleanUp } from "./createAndPublish";
import type { GatheringEditFormValues } from "./gatheringEditFormValues";

const opening = new Date("2027-03-01T09:00:00Z");
const closing = new Date("2027-03-10T18:00:00Z");
const values: GatheringEditFormValues = {
  informations: {
    name: "Party",
    description: { ops: [{ insert: "Come" }] },
    cover: { id: "cover", src: "" },
    needContactInformation: true,
  },
  access: { cohort: { mode: "ALL" } },
  sessions: {
    sessions: [
      {
        id: "only here",
        address: "Brest",
        sessionStart: closing,
        sessionEnd: closing,
        registrationStart: opening,
        registrationEnd: closing,
        prices: [{ name: "Adult", targets: { PARTNER: true } }],
      },
    ],
  },
  communication: { highlighted: true, registrationStartMail: opening },
};

type Steps = Parameters<typeof createAndPublish>[0];
type Step = keyof Steps;

/** The requests in their order; one of them may fail. */
const run = async (failing?: Step, leftBehind = new Set<CleanUp>()) => {
  // Each entry is the step's name followed by its arguments, so the order and the content can be
  // checked together.
  const calls: [Step, ...unknown[]][] = [];
  const answers: Record<Step, unknown> = {
    createGathering: { id: "event" },
    createSessions: [{ id: "session" }],
    createAccess: { id: "access" },
    publishGathering: { id: "event" },
    deleteGathering: undefined,
  };
  const step = (name: Step) =>
    vi.fn(async (...given: unknown[]) => {
      // Recorded before the throw, so that a failed request appears in the list too.
      calls.push([name, ...given]);
      // Nor can the half-made event be deleted then.
      if (failing && (name === failing || name === "deleteGathering")) throw new Error(name);
      return answers[name];
    });
  const steps = Object.fromEntries(
    (Object.keys(answers) as Step[]).map((name) => [name, step(name)]),
  ) as unknown as Steps;
  // A failure becomes its message, which is the name of the step that threw. The last argument
  // says that the event is still wanted, so no run here is given up midway.
  const result = await createAndPublish(steps, values, leftBehind, () => true).catch(
    (error: Error) => error.message,
  );
  return { calls, names: calls.map(([name]) => name), result };
};

// The values give no closing mail, which has to arrive as null, and no session name, which arrives
// as an empty string. The true after the sessions skips reading the pages anew.
test("an event is made whole before it is published", async () => {
  const { calls, result } = await run();
  expect(result).toEqual({ id: "event" });
  expect(calls).toEqual([
    [
      "createGathering",
      expect.objectContaining({
        coverId: "cover",
        mandatoriesContactInformations: "PHONE_CONTACT_EMAIL",
        registrationStartMail: opening,
        registrationEndMail: null,
      }),
    ],
    ["createSessions", "event", [expect.objectContaining({ name: "" })], true],
    ["createAccess", "event", values.access],
    ["publishGathering", "event"],
  ]);
  // The check above would also pass with additional fields; this one makes sure that the form's
  // own session id, "only here", isn't sent.
  expect(calls[1]?.[2]).not.toEqual([expect.objectContaining({ id: expect.anything() })]);
});

// Deletion fails as well in these runs, yet the result must name the first failure, not
// "deleteGathering". When createGathering itself fails there is no id yet, so nothing is deleted
// in that try.
test.each<[Step, Step[]]>([
  ["createGathering", ["createGathering"]],
  ["createSessions", ["createGathering", "createSessions", "deleteGathering"]],
  ["createAccess", ["createGathering", "createSessions", "createAccess", "deleteGathering"]],
])("a failure at %s is told, and leaves no event behind", async (failing, expected) => {
  const { names, result } = await run(failing);
  expect(result).toBe(failing);
  expect(names).toEqual(expected);
});

// In the first case the id is known, so the second run begins with the deletion. In the second
// case only the answer was lost: the second run sends createGathering again to learn the id,
// deletes that event, and then creates the one it keeps.
test.each<[string, Step, Step[]]>([
  ["could not be deleted", "createSessions", ["deleteGathering", "createGathering"]],
  [
    "was made though its answer got lost",
    "createGathering",
    ["createGathering", "deleteGathering", "createGathering"],
  ],
])("an event that %s goes before the next try makes another", async (_what, failing, expected) => {
  const leftBehind = new Set<CleanUp>();
  await run(failing, leftBehind);
  const { names } = await run(undefined, leftBehind);
  expect(names.slice(0, expected.length)).toEqual(expected);
  // A clean-up that has succeeded must leave the set, or the next try would run it again.
  expect(leftBehind.size).toBe(0);
});
