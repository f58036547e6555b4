/** A whole card that can be pressed. */
export const integrationCardClass =
  "flex flex-col gap-4 rounded-xl border border-neutral-lighter bg-white p-4 text-left transition-shadow hover:shadow-md lg:flex-row lg:items-center lg:gap-6 lg:p-6";
