import type { ReactNode } from "react";
import { Text } from "./Text";

export const PageSubTitle = ({ subTitle }: { subTitle: ReactNode }) => (
  <Text className="mt-4 text-left wrap-anywhere text-neutral-darkest md:mt-6">{subTitle}</Text>
);
