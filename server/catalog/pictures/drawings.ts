/*
 * Merges four groups of drawings into one lookup by name; for a duplicate key the later spread
 * wins.
 */
import { everyday } from "./everyday";
import { leisure } from "./leisure";
import { pleasures } from "./pleasures";
import { travel } from "./travel";

export const drawings = { ...leisure, ...travel, ...pleasures, ...everyday };

export type DrawingName = keyof typeof drawings;

export const isDrawingName = (name: string): name is DrawingName => Object.hasOwn(drawings, name);
