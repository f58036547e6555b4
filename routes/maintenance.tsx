/*
 * Declares the maintenance route, whose loader supplies the page's props.
 */
import { createFileRoute } from "@tanstack/react-router";
import { loadMaintenance } from "../frame/errors/maintenance";

export const Route = createFileRoute("/maintenance")({ loader: loadMaintenance });
