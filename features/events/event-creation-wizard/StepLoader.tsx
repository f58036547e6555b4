import { useLayoutEffect } from "react";
import { PageLoader } from "../../../ui/feedback/PageLoader";

interface StepLoaderProps {
  /** A stable function: the buttons around a step must wait for its form. */
  onLoadingChange: (isLoading: boolean) => void;
}

export const StepLoader = ({ onLoadingChange }: StepLoaderProps) => {
  useLayoutEffect(() => {
    onLoadingChange(true);
    return () => onLoadingChange(false);
  }, [onLoadingChange]);
  return <PageLoader />;
};
