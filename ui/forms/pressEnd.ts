let end: Promise<void> | undefined;

const ends = ["mouseup", "mousemove", "dragend", "keydown"];

const begin = ({ button }: MouseEvent) => {
  if (button !== 0 || end) return;
  end = new Promise((resolve) => {
    const listeners = new AbortController();
    const release = (event: Event) => {
      // Some presses end unseen, as in a select's own list: then the mouse moves with no button down.
      if (event instanceof MouseEvent && event.buttons % 2) return;
      listeners.abort();
      // The click comes right after the release.
      setTimeout(() => {
        end = undefined;
        resolve();
      });
    };
    for (const type of ends)
      window.addEventListener(type, release, { capture: true, signal: listeners.signal });
  });
};
window.addEventListener("mousedown", begin, { capture: true });

/**
 * Waits while something is being pressed. What a field says once it was left would move the pressed
 * button away before it is released, and the press would be lost.
 */
export const pressEnd = (): Promise<void> | undefined => end;
