declare module "@tanstack/react-router" {
  interface HistoryState {
    /** The address typed on the step before, so that nobody types it twice. */
    email?: string;
  }
}

interface Credentials {
  email: string;
  password: string;
}

let pending: Credentials | undefined;

/**
 * What the IP-validation step needs to ask for another code. It lives in the running page alone,
 * never in the history or a storage.
 */
export const pendingCredentials = {
  read: () => pending,
  keep: (credentials: Credentials) => {
    pending = credentials;
  },
  forget: () => {
    pending = undefined;
  },
};
