import { useState } from "react";

/** The latest value that there was: a dialog keeps what it is about while it closes. */
export const useLastDefined = <Value>(value: Value | undefined): Value | undefined => {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
};
