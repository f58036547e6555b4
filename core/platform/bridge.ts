export type Platform = "web" | "ios" | "android";

interface NativeRuntime {
  getPlatform: () => Platform;
  isNativePlatform: () => boolean;
}

// The phone app's web view puts its runtime on the page before any script; a browser has none.
const runtime = () => (globalThis as { Capacitor?: NativeRuntime }).Capacitor;

export const platform = (): Platform => runtime()?.getPlatform() ?? "web";
export const isNativePlatform = (): boolean => runtime()?.isNativePlatform() ?? false;
