import type { ReactNode } from "react";

export interface Toast {
  id?: string;
  type: "success" | "error" | "info";
  content: ReactNode;
  /** How long it stays, in milliseconds. */
  duration?: number;
}

type Command = { show: Toast } | { dismiss: string } | { dismissAll: true };
type Listener = (command: Command) => void;

// Toasts asked for before the part that draws them has loaded wait here.
let waiting: Command[] = [];
let listener: Listener | undefined;

const send = (command: Command) => (listener ? listener(command) : void waiting.push(command));

type Options = Pick<Toast, "id" | "duration">;

/** The one way to tell the person something in passing, from screens and from plain functions. */
export const toast = {
  success: (content: ReactNode, options?: Options) =>
    send({ show: { type: "success", content, ...options } }),
  error: (content: ReactNode, options?: Options) =>
    send({ show: { type: "error", content, ...options } }),
  info: (content: ReactNode, options?: Options) =>
    send({ show: { type: "info", content, ...options } }),
  dismiss: (id: string) => send({ dismiss: id }),
  dismissAll: () => send({ dismissAll: true }),
};

export const listenToToasts = (next: Listener) => {
  listener = next;
  for (const command of waiting) next(command);
  waiting = [];
  return () => {
    if (listener === next) listener = undefined;
  };
};
