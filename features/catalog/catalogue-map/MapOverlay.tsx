import { DomEvent } from "leaflet";
import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";

const keepFromMap = (element: HTMLDivElement | null) => {
  if (!element) return;
  DomEvent.disableClickPropagation(element);
  DomEvent.disableScrollPropagation(element);
};

/** Stands over the map: pressing it neither moves the map nor closes what is open on it. */
export const MapOverlay = ({ children, className }: { children: ReactNode; className: string }) => (
  <div ref={keepFromMap} className={cn("absolute z-1000 cursor-auto", className)}>
    {children}
  </div>
);
