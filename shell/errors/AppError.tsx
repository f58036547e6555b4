import type { ErrorComponentProps } from "@tanstack/react-router";
import { Text } from "../../ui/text/Text";

export const AppError = ({ error }: ErrorComponentProps) => <Text>{String(error)}</Text>;
