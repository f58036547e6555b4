import { createFileRoute } from "@tanstack/react-router";

export const Route = createFileRoute("/auth/_auth-carousel-layout/two-factor")();
