/*
 * Declares the root path with a plain heading as its component.
 */
import { createFileRoute } from "@tanstack/react-router";
import { Text } from "../ui/text/Text";

export const Route = createFileRoute("/")({
  component: () => <Text type="heading-1">Plenvo</Text>,
});
