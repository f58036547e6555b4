import { nextTask } from "../timing/nextTask";

let screen: HTMLElement | undefined;
let pressed: HTMLElement | undefined;

/**
 * Shows the screen that the build has drawn into the page, until the live one takes its place. It
 * takes text at once; a press on it waits, so that nothing typed ever ends up in the address.
 */
export const showDrawnScreen = (language: string) => {
  const drawing = document.querySelector<HTMLTemplateElement>(`template[lang="${language}"]`);
  const place = document.getElementById("loader");
  if (!drawing || !place) return;
  document.documentElement.lang = language;
  place.className = "drawn";
  place.replaceChildren(drawing.content.cloneNode(true));
  screen = place;

  const keep = (event: Event, control: HTMLElement | null) => {
    event.preventDefault();
    pressed?.removeAttribute("aria-busy");
    control?.setAttribute("aria-busy", "true");
    pressed = control ?? undefined;
  };
  place.addEventListener("click", (event) => {
    const control = (event.target as Element).closest<HTMLElement>("a, button");
    const isNewTab = event.ctrlKey || event.metaKey || event.shiftKey;
    const leadsAway =
      control instanceof HTMLAnchorElement && control.origin !== window.location.origin;
    if (control && !isNewTab && !leadsAway) keep(event, control);
  });
  // A password manager may send the form without a press.
  place.addEventListener("submit", (event) => keep(event, place.querySelector("[type=submit]")));
};

/** Brings the application where the page has held it back, so that the drawn screen comes first. */
export const startAfterPaint = async () => {
  const application = document.querySelector<HTMLTemplateElement>("template#application");
  if (!application) return;
  // A tab in the background is never painted.
  if (!document.hidden) await new Promise(requestAnimationFrame);
  await nextTask();
  document.head.append(application.content.cloneNode(true));
};

/** What was typed on the drawn screen, by the names of its fields. */
export const readDrawnForm = () => {
  const form = screen?.querySelector("form");
  return form ? new FormData(form) : undefined;
};

const controlsOf = (place: HTMLElement) => [
  ...place.querySelectorAll<HTMLElement>("a, button, input"),
];

/**
 * Removes the drawn screen. The focus goes to the same control of the live one, which the same
 * components draw; the control that was pressed is returned.
 */
export const leaveDrawnScreen = () => {
  const live = document.getElementById("root");
  if (!screen || !live) return undefined;
  const drawn = controlsOf(screen);
  const twinOf = (control: Element | null | undefined) =>
    control ? controlsOf(live)[drawn.indexOf(control as HTMLElement)] : undefined;
  twinOf(document.activeElement)?.focus({ preventScroll: true });
  const press = twinOf(pressed);
  screen.replaceChildren();
  screen = undefined;
  pressed = undefined;
  return press;
};
