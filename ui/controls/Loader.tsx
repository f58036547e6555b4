/*
 * Draws two empty spans that loader.css styles through the type and size classes, with the
 * caller's classes added last.
 */
import { cn } from "../cn";
import "./loader.css";

interface LoaderProps {
  type?: "dark" | "light";
  size?: "small" | "medium" | "large";
  className?: string | undefined;
}

export const Loader = ({ type = "dark", size = "large", className }: LoaderProps) => (
  <div className={cn("loader", `loader--${type}`, `loader--${size}`, className)}>
    <span className="loader__item" />
    <span className="loader__item" />
  </div>
);
