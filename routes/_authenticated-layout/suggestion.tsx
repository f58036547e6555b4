/*
 * Runs a guard built from this path and /home before the page loads, and handles not found with a
 * component for /home.
 */
import { createFileRoute } from "@tanstack/react-router";
import { leaveBelow } from "../../shell/guards/leaveBelow";
import { leaveTo } from "../../shell/not-found/leaveTo";

export const Route = createFileRoute("/_authenticated-layout/suggestion")({
  beforeLoad: leaveBelow("/suggestion", "/home"),
  notFoundComponent: leaveTo("/home"),
});
