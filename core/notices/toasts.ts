import type { ReactNode } from "react";

export interface Toast {
  id?: string;
  type: "success" | "error" | "info";
  content: ReactNode;
  /** How long it stays, in milliseconds. */
  duration?: number;
}

type ToastCommand = { show: Toast } | { dismiss: string } | { dismissAll: true };
type Listener = (command: ToastCommand) => void;

// Toasts asked for before the part that draws them has loaded wait here.
let waiting: ToastCommand[] = [];
let listener: Listener | undefined;

let onWaiting: (() => void) | undefined;

const send = (command: ToastCommand) => {
  if (listener) return listener(command);
  waiting.push(command);
  onWaiting?.();
};

type Options = Pick<Toast, "id" | "duration">;

let areErrorsExplained = false;

let count = 0;
const watching = new Set<Set<string>>();
const showError = (
  content: ReactNode,
  { id = `error-${(count += 1)}`, ...options }: Options = {},
) => {
  if (areErrorsExplained) return;
  for (const ids of watching) ids.add(id);
  send({ show: { type: "error", content, id, ...options } });
};

/**
 * For what can be tried again: `watch` notes the failures told while one try is under way, `dismiss`
 * takes them away, as the next try has its own outcome.
 */
export const createFailureNotes = () => {
  const ids = new Set<string>();
  return {
    watch: () => {
      watching.add(ids);
      return () => void watching.delete(ids);
    },
    dismiss: () => {
      for (const id of ids) send({ dismiss: id });
      ids.clear();
    },
  };
};

/** The one way to tell the person something in passing, from screens and from plain functions. */
export const toast = {
  success: (content: ReactNode, options?: Options) =>
    send({ show: { type: "success", content, ...options } }),
  error: showError,
  info: (content: ReactNode, options?: Options) =>
    send({ show: { type: "info", content, ...options } }),
  dismiss: (id: string) => send({ dismiss: id }),
  dismissAll: () => send({ dismissAll: true }),
  /** The person knows already why things fail now: what follows at once from it isn't told again. */
  explainErrors: () => {
    areErrorsExplained = true;
    setTimeout(() => {
      areErrorsExplained = false;
    });
  },
};

/** Calls back when toasts wait to be drawn, at once if some already do. */
export const watchWaitingToasts = (callback: () => void) => {
  onWaiting = callback;
  if (waiting.length) callback();
  return () => {
    if (onWaiting === callback) onWaiting = undefined;
  };
};

export const listenToToasts = (next: Listener) => {
  listener = next;
  for (const command of waiting) next(command);
  waiting = [];
  return () => {
    if (listener === next) listener = undefined;
  };
};
