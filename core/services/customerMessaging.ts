interface MessagingTracker {
  identify: (person: Record<string, unknown>) => void;
  reset?: () => void;
}

/** The tracker that the hosting page installs; read at each use, since it may arrive late. */
export const customerMessaging = (): MessagingTracker | undefined =>
  (window as Window & { _cio?: MessagingTracker })._cio;
