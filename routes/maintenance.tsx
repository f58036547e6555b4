import { createFileRoute } from "@tanstack/react-router";
import { loadMaintenance } from "../shell/errors/maintenance";

export const Route = createFileRoute("/maintenance")({ loader: loadMaintenance });
