import { useState, type ReactNode } from "react";
import { cn } from "../../../ui/cn";

interface AnimatedCollapseProps {
  isVisible: boolean;
  children: ReactNode;
}

/** Makes room for its children, and gives it back once they have nothing to show. */
export const AnimatedCollapse = ({ isVisible, children }: AnimatedCollapseProps) => {
  const [last, setLast] = useState(children);
  // What leaves stays in sight while it does.
  if (isVisible && last !== children) setLast(children);
  return (
    <div
      inert={!isVisible}
      className={cn(
        "grid transition-[grid-template-rows,opacity,translate] duration-400 ease-in-out",
        isVisible ? "grid-rows-[1fr]" : "-translate-y-2.5 grid-rows-[0fr] opacity-0",
      )}
    >
      <div className="min-h-0 overflow-clip [overflow-clip-margin:4px]">
        {isVisible ? children : last}
      </div>
    </div>
  );
};
