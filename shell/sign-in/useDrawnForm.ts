import { useEffect, useLayoutEffect, useRef } from "react";
import type { UseFormSetValue } from "react-hook-form";
import { leaveDrawnScreen, readDrawnForm } from "../../core/early/drawnScreen";
import { nextTask } from "../../core/timing/nextTask";

/** Goes on where the person was on the drawn sign-in: with what was typed, the focus and the last press. */
export const useDrawnForm = (setValue: UseFormSetValue<{ email: string; password: string }>) => {
  const pressed = useRef<HTMLElement>(undefined);
  // Before the live form is painted, so that nobody sees the change.
  useLayoutEffect(() => {
    const typed = readDrawnForm();
    for (const name of ["email", "password"] as const) {
      const value = typed?.get(name);
      if (typeof value === "string" && value) setValue(name, value);
    }
    pressed.current = leaveDrawnScreen();
  }, [setValue]);
  useEffect(() => {
    const control = pressed.current;
    pressed.current = undefined;
    // The form's parts have started by then, and its links know what was typed.
    if (control) void nextTask().then(() => control.click());
  }, []);
};
