import { scrollBehavior } from "../../../ui/theme/motion";

/** Once the errors are drawn: leads to the first, for the eye and for the keyboard. */
export const scrollToFirstError = (): void => {
  requestAnimationFrame(() => {
    const field = document.querySelector<HTMLElement>('main [aria-invalid="true"]');
    if (!field) return window.scrollTo({ top: 0, behavior: scrollBehavior() });
    field.focus({ preventScroll: true });
    field.scrollIntoView({ block: "center", behavior: scrollBehavior() });
  });
};
