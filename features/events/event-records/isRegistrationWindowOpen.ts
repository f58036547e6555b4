interface RegistrationWindow {
  minRegistrationStart: Date | null;
  maxRegistrationEnd: Date | null;
}

/** Whether one can register to some session of an event now; both ends count. */
export const isRegistrationWindowOpen = (
  { minRegistrationStart: start, maxRegistrationEnd: end }: RegistrationWindow,
  now: Date,
): boolean => start !== null && end !== null && start <= now && now <= end;
