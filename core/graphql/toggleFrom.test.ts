/*
 * Plays a toggle against a stored state that may differ from the one shown, with one scripted
 * outcome per request.
 */
import { expect, test } from "vitest";
import { toggleFrom } from "./toggleFrom";

type Outcome = "answered" | "answer lost" | "never arrived" | "refused";

test.each<[isStored: boolean, outcomes: Outcome[], end: "on" | "off" | "failure"]>([
  [false, ["answered"], "on"],
  // Another tab has turned it on already.
  [true, ["answered", "answered"], "on"],
  [false, ["answer lost", "answered", "answered"], "on"],
  [false, ["never arrived", "answered"], "on"],
  [false, ["never arrived", "never arrived"], "failure"],
  [false, ["refused"], "failure"],
])("what shows off and is %s in truth, once %j, ends %s", async (isStored, outcomes, end) => {
  let isOn = isStored;
  const toggle = async () => {
    const outcome = outcomes.shift();
    if (outcome === "refused") throw new Error("Not yours");
    // A lost answer has still turned the state. In the third case it goes on, the retry turns it
    // off, and a third request turns it on again.
    if (outcome !== "never arrived") isOn = !isOn;
    if (outcome !== "answered") throw new TypeError("Failed to fetch");
    return isOn;
  };
  const told = await toggleFrom(false, toggle, (answer) => answer).then(
    (answer) => (answer ? "on" : "off"),
    () => "failure",
  );
  // No outcome may be left over, which fixes the number of requests.
  expect([told, isOn, outcomes]).toEqual([end, end === "on", []]);
});
