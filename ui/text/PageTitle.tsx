import type { ReactNode } from "react";
import { Text } from "./Text";

export const PageTitle = ({ title }: { title: ReactNode }) => (
  <Text type="heading-1" className="text-left text-balance wrap-anywhere">
    {title}
  </Text>
);
