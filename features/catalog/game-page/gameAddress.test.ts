/*
 * Checks how gameAddress adds the player's id and which addresses it turns down.
 */
import { expect, test } from "vitest";
import { gameAddress } from "./gameAddress";

// In the third row a userid is there already: it stays, and the player's is appended after it.
test.each([
  ["https://plenvo.typeform.com/to/x#old=1", "https://plenvo.typeform.com/to/x#user_id=u1"],
  ["https://games.example/play", "https://games.example/play?userid=u1"],
  ["https://games.example/?a=1&userid=0", "https://games.example/?a=1&userid=0&userid=u1"],
  ["/play", undefined],
  ["javascript:alert(1)", undefined],
])("the game at %s is opened at %s", (address, result) =>
  expect(gameAddress(address, "u1")).toBe(result),
);
