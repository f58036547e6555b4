import useEmblaCarousel from "embla-carousel-react";
import { useEffect } from "react";
import type { CarouselApi, CarouselOptions, CarouselPlugins } from "./CarouselContext";

interface CarouselEngineProps {
  viewport: HTMLElement;
  opts: CarouselOptions | undefined;
  plugins: CarouselPlugins | undefined;
  onReady: (api: CarouselApi | undefined) => void;
}

/** Draws nothing: it moves the viewport's slides. Apart, so that the engine loads with a carousel. */
export default function CarouselEngine({ viewport, opts, plugins, onReady }: CarouselEngineProps) {
  const [setViewport, api] = useEmblaCarousel({ ...opts, axis: "x" }, plugins);
  useEffect(() => setViewport(viewport), [setViewport, viewport]);
  useEffect(() => {
    onReady(api);
    return () => onReady(undefined);
  }, [api, onReady]);
  return null;
}
