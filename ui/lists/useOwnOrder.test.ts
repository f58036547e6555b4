// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useOwnOrder } from "./useOwnOrder";

/** An answer that comes when it is told to. */
const held = <Value>() => {
  // The promise constructor runs its callback at once, so this placeholder is replaced before held
  // returns.
  let letGo: (value: Value) => void = () => {};
  const promise = new Promise<Value>((resolve) => {
    letGo = resolve;
  });
  return { promise, letGo };
};

test("neither a slow save nor an early reading undoes a later move", async () => {
  const reading = held<void>();
  // The running call is already counted, so length 1 means the first reading, which hangs until it
  // is let go.
  const refresh = vi.fn(() =>
    refresh.mock.calls.length === 1 ? reading.promise : Promise.resolve(),
  );
  const { result } = renderHook(() => useOwnOrder<string>(refresh));
  const sent: string[] = [];
  const move = (order: string, saving: Promise<boolean>) => {
    result.current.setOwn([order]);
    return result.current.send(() => {
      sent.push(order);
      return saving;
    });
  };
  const first = held<boolean>();

  // Not awaited, as this send can't settle before the first save is let go.
  await act(async () => void move("bac", first.promise));
  await act(async () => void move("bca", Promise.resolve(true)));
  expect(sent).toEqual(["bac"]);
  // The first save leaves one change waiting, so it skips the reading; the second brings the count
  // to 0 and reads once.
  await act(async () => first.letGo(true));
  expect(sent).toEqual(["bac", "bca"]);
  expect(refresh).toHaveBeenCalledTimes(1);

  const third = held<boolean>();
  await act(async () => void move("cba", third.promise));
  // The third move is already counted when this reading ends, so the count is 1 and the own order
  // stays.
  await act(async () => reading.letGo());
  expect(result.current.own).toEqual(["cba"]);
  await act(async () => third.letGo(true));
  expect(refresh).toHaveBeenCalledTimes(2);
  expect(result.current.own).toBeUndefined();
});

test.each([
  ["is saved stays", true, ["b", "a"]],
  ["is refused goes back", false, undefined],
])("a move that %s when the list can't be read again", async (_what, isSaved, own) => {
  // The reading fails in both cases, so the answer of the save alone decides.
  const { result } = renderHook(() => useOwnOrder<string>(() => Promise.reject(new TypeError())));
  await act(async () => {
    result.current.setOwn(["b", "a"]);
    await result.current.send(async () => isSaved);
  });
  expect(result.current.own).toEqual(own);
});
