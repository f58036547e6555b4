/*
 * Checks playerAddress against a table of sources, each paired with the embed address or undefined
 * it must give.
 */
import { expect, test } from "vitest";
import { playerAddress } from "./youtubeAddress";

const player = "https://www.youtube.com/embed/abcdefghijk";

test.each([
  ["https://www.youtube-nocookie.com/embed/abcdefghijk?controls=0", player],
  ["https://youtu.be/abcdefghijk?t=4", player],
  ["https://www.youtube.com/watch?list=a&v=abcdefghijk", player],
  ["https://youtube.com/v/abcdefghijk", player],
  [
    "https://www.youtube.com/embed/videoseries?list=abc",
    "https://www.youtube.com/embed/videoseries?list=abc",
  ],
  ["http://www.youtube.com/embed/abcdefghijk", undefined],
  ["https://evil.example/?https://youtu.be/abcdefghijk", undefined],
  ["https://youtu.be/a", undefined],
  ["javascript:alert('youtu.be/abcdefghijk')", undefined],
  [null, undefined],
])("the frame of %s", (source, address) => {
  // The playlist row guards a special case: "videoseries" has eleven characters, just like a video
  // id, and must keep its list parameter.
  expect(playerAddress(source)).toBe(address);
});
